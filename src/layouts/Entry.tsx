import type { ReactNode } from 'react';
import { Container, Icon, List, part, Row, Tap, Text, useScreen } from '../kit';
import type { Domain, Pair, Screen } from '../runtime';
import { hasGivenUpLoading } from '../runtime/screens/source';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Card } from './Card';
import { FailedHere, useInPlace } from './Content';

interface Props {
  icon?: IconName;
  /** In the icon's place. */
  picture?: ReactNode;
  title: Pair | string;
  /** One line more about it. */
  line?: Pair | string;
  status?: ReactNode;
  /** More lines. */
  children?: ReactNode;
  /** A price or a control at the end. */
  end?: ReactNode;
  /** Controls beside what leads on, or beside what can be chosen. */
  beside?: ReactNode;
  /** Where it leads. */
  run?: (here: Screen) => unknown;
  /** One of several of which one holds: whether it is this one. */
  isChosen?: boolean;
  /** One of several of which any number can be ticked: whether it is. */
  isTicked?: boolean;
}

/** One thing in a list. */
export const Entry = part(({ icon, picture, title, line, status, children, end, beside, run, isChosen, isTicked }: Props) => {
  const mark =
    isChosen !== undefined ? (
      <Container look={isChosen ? 'radioMark radioMarkChosen' : 'radioMark'} />
    ) : isTicked !== undefined ? (
      <Container look={isTicked ? 'tickBox tickBoxTicked' : 'tickBox'}>
        {isTicked && <Icon name="check" size={18} color="#fff" />}
      </Container>
    ) : undefined;
  const content = (
    <Row look="entryRowLine">
      {beside && mark}
      {icon && (
        <Container look="entryDisc">
          <Icon name={icon} size={20} color={look('entryDisc').icon?.color as string} />
        </Container>
      )}
      {picture}
      <Row look="entryInside">
        <Container look="entryWords">
          <Text look="strong" text={title} />
          <Row look="entryMore">
            {status}
            {line && <Text look="note fitsLine" text={line} />}
          </Row>
          {children}
        </Container>
        {end && <Row look="entryEnd">{end}</Row>}
      </Row>
      {!beside && (mark ?? (run && <Icon name="chevron-right" size={20} color="#8f878a" directional />))}
    </Row>
  );
  const classes = beside ? 'entryRow entryHalf' : 'entryRow';
  const row = run ? (
    <Tap look={classes} pressed={isChosen ?? isTicked} run={run}>
      {content}
    </Tap>
  ) : (
    <Container look={classes}>{content}</Container>
  );
  return beside ? (
    <Row look="entryHalves">
      {row}
      <Container look="entryBeside">{beside}</Container>
    </Row>
  ) : (
    row
  );
});

interface Listed<Item extends Domain> {
  /** The things; nothing while they are on their way. */
  of: readonly Item[] | undefined;
  empty: Pair | ReactNode;
  children: (item: Item) => ReactNode;
}
type Entered<Item extends Domain> = Listed<Item> | { children: ReactNode; of?: never; empty?: never };

/** A list with a hairline between its entries; until they have come, their places are held. */
export const Entries = part(<Item extends Domain>({ of, empty, children }: Entered<Item>) => {
  const here = useScreen();
  if (typeof children === 'function' && !of && hasGivenUpLoading(here)) return <FailedHere />;
  return (
    <Container look="entries">
      <Container look="entriesInside">
        {typeof children !== 'function' ? (
          children
        ) : of ? (
          <List of={of} empty={empty}>
            {children}
          </List>
        ) : (
          <HeldPlaces />
        )}
      </Container>
    </Container>
  );
}) as <Item extends Domain>(props: Entered<Item>) => ReactNode;

/** Things that have a card each; so many at a time, where they are heavy to draw. */
export const Cards = part(<Item extends Domain>({ of, empty, page, children }: Listed<Item> & { page?: number }) =>
  of?.length ? (
    <List of={of} page={page} look="cards">
      {children}
    </List>
  ) : (
    <Card>
      <Entries of={of} empty={empty}>
        {children}
      </Entries>
    </Card>
  ),
) as <Item extends Domain>(props: Listed<Item> & { page?: number }) => ReactNode;

/** Stands where something will be that is on its way, or that didn't come. */
export const Loading = part(() =>
  hasGivenUpLoading(useScreen()) ? (
    <FailedHere />
  ) : (
    <Container look="entries">
      <Container look="entriesInside">
        <HeldPlaces />
      </Container>
    </Container>
  ),
);

const HeldPlaces = () => {
  useInPlace();
  return (
    <Container role="status" label={['Loading', 'جار التحميل']}>
      {[1, 2, 3].map(place => (
        <Container key={place} look="entryRow">
          <Row look="entryRowLine">
            <Container look="entryDisc comingDisc" />
            <Container look="fillsLine">
              <Row>
                <Container look="comingBar" />
              </Row>
              <Row>
                <Container look="comingBar comingShort" />
              </Row>
            </Container>
          </Row>
        </Container>
      ))}
    </Container>
  );
};
