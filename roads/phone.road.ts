/*
 * Plays a person's walks through the built Android and iOS apps on a simulated phone and checks
 * what the screen shows at the end. Plain roads are kept as data and run by one loop; walks that
 * need a restart, a going back, a code or a voucher are written out as tests of their own. Each
 * test makes its own device and goes on through the functions the phone returns, which wait for a
 * name to appear before acting on it. Some tests also call server modules directly to prepare data
 * or to learn an id.
 */
import { expect, test } from 'vitest';
import { idOf } from '../server/accounts/residents';
import { makeVoucher } from '../server/payments/vouchers';
import { formatDate } from '../src/common/days';
import { clock } from '../src/runtime/clock';
import { newDevice, openPhone, startPhone } from './phone';
import { codeFor, prepareWalks } from './road';

prepareWalks();
const systems = ['android', 'ios'] as const;

/** The main road of each feature as the phones run it: what is tapped, what is typed where, and what is seen at its end. */
const roads = {
  addresses: [
    'Find an address',
    { 'Number, name or address': '2229640810' },
    'Search',
    'Acacia Street - Building 33 - Al Marsa',
    'Drive To Place',
  ],
  beachpark: [
    'Services',
    'Show more services',
    'Chalet booking',
    '2 free',
    'Choose a chalet',
    'Book Now',
    'Tourist',
    { 'Full name': 'Jonas Berg', 'Mobile number': '971510006001', 'E-mail address': 'jonas.berg@example.com' },
    'Gender: Select Gender',
    'Male',
    'Book',
    'Pay with',
  ],
  buildersCard: ['Builder’s card', 'View New Offers', 'Kitchens', 'FITTED KITCHENS'],
  chat: [
    'More',
    'Chat with us',
    { Name: 'Sara', 'E-mail address': 'sara@example.com', 'Mobile number': '971510006003' },
    'Start chat',
    'Service centres',
    'Opening hours',
    { 'Type a message...': 'How much is a chalet?' },
    'Send',
    '1,500.00 AED',
  ],
  dictionary: ['Media', 'Quoravel', { 'Word of the dialect': 'عود' }, 'Search', 'عود', 'خشب البخور'],
  food: ['Food product inquiry', { 'or type its number': '2901004000172' }, 'Search', 'Registered'],
  guide: ['Parks', 'Al Sorvel Beach Park', 'Events', 'Sunset Yoga'],
  help: ['Contact us', 'Questions', 'Paying', 'Can I pay for somebody else?', 'Whoever knows the voucher number can pay it.'],
  housing: ['Housing plots', 'Login with UAE Pass'],
  housingFee: ['Services', 'Show more services', 'Housing fee', { 'Housing fee account': '2013004471' }, 'Next', 'Kind of home'],
  hub: ['Request status', { 'Request number': '24-118204' }, 'Show the status', 'Bulky waste removal'],
  landmark: ['What do you need today?', { 'What are you looking for?': 'frame' }, 'Varno Frame tickets', 'Immediate', 'Book Your Ticket'],
  media: ['Media', 'Authentic news', 'Food Safety', 'View more', 'View less'],
  parks: ['Parks', 'Al Rawda Park', 'Each visitor: 3.00 AED'],
  permits: [
    'Building project status',
    'Application',
    { 'Application number': 'BP-410233' },
    'Search',
    'BP-410233',
    'Next submission',
    'Review',
    'Structural drawings',
  ],
  pets: ['Show as a list', 'Pet services', '28 pets look for a home', 'Simsim', 'Arabian Mau'],
  plots: ['Land plots', { 'Plot number': '4662365' }, 'Show on the map', 'Confirm', 'Plot regulation', 'Ground floor and 1 more'],
  queue: ['Dashboard', 'New ticket', 'Notary', 'Al Khor Service Centre', 'Book now', 'Your identity card'],
  themedpark: ['Parks', 'Lumeric Park', 'Where is my car?', 'I am beside it'],
} satisfies Record<string, (string | Record<string, string>)[]>;

// Each feature gives two rows, one per system, so a new entry in the table is at once walked on
// both. The row carries the road as its third value; the title uses only the first two.
test.sequential.each(Object.entries(roads).flatMap(([feature, road]) => systems.map(system => [system, feature, road] as const)))(
  'on %s the main road of %s',
  async (system, _, road) => {
    const { tap, type, sees } = await startPhone(newDevice(system));
    // All steps but the last are acted on: a string is tapped, and an object has each of its texts
    // typed into the field of that name. For "parks" that means tapping "Parks" and "Al Rawda
    // Park", then only looking for "Each visitor: 3.00 AED".
    for (const step of road.slice(0, -1)) {
      if (typeof step === 'string') await tap(step);
      else for (const [field, text] of Object.entries(step)) await type(field, text);
    }
    // The table's type would also allow typed fields at the end; the cast relies on each road
    // ending with a string.
    await sees(road.at(-1) as string);
  },
);

test.sequential.each(systems)('on %s a guest looks round and goes back', async system => {
  const { tap, sees, back, views } = await startPhone(newDevice(system));
  await sees('Happy home');
  await tap('Dashboard');
  await tap('Register');
  await sees('Expiry date');
  // The list of views leaves out what lies in covered screens, but the stack's own children still
  // hold every open screen, so all three positions can be read here.
  const screens = views().find(({ kind }) => kind === 'RNSScreenStack')!.children;
  expect(screens.map(({ props }) => props.position)).toEqual(['absolute', 'absolute', 'absolute']); // else they would share the height
  // Going back returns at once, without waiting; the next look is what waits for the screen
  // beneath.
  back();
  await sees('My requests');
  back();
  await tap('More');
  await tap('العربية');
  await sees('بيت سعيد');
});

// No day is picked before "Done", so the field has to take the day the calendar opened with, which
// is today by the clock.
test.sequential('on ios the day with which a calendar opens is chosen by "Done"', async () => {
  const { tap, sees } = await startPhone(newDevice('ios'));
  await tap('Dashboard');
  await tap('Register');
  await tap('Expiry date: Choose');
  await tap('Done');
  await sees(`Expiry date: ${formatDate(clock.now())}`);
});

test.sequential.each([
  ['android', { name: 'grace.wanjiru', password: 'Grace@2026' }],
  ['ios', { name: 'maryam.alhashimi', password: 'Maryam@88' }],
] as const)('on %s a sign-in outlives a restart, and the lock keeps it', async (system, person) => {
  // The same device is opened three times below; what it keeps and its secrets are the only things
  // that pass from one run of the app to the next.
  const device = newDevice(system);
  const before = await startPhone(device);
  await before.tap('Dashboard');
  await before.tap('Sign in');
  await before.submit(person);
  await before.tap('Lock with finger or face');
  // The restart reads this store, so the setting must have arrived there before the app is opened
  // again.
  await expect.poll(() => device.kept.get('objects')).toContain('"BiometricEnabled":true');

  // The secure store now throws on its first two reads and answers from the third on, and the
  // finger isn't recognised. The device is changed in place because the phone reads these values
  // at each call.
  Object.assign(device, { knowsFinger: false, refusals: 2 });
  // Opened without the fresh start of the first time, which would drop the sync status and wait
  // for a new one.
  const { tap, sees, back, find } = openPhone(device);
  await sees('Unlock');
  // Going back must not lead past the lock, so "Unlock" has to be there still.
  back();
  await sees('Unlock');
  device.knowsFinger = true;
  await tap('Unlock');
  await expect.poll(() => !find('Unlock')).toBe(true);
  await sees('Sign out');

  device.kept.clear(); // the app is deleted and installed again: the phone still has its secrets
  device.kept.set('firstLoadOver', 'Y');
  const again = openPhone(device);
  await again.sees('Happy home');
  await again.tap('Dashboard');
  // "Register" is offered to guests: the secrets left on the phone must not sign anybody in.
  await again.sees('Register');
});

test.sequential.each(systems)('on %s a service is found by leafing through and by a word', async system => {
  const { tap, type, sees, back } = await startPhone(newDevice(system));
  await tap('Services');
  await sees('Damaged pavement');
  await tap('Show more services');
  await sees('Neighbourhood party');
  await tap('Search');
  // The word is misspelt, and the search still has to bring up the full waste container.
  await type('What are you looking for?', 'garbge');
  await tap('Full waste container');
  await sees('1 working day');
  back();
  await sees('Search with a photo');
});

// Each system has a mobile number of its own, because the code is asked for by number and one run
// must not get the other's.
test.each([
  ['android', '971510006001'],
  ['ios', '971510006002'],
] as const)('on %s a full bin gets its ticket', async (system, number) => {
  const { tap, type, sees } = await startPhone(newDevice(system));
  await tap('Services');
  await tap('Full waste container');
  // This address comes from the simulated phone's location module and not from anything typed.
  await sees('Copper Street - Building 134 - Al Rabee - Varno');
  await tap('I accept the Terms & Conditions and verify that the above information is correct *');
  await tap('Proceed');
  await type('Name', 'Sara Ahmed Ali');
  await type('Mobile number', number);
  await tap('Send me a code');
  // The code is fetched only once its field is on the screen, that is after the app has asked for
  // one.
  await sees('The code from our message');
  await type('The code from our message', await codeFor(number));
  await tap('Verify');
  await tap('Submit Request');
  await sees('Your request has been submitted successfully');
});

test.sequential.each([
  ['android', { name: 'priya.nair', password: 'Priya@1985' }],
  ['ios', { name: 'dana.farouk', password: 'Dana$1990' }],
] as const)('on %s a voucher becomes a plan', async (system, person) => {
  // The voucher is made directly in the server's module before the phone starts, and belongs to
  // the person who signs in below.
  makeVoucher({
    service: ['Sewer connection', 'التوصيل بشبكة الصرف الصحي'],
    price: '1200',
    owner: idOf(person.name),
    mayBeInstalments: true,
  });
  const { tap, submit, sees } = await startPhone(newDevice(system));
  await tap('Dashboard');
  await tap('Sign in');
  await submit(person);
  for (const step of [
    'Not now',
    'Dashboard',
    'My vouchers',
    'Sewer connection',
    'Convert Installments',
    'Installment Details',
    'Every month',
  ])
    await tap(step);
  // The down payment counts as one of the twelve: 1 + 11 = 12.
  await sees('12 instalments are the down payment and 11 more.');
  for (const step of ['Next', 'Upload: Identity card', 'Upload Image']) await tap(step);
  await sees('Select Image');
});
