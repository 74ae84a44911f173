/*
 * Draws the sections of a policy as cards, with a loading card while the list is undefined.
 * HeaderEN is the React key, so headings must differ.
 */
import { part, Text } from '../../kit';
import { Card, Loading } from '../../layouts';
import type { PrivacyPolicy_2, TermsAndCondition_2 } from './model';

/** A long text in sections. */
export const Articles = part(({ of }: { of: (PrivacyPolicy_2 | TermsAndCondition_2)[] | undefined }) => {
  if (!of)
    return (
      <Card>
        <Loading />
      </Card>
    );
  return of.map(({ HeaderEN = '', HeaderAR = '', BodyEN = '', BodyAR = '' }) => (
    <Card key={HeaderEN} title={[HeaderEN, HeaderAR]}>
      <Text look="body" text={[BodyEN, BodyAR]} />
    </Card>
  ));
});
