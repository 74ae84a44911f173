import '../look';
import type { ReactNode } from 'react';
import { Container, Image, part, Row, Scroll, Text } from '../../../kit/home';
import type { Pair } from '../../../runtime';

interface Props {
  title: Pair;
  text?: Pair;
  children?: ReactNode;
}

/** What the screens of the app lock share; with large letters it scrolls, so that no way out is cut off. */
export const LockContent = part(({ title, text, children }: Props) => (
  <Scroll>
    <Container look="lockContent">
      <Image name="QZ_Logo_200" look="lockPicture" />
      <Row look="lockPictures">
        <Image name="Lock_fingerprint" look="lockPicture" />
        <Image name="Lock_face" look="lockPicture" />
      </Row>
      <Text role="heading" look="lockTitle" text={title} />
      {text && <Text look="lockText" text={text} />}
      {children}
    </Container>
  </Scroll>
));
