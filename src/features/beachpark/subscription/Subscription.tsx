/*
 * Turns the flags on the form into the step on show and the button that goes with it. ShowFinal is
 * asked first, then ShowFamilySection, and with neither the holder's fields appear. Both
 * components must ask in this order, or the button would act for another step than the one on
 * screen.
 */
import { part } from '../../../kit';
import { NextStep } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { Family } from './FamilyMembers';
import { ACT_ShowFinal, feesFor } from './family';
import { Holder } from './HolderForm';
import { ACT_ShowFamily } from './holder';
import type { Context_SubscriptionDetails, SubscriptionMember_Root } from './model';
import { Review } from './Review';
import { ACT_SetSubscription } from './sending';

interface Props {
  of: Context_SubscriptionDetails;
  root: SubscriptionMember_Root;
}
/** A year in the parks, in three steps. */
export const Subscription = part(({ of: form, root }: Props) => {
  if (form.ShowFinal) return <Review of={form} root={root} />;
  return form.ShowFamilySection ? <Family of={form} root={root} /> : <Holder of={form} />;
});

export const NextOfSubscription = part(({ of: form, root }: Props) => {
  // Counted from the members as they are now, not read from TotalFees: 320 for the holder alone,
  // 740 with one companion.
  const cost = { label: ['Amount  : ', 'القيمة : '] as Pair, price: String(feesFor(form, root)) };
  if (form.ShowFinal) return <NextStep {...cost} text={['Subscribe', 'اشترك']} run={() => ACT_SetSubscription(form, root)} />;
  return (
    <NextStep {...cost} text={['Next', 'التالي']} run={() => (form.ShowFamilySection ? ACT_ShowFinal(form, root) : ACT_ShowFamily(form))} />
  );
});
