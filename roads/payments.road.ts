import { expect, test } from 'vitest';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();
const usedBefore = { firstLoadOver: 'Y', UserPrivacyPolicy: 'true' };

const gateway = ({ page }: Walk) => page.frameLocator('iframe').last();

test('a guest pays a voucher: each field of the payer wrong first, then the receipt, the history and no second payment', async () => {
  const walk = await openApp({ storage: usedBefore });
  const { tap, type, sees, look, isAccessible } = walk;
  await tap(/Pay instantly/);
  await tap('Search');
  await sees('This field is required');
  await type('Voucher number', '000');
  await tap('Search');
  await sees('Invalid Reference Number or Try again later');
  await look('pay-card');
  await type('Voucher number', 'V-1001');
  await tap('Search');
  await sees('Hire of a waste container');
  await sees('350.50 AED');
  await look('voucher');
  await isAccessible();

  await tap('Pay');
  for (const text of ['Please choose how to pay.', 'Please Enter the Payee Name', 'Please Enter the Payee Email', 'Please Enter the Mobile Number', 'Please accept the terms and conditions.']) await sees(text);
  await look('voucher-wrong');
  await tap(/Varno eGovernment/);
  await type('Name', 'Sara Ahmed Ali');
  await type('E-mail address', 'sara@example');
  await type('Mobile number', '971510');
  await walk.page.getByRole('checkbox').click();
  await tap('Pay');
  await sees('Please Enter the Valid Email');
  await sees('Mobile Number should not be less than 10 numbers.');
  await type('E-mail address', 'sara@example.com');
  await type('Mobile number', '971510004567');
  await tap('Pay');
  await gateway(walk).getByText('Total: 350.50 AED').waitFor();
  await look('gateway');
  await gateway(walk).getByRole('button', { name: 'Cancel' }).click();
  await sees('The payment was not made');
  await look('cancelled');
  await tap(/^Back$/);
  await sees('Hire of a waste container');
  await tap('Pay');
  await gateway(walk).getByRole('button', { name: 'Pay' }).dblclick();
  await sees('Payment Successfully Done');
  await sees('350.50 AED');
  await look('paid');
  await isAccessible();
  expect(await walk.page.getByText('Hire of a waste container').count()).toBe(0);
});
