/*
 * Pays from a payment page whose payer details are already filled in, pressing Pay twice: on the
 * page, then inside its last iframe.
 */
import type { Walk } from './road';
import type { Say } from './saying';

/** Chooses the gateway, accepts the terms, and pays there. */
export async function payAtGateway({ tap, sees, page }: Walk, say: Say) {
  await tap('Varno eGovernment');
  await page.getByRole('checkbox').tap();
  await tap(say('Pay', 'ادفع'));
  await page
    .frameLocator('iframe')
    .last()
    .getByRole('button', { name: say('Pay', 'ادفع') })
    .tap();
  await sees(say('Payment Successfully Done', 'تمت عملية الدفع بنجاح'));
}
