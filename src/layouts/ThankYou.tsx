import type { ReactNode } from 'react';
import { Container, Icon, IconButton, Row, Text } from '../kit';
import { message, type Pair } from '../runtime';
import { shareText } from '../runtime/device/sharing';

interface Props {
  title: Pair;
  /** What comes next, and when. */
  text: Pair;
  /** What the number is, and the number, with which people ask later. */
  label?: Pair;
  number?: string;
  children?: ReactNode;
}

const share = async (number: string) => {
  if ((await shareText(number)) === 'copied') await message(['The number has been copied.', 'تم نسخ الرقم.']);
};

/** What was sent has arrived. */
export const ThankYou = ({ title, text, label, number, children }: Props) => (
  <Container look="pageCard">
    <Container look="standsAlone" role="status">
      <Container look="thanksMark">
        <Icon name="check" size={40} color="#ffffff" />
      </Container>
      <Text role="heading" look="headline standsAloneText" text={title} />
      <Text look="body standsAloneText" text={text} />
    </Container>
    {number && (
      <Row look="thanksNumber">
        <Container look="fillsLine">
          <Text look="note" text={label} />
          <Text look="figure" text={number} />
        </Container>
        <IconButton icon="share-2" label={['Share the number', 'مشاركة الرقم']} run={() => share(number)} />
      </Row>
    )}
    {children}
  </Container>
);
