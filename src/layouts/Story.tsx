import './look.more';
import type { ReactNode } from 'react';
import { Container, Image, part, Row, Tap, Text } from '../kit';
import type { Pair, Screen } from '../runtime';

interface Props {
  /** Who tells it. */
  by?: ReactNode;
  /** Its address, or what draws it and fills the place. */
  picture?: ReactNode;
  title?: Pair | string;
  /** Its date, or what it is. */
  line?: Pair | string;
  /** A sentence or two of it. */
  text?: Pair | string;
  run?: (here: Screen) => unknown;
  /** Controls: they stand outside of what `run` makes a button. */
  children?: ReactNode;
}

/** News, or somebody to get to know: a picture and a few words. */
export const Story = part(({ by, picture, title, line, text, run, children }: Props) => {
  const content = (
    <>
      {by && <Container look="storyBy">{by}</Container>}
      {picture && (
        <Container look={by ? 'storyPicture storyPictureBelow' : 'storyPicture'}>
          {typeof picture === 'string' ? <Image source={picture} look="storyPhoto" /> : picture}
        </Container>
      )}
      {title && <Text role="heading" look="heading" text={title} />}
      {line && <Text look="note" text={line} />}
      {text && <Text look="body" text={text} />}
    </>
  );
  return (
    <Container look="pageCard">
      {run ? <Tap run={run}>{content}</Tap> : content}
      {children && <Row look="storyMore">{children}</Row>}
    </Container>
  );
});
