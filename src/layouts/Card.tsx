import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Container, Icon, Row, Text } from '../kit';
import { say, type Pair } from '../runtime';
import { column, look } from '../theme';
import type { IconName } from '../theme/icons';
import { Price, type Amount } from './Price';

interface Props {
  /** Tells cards of one kind apart at a glance. */
  icon?: IconName;
  title?: Pair | string;
  /** One line about what follows. */
  note?: Pair;
  /** A control at the end of the title's line, such as "Change". */
  more?: ReactNode;
  children?: ReactNode;
}

/** What belongs together: fields of a form, facts, a list. */
export const Card = ({ icon, title, note, more, children }: Props) => (
  <Container look="pageCard">
    {title && (
      <Row look="cardHead">
        {icon && (
          <Container look="entryDisc">
            <Icon name={icon} size={20} color={look('entryDisc').icon?.color as string} />
          </Container>
        )}
        <Text role="heading" look="heading cardTitle" text={title} />
        {more && <Row look="cardMore">{more}</Row>}
      </Row>
    )}
    {note && <Text look="note cardNote" text={note} />}
    {children}
  </Container>
);

/** How many letters a label and the line beside it hold; a longer word, such as an e-mail address, would be broken there. */
const inLabel = Math.floor(((column.width - 64) * 0.38) / (8 * column.letters));
const inValue = Math.floor((column.width * 0.62 - 50) / (9 * column.letters));
const isWider = (text: Pair | string = '', letters: number) =>
  (typeof text === 'string' ? text : say(text)).split(/\s/).some(word => word.length > letters);

/** A label and its value, which stands below where a word of theirs is too long. */
export const Fact = ({ label, value }: { label: Pair; value?: Pair | string }) =>
  isWider(label, inLabel) || isWider(value, inValue) ? (
    <Container look="factWide">
      <Text look="body factAbove" text={label} />
      <Text look="body" text={value} />
    </Container>
  ) : (
    <Row look="fact">
      <Text look="body factLabel" text={label} />
      <Text look="body textFills" text={value} />
    </Row>
  );

/** A label and its value, which can be an amount or a `<Status>`. Without a value it isn't shown. */
export type KnownFact =
  | readonly [label: Pair, value: Pair | string | ReactElement | false | undefined, look?: undefined]
  | readonly [label: Pair, value: Amount | false | undefined, look: 'amount'];

/** What is known of one thing, two facts in a line; a long one has a line of its own. */
export const Facts = ({ of: facts }: { of: readonly KnownFact[] }) => (
  <Row look="facts">
    {facts.map((fact, place) =>
      fact[1] === undefined || fact[1] === false || fact[1] === '' ? null : (
        <Container key={place} look="factHalf">
          <Text look="note" text={fact[0]} />
          {fact[2] === 'amount' ? (
            <Price of={fact[1]} look="amount" />
          ) : isValidElement(fact[1]) ? (
            fact[1]
          ) : (
            <Text look="strong" text={fact[1]} />
          )}
        </Container>
      ),
    )}
  </Row>
);

/** Two short fields in one line, or one below the other where letters are large. */
export const Halves = ({ children: [first, second] }: { children: [ReactNode, ReactNode] }) => (
  <Row look="halves">
    <Container look="half">{first}</Container>
    <Container look="half">{second}</Container>
  </Row>
);

interface SumProps {
  label: Pair | string;
  of: Amount;
  /** Below others, which it sums up. */
  isTotal?: boolean;
}
/** One line of a bill: the amounts stand below one another at the end of the line. */
export const Sum = ({ label, of, isTotal }: SumProps) => (
  <Row look={isTotal ? 'fact sumTotal' : 'fact'}>
    <Text look={isTotal ? 'strong textFills' : 'body sumLabel'} text={label} />
    <Price of={of} look={isTotal ? 'amount' : 'body'} />
  </Row>
);
