import './look';
import type { ReactNode } from 'react';
import { Container, Image, Text } from '../../kit';
import type { Pair } from '../../runtime';
import type { PictureName } from '../../theme/pictures';

interface Props {
  /** A picture of the app, or one that the park has sent. */
  picture: PictureName | { address?: string };
  title?: Pair | string;
  text?: Pair | string;
  children?: ReactNode;
}

/** What a page of the themed park begins with. */
export const Head = ({ picture, title, text, children }: Props) => (
  <Container look="lumericHead">
    <Image {...(typeof picture === 'string' ? { name: picture } : { source: picture.address })} look="lumericView" />
    <Container look="lumericWords">
      {title && <Text role="heading" look="headline" text={title} />}
      {text && <Text look="body" text={text} />}
      {children}
    </Container>
  </Container>
);
