import type { ReactNode } from 'react';
import { part } from '../../kit';
import { NextStep, Page, Steps } from '../../layouts';
import { say, type Pair, type Screen } from '../../runtime';
import type { Root } from './model';
import { isKnown } from './sending/submit';

interface Props {
  of: Root;
  /** How many pages the person has filled in before. */
  before?: number;
  /** What this page asks, where others come before it. */
  title?: Pair;
  submit: (here: Screen) => unknown;
  children: ReactNode;
}

/** The page of a form from which it is sent, headed with its service: whoever is known does so here, others say who they are in one more step. */
export const SendingPage = part(({ of: request, before = 0, title, submit, children }: Props) => {
  const { Service_Header_En = '', Service_Header_Ar = '', Service_Name_En = '', Service_Name_Ar = '' } = request;
  const isWhole = isKnown(request);
  const name: Pair = [Service_Name_En, Service_Name_Ar];
  const isOnly = isWhole && !before;
  const next = isWhole ? (
    <NextStep
      label={request.isAnonymous ? undefined : ['In the name of', 'باسم']}
      value={request.ContactFullName}
      text={['Submit Request', 'إرسال']}
      run={submit}
    />
  ) : (
    <NextStep label={['Next', 'التالي']} value={['Your number', 'رقم هاتفك']} text={['Proceed', 'تقدم']} run={submit} />
  );
  return (
    <Page title={say([Service_Header_En, Service_Header_Ar])} headline={isOnly ? name : undefined} next={next}>
      {!isOnly && <Steps at={before + 1} of={before + (isWhole ? 1 : 2)} title={title ?? name} />}
      {children}
    </Page>
  );
});
