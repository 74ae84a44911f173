import type { ReactNode } from 'react';
import { Container, Image, Text } from '../kit';
import type { Pair } from '../runtime';
import type { PictureName } from '../theme/pictures';

interface Props {
  /** A picture of the app, or one that a server has sent. */
  picture: PictureName | { address?: string };
  title?: Pair | string;
  text?: Pair | string;
  children?: ReactNode;
}

/** A place's picture and what it is: what the page about it begins with. */
export const PageHero = ({ picture, title, text, children }: Props) => (
  <Container look="pageHead">
    <Image {...(typeof picture === 'string' ? { name: picture } : { source: picture.address })} look="pageHeadPicture" />
    <Container look="pageHeadWords">
      {title && <Text role="heading" look="headline" text={title} />}
      {text && <Text look="body" text={text} />}
      {children}
    </Container>
  </Container>
);
