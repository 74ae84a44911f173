import type { ReactNode } from 'react';
import { part } from '../../../kit';
import { Card, CardFoot, Cards, EmptyState, Facts, Page, type KnownFact } from '../../../layouts';
import { say, type Domain, type Pair } from '../../../runtime';

interface Fine extends Domain {
  ServiceName?: string;
  ServiceNameAR?: string;
}

interface Props<Found extends Fine> {
  title: Pair;
  /** What was looked up. */
  about: KnownFact[];
  /** The fines; nothing while they are on their way. */
  of: readonly Found[] | undefined;
  /** What is told of each besides its amount, in this order. */
  facts(fine: Found): KnownFact[];
  amount(fine: Found): string | undefined;
  pay(fine: Found): unknown;
}
/** The fines that were found, each with the way to pay it. */
export const Fines = part(<Found extends Fine>({ title, about, of: fines, facts, amount, pay }: Props<Found>) => (
  <Page title={title}>
    <Card>
      <Facts of={about} />
    </Card>
    <Cards
      of={fines}
      empty={
        <EmptyState
          picture="Nothing_here"
          title={['No fines left', 'لا توجد غرامات']}
          text={['Everything here is paid.', 'تم دفع جميع الغرامات.']}
        />
      }
    >
      {fine => (
        <Card title={say([fine.ServiceName, fine.ServiceNameAR])}>
          <Facts of={facts(fine)} />
          <CardFoot
            priceLabel={['Fine Amount', 'قيمة الغرامة']}
            price={amount(fine)}
            text={['Pay Now', 'ادفع الآن']}
            run={() => pay(fine)}
          />
        </Card>
      )}
    </Cards>
  </Page>
)) as <Found extends Fine>(props: Props<Found>) => ReactNode;
