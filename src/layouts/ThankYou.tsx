import type { ReactNode } from 'react';
import { share } from '../common/sharing';
import { Container, IconButton, Row, Text } from '../kit';
import type { Pair } from '../runtime';
import { ResultMessage } from './ResultMessage';

interface Props {
  title: Pair;
  /** What comes next, and when. */
  text: Pair;
  /** What the number is, and the number, with which people ask later. */
  label?: Pair;
  number?: string;
  children?: ReactNode;
}

/** What was sent has arrived. */
export const ThankYou = ({ title, text, label, number, children }: Props) => (
  <Container look="pageCard">
    <ResultMessage is="Done" title={title} text={text} />
    {number && (
      <Row look="thanksNumber">
        <Container look="thanksWords">
          <Text look="note" text={label} />
          <Text look="figure" text={number} />
        </Container>
        <IconButton
          icon="share-2"
          label={['Share the number', 'مشاركة الرقم']}
          run={() => share(number, ['The number has been copied.', 'تم نسخ الرقم.'])}
        />
      </Row>
    )}
    {children}
  </Container>
);
