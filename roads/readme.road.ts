/*
 * Takes four pictures of the running app, two in English and two in Arabic, and lays them side by
 * side as the README's image. Each picture becomes a data URL, so the page that joins them needs
 * no files.
 */
import { test } from 'vitest';
import { openApp, prepareWalks, type Walk } from './road';

prepareWalks();

const shot = async ({ page }: Walk) => {
  await page.waitForTimeout(1500); // all pictures have come
  return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`;
};

/** `npm run look -- readme` takes it anew. */
test('the README’s picture shows the app as it is, in both languages', async () => {
  const english = await openApp();
  await english.sees('Check and pay');
  const pictures = [await shot(english)];
  await english.tap('Services');
  await english.sees('Stray dogs');
  pictures.push(await shot(english));

  const arabic = await openApp();
  await arabic.signIn('yousef.karam');
  // Right after the sign-in the button may still carry either language's name.
  await arabic.tap(/^(Dashboard|لوحتي)$/);
  await arabic.sees('طلباتي');
  pictures.push(await shot(arabic));
  await arabic.tap('الرئيسية');
  await arabic.sees('ما الذي تحتاجه اليوم؟');
  pictures.push(await shot(arabic));

  // Without LOOK the walk still checks both languages but leaves the stored picture untouched.
  if (!process.env.LOOK) return;
  const paper = await english.phone.newPage();
  await paper.setViewportSize({ width: 900, height: 500 });
  await paper.setContent(`<meta name="viewport" content="width=device-width"><style>
    body { margin: 0; height: 500px; display: flex; gap: 24px; align-items: center; justify-content: center; background: #f5e9ec }
    img { height: 430px; border-radius: 20px; box-shadow: 0 6px 24px #9a102a33 }
  </style>${pictures.join('')}`);
  await paper.screenshot({ path: 'assets/readme.png' });
});
