import { part, Text } from '../../kit';
import { Card, Entries } from '../../layouts';
import type { PrivacyPolicy_2, TermsAndCondition_2 } from './model';

/** A long text in sections. */
export const Articles = part(({ of }: { of: (PrivacyPolicy_2 | TermsAndCondition_2)[] | undefined }) => {
  if (!of) return <Card><Entries of={undefined} empty={null}>{() => null}</Entries></Card>;
  return of.map(({ HeaderEN = '', HeaderAR = '', BodyEN = '', BodyAR = '' }) => (
    <Card key={HeaderEN} title={[HeaderEN, HeaderAR]}>
      <Text look="body" text={[BodyEN, BodyAR]} />
    </Card>
  ));
});
