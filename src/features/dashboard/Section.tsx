/*
 * Frames a titled card, whose heading shares its row with an optional extra element, and gives an
 * empty list a picture with a line of words. The card renders its children as they come, so the
 * caller decides when the empty state takes their place.
 */
import type { ReactNode } from 'react';
import { Container, Image, part, Row, Text } from '../../kit';
import type { Pair } from '../../runtime';
import type { PictureName } from '../../theme/pictures';

interface Props {
  title: Pair;
  /** Stands beside the title. */
  more?: ReactNode;
  children: ReactNode;
}

export const Section = part(({ title, more, children }: Props) => (
  <Container look="innerCard">
    <Row look="sectionHead">
      <Text role="heading" look="sectionTitle" text={title} />
      {more}
    </Row>
    {children}
  </Container>
));

/** Says kindly that a list is empty. */
export const Nothing = ({ picture, text }: { picture: PictureName; text: Pair }) => (
  <Container look="nothing">
    <Image name={picture} look="nothingPicture" />
    <Text look="nothing" text={text} />
  </Container>
);
