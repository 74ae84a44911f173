/*
 * Walks through widgets in a real browser, each on its own screen of a bench page. A test opens a
 * screen with attributes, acts as a person would, and then reads what the widget left behind. Both
 * directions go through one object in the page, window.bench.given: attributes are merged into it,
 * and results such as Runs, Code or Spoken are read from it. Results arrive after a delay, so they
 * are polled, while a plain read checks that something has not happened.
 */
import { expect, test } from 'vitest';
import { secrets, settings } from '../server/help/happiness';
import * as pictures from '../server/pictures';
import { seeing } from './camera';
import { hearing } from './microphone';
import { cityUrl, openApp, prepareWalks, waitForSync, type Walk } from './road';

// The scanner test expects this same text back from the camera, so the two must change together.
prepareWalks({ args: seeing('FOOD-2041', 'CODE128') });

type Given = Record<string, unknown>;
/**
 * The part of the page's window.bench that these tests touch. It lives in the browser, so it can
 * only be reached inside page.evaluate.
 */
interface Bench {
  show(screen: string): void;
  given: Given;
}

/** Opens the bench, where each widget has a screen of its own. */
async function open(
  screen: string,
  { isArabic = false, given = {}, ...phone }: { isArabic?: boolean; given?: Given; permissions?: string[]; script?: () => void } = {},
) {
  const walk = await openApp(phone);
  await waitForSync(walk);
  if (isArabic) {
    await walk.tap('العربية');
    await waitForSync(walk, 2);
  }
  // The language is settled before the screen is shown, so the widget is first drawn in the
  // language under test.
  await show(walk, screen, given);
  return walk;
}
/**
 * Merges into what is already given: names left out keep their earlier values, so a test can
 * replace a token and leave the address alone.
 */
const give = ({ page }: Walk, given: Given) =>
  page.evaluate(given => void Object.assign((window as unknown as { bench: Bench }).bench.given, given), given);
/**
 * Attributes go in before the screen is shown, so that the widget finds them when it first draws.
 */
async function show(walk: Walk, screen: string, given: Given = {}) {
  await give(walk, given);
  await walk.page.evaluate(screen => (window as unknown as { bench: Bench }).bench.show(screen), screen);
}
const written = ({ page }: Walk, name: string) => page.evaluate(name => (window as unknown as { bench: Bench }).bench.given[name], name);
/**
 * Polls for up to 30 seconds and compares by type as well: a count must be given as 1, not '1'.
 */
const becomes = (walk: Walk, name: string, value: unknown) => expect.poll(() => written(walk, name), { timeout: 30_000 }).toEqual(value);

test('a barcode before the camera is read once, however long it stays', async () => {
  const walk = await open('Scanner', { permissions: ['camera'] });
  await becomes(walk, 'Code', 'FOOD-2041');
  // The barcode stays in view for two more seconds. A second reading would raise Runs to 2, which
  // polling for 1 could have missed by stopping too early.
  await walk.page.waitForTimeout(2000);
  expect(await written(walk, 'Runs')).toBe(1);
  await walk.isAccessible();
});

test('whoever refuses the camera is told so', async () => {
  // Runs inside the page and rejects with the error name browsers use for a refused permission.
  // The empty object keeps the script from throwing where mediaDevices is absent.
  const refuses = () =>
    void Object.assign(navigator.mediaDevices ?? {}, {
      getUserMedia: () => Promise.reject(new DOMException('Refused', 'NotAllowedError')),
    });
  const { sees, isAccessible } = await open('Scanner', { isArabic: true, script: refuses });
  await sees('ليس لدى التطبيق إذن لاستخدام الكاميرا.');
  await isAccessible();
});

test('a person holds the button and speaks; whoever only taps it is told how', async () => {
  const walk = await open('Voice', { script: hearing });
  const { page, tap, sees, isAccessible } = walk;
  await tap('Dictate');
  await sees('Press and hold to speak');
  await tap('OK');
  // A click would let go at once, so pressing and releasing are separate steps, and the button is
  // held until the widget says it is listening.
  await page.getByRole('button', { name: 'Dictate' }).hover();
  await page.mouse.down();
  await sees('Listening...');
  await isAccessible();
  await page.mouse.up();
  await becomes(walk, 'Spoken', 'the street light is broken');
  await becomes(walk, 'Runs', 1);
});

test('a picture is uploaded, after the service refused it at first', async () => {
  const walk = await open('Pictures', { given: { Address: pictures.address, Token: 'Bearer nobody' } });
  const { page, tap, sees, isAccessible } = walk;
  // The screenshot supplies the bytes of a genuine PNG, so the test needs no picture file.
  const picture = {
    name: 'garden.png',
    mimeType: 'image/png',
    buffer: await page.screenshot({ clip: { x: 0, y: 0, width: 60, height: 60 } }),
  };
  async function upload() {
    await tap('Upload Media');
    // Waiting for the chooser starts together with the tap; started afterwards, it could miss the
    // event.
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('Choose from Library...')]);
    await chooser.setFiles(picture);
  }
  await upload();
  await sees('Service not reachable, try again later');
  await tap('OK');
  expect(await written(walk, 'Runs')).toBe(0);

  // Only the token changes. The address and the open screen stay, so this is a second try on the
  // same widget.
  await give(walk, { Token: pictures.authorisation });
  await upload();
  await sees('File Uploaded Successfully');
  await tap('OK');
  await becomes(walk, 'Name', 'garden.png');
  // Asks the server itself for the stored name, which shows that the picture arrived and kept its
  // type.
  expect((await fetch(`${cityUrl}${pictures.address}/${await written(walk, 'Stored')}`)).headers.get('content-type')).toBe('image/png');
  await isAccessible();
});

/**
 * A single square page of 300 by 300 points, without the usual cross-reference table.
 */
const pdf = `%PDF-1.4
1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj
2 0 obj <</Type/Pages/Kids[3 0 R]/Count 1>> endobj
3 0 obj <</Type/Page/Parent 2 0 R/MediaBox[0 0 300 300]>> endobj
trailer <</Root 1 0 R>>`;

test('a chosen document fits the phone, and can be read from closer', async () => {
  const { page, tap } = await open('Documents', { isArabic: true });
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('اختر المستند')]);
  await chooser.setFiles({ name: 'plan.pdf', mimeType: 'application/pdf', buffer: Buffer.from(pdf) });
  const sheet = page.getByRole('img', { name: 'صفحة 1' });
  await sheet.waitFor();
  const width = async () => (await sheet.boundingBox())!.width;
  // The sheet has to reach its fitted width before the tap, as the next width is measured from it:
  // 390 × 1.5 = 585.
  await expect.poll(() => width()).toBe(390);
  await tap('تكبير');
  await expect.poll(() => width()).toBe(585);
});

test('a marker leads to the details of a clinic; a directory that fails says so', async () => {
  const walk = await open('Pets');
  const { page, tap, sees, isAccessible } = walk;
  await page.getByRole('radio', { name: 'Clinics' }).click();
  await page.getByRole('button', { name: 'Camel Care Centre' }).click();
  await sees('CAMEL CARE CENTRE');
  await isAccessible();
  await tap('More Details');
  await becomes(walk, 'Title', 'Camel Care Centre');
  await becomes(walk, 'Runs', 1);

  // Set only now, so the clinics above load normally and the requests for pet shops are cut off.
  await page.route('**/petOrganization*', route => route.abort());
  await page.getByRole('radio', { name: 'Pet Shops' }).click();
  await sees('Service not reachable, try again later');
});

test('a person drags the map until the pin stands where they want it', async () => {
  const walk = await open('Drag');
  const { page, tap, isAccessible } = walk;
  const map = page.getByRole('application', { name: 'Map' });
  await map.hover(); // in its middle, once it stands still
  // The last value is where the drag starts, so the longitude expected below depends on it.
  for (const Longitude of ['55.4', '55.311586']) {
    await give(walk, { Longitude }); // the map follows the attributes, there and back
    await page.waitForTimeout(400);
  }
  const { x, y, width, height } = (await map.boundingBox())!;
  await page.mouse.down();
  // Pulling the map 100 pixels left brings land from the east under the pin, so the longitude
  // grows from 55.311586 to beyond 55.315. The move is level, so the latitude must stay within
  // 0.0005 of its start.
  await page.mouse.move(x + width / 2 - 100, y + height / 2, { steps: 5 });
  await page.waitForTimeout(200); // the finger rests, so the map doesn't glide on
  await page.mouse.up();
  await expect.poll(async () => Number(await written(walk, 'Longitude'))).toBeGreaterThan(55.315);
  expect(Number(await written(walk, 'Latitude'))).toBeCloseTo(25.2646, 3);
  await tap('MAP');
  await becomes(walk, 'Runs', 1);
  await isAccessible();
});

test.each([
  ['Picker', 'Ok'],
  ['Drag', 'MAP'],
  ['Plot', 'Drive To Place'],
])('%s: a finger finds what stands below the map', async (screen, name) => {
  const { page } = await open(screen);
  await page.getByRole('application', { name: 'Map' }).waitFor();
  const button = page.getByRole('button', { name, exact: true });
  // Asks the page what lies on top at the button's centre. The button or something inside it
  // counts; a map spread over it, or a centre outside the window, gives false.
  const isWithinReach = () =>
    button.evaluate(button => {
      const { x, y, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
  await expect.poll(isWithinReach).toBe(true);
});

test('a vote counts once, and only with a signature of the city', async () => {
  const vote = { Address: settings['CommonModule.HAPPINESS_METER'], Key: secrets['CommonModule.HAPPINESS_METER_SECRETKEY'] };
  const walk = await open('Vote', { isArabic: true, given: vote });
  const { page, tap } = walk;
  // Looked up afresh at each use, so the same locator also serves the frame that the forged key
  // opens below.
  const inside = page.frameLocator('iframe').last();
  await inside.getByText('سعيد', { exact: true }).click();
  await inside.getByRole('button', { name: 'إرسال' }).click();
  await inside.getByText('شكرًا لتصويتك').waitFor();
  const used = await page.locator('iframe').getAttribute('src');
  // The address that has just taken a vote is asked for once more, and the server must now refuse
  // it.
  expect((await fetch(used!)).status).toBe(403);

  await tap('رجوع');
  await show(walk, 'Vote', { Key: 'forged' });
  await inside.getByText('لم يعد هذا الرابط صالحًا').waitFor();
});

test('a countdown warns, ends and runs its action', async () => {
  // Ten minutes in all, with the warning at five. After 6 minutes 4 are left, so the face is red
  // but nothing has run; after 11 the time is over, and the face stands at zero instead of going
  // below it.
  const walk = await open('Timer', { given: { Duration: '600000', Alert: '300000' } });
  const begun = await walk.page.evaluate(() => Date.now());
  // Minutes count from the beginning, not from the previous call: pass(11) after pass(6) means
  // minute 11, not 17.
  const pass = (minutes: number) => walk.phone.clock.setSystemTime(begun + minutes * 60_000);
  const timer = walk.page.getByRole('timer');
  const colour = () => timer.evaluate(face => getComputedStyle(face).color);
  expect(await colour()).toBe('rgb(128, 8, 35)');
  await pass(6);
  await expect.poll(colour).toBe('rgb(255, 0, 0)');
  expect(await written(walk, 'Runs')).toBe(0);
  await pass(11);
  await becomes(walk, 'Runs', 1);
  expect(await timer.textContent()).toBe('00:00:00');
});
