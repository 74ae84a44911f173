import type { ReactNode } from 'react';
import { Button, part } from '../../../kit';
import { Card, Entries, Fact, Nothing, Page } from '../../../layouts';
import { say, type Domain, type Pair } from '../../../runtime';

interface Fine extends Domain {
  FineNumber?: string;
  ServiceName?: string;
  ServiceNameAR?: string;
}
type Facts = [label: Pair, value: string | undefined][];

interface Props<Found extends Fine> {
  title: Pair;
  /** What was looked up. */
  about: Facts;
  /** The fines; nothing while they are on their way. */
  of: readonly Found[] | undefined;
  /** What is told of each, in this order. */
  facts(fine: Found): Facts;
  pay(fine: Found): unknown;
}
const shown = (facts: Facts): ReactNode => facts.map(([label, value]) => value && <Fact key={label[0]} label={label} value={value} />);

/** The fines that were found, each with the way to pay it. */
export const Fines = part(<Found extends Fine>({ title, about, of: fines, facts, pay }: Props<Found>) => (
  <Page title={title}>
    <Card>{shown(about)}</Card>
    {fines?.length ? (
      fines.map(fine => (
        <Card key={fine.FineNumber} title={say([fine.ServiceName, fine.ServiceNameAR])}>
          {shown(facts(fine))}
          <Button look="btnSecondary" text={['Pay Now', 'ادفع الآن']} run={() => pay(fine)} />
        </Card>
      ))
    ) : (
      <Card>
        <Entries of={fines} empty={<Nothing picture="Nothing_here" title={['No fines left', 'لا توجد غرامات']} text={['Everything here is paid.', 'تم دفع جميع الغرامات.']} />}>{() => null}</Entries>
      </Card>
    )}
  </Page>
)) as <Found extends Fine>(props: Props<Found>) => ReactNode;
