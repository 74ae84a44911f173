/*
 * Checks three things: the assistant's answers, the life and limits of chats with agents, and the
 * page that takes ratings. Questions to the assistant go straight into `answerTo`, with a visitor
 * object that carries language and menu position from one question to the next. The tests of chats
 * use the `Chat` class itself, and time there is moved by hand instead of waited for. Chats are
 * kept beyond the test that began them, so the test that fills them up stands last.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { HttpError, type Request } from '../serve';
import { Chat } from './agents/chats';
import { address, pages } from './agents/service';
import { answerTo, suggestionsFor, type Visitor } from './assistant/answers';
import { mainMenu } from './assistant/topics';

/**
 * Makes a new object for each call, because `answerTo` writes language, place in the menus and
 * wanted kind of place into it. A shared one would let one question change the answer to the next.
 */
const visitor = (): Visitor => ({ language: 'en', at: mainMenu });
/**
 * The default is made anew for each call, so a question without `of` starts at the main menu in
 * English. Pass the same visitor again to go on with a talk.
 */
const ask = (text: string, of = visitor()) => answerTo(text, of, 'http://city');

// The second text need only occur somewhere in the answer. "Agent" meets the fixed agent words
// first and gets the "Sorry", while the Arabic word with its vowel signs slips past them, is found
// as a topic's name and gets the button. "Thanks, when is …" loses its thanks before the search,
// so the rest still finds the park. The map link gives latitude 25.2646 and longitude 55.3116, and
// as no kind of place was sought, the nearest service centre is told.
test.each([
  ['When are your centres open?', '07:30 to 15:00'],
  ['how much is a site plan', '200.00'],
  ['what papers do I need to register my dog', 'vaccination card'],
  ['how long does bulky waste take', '3 working days'],
  ['I want to talk to a person', '<option>Agent</option>'],
  ['Agent', 'Sorry'],
  ['مُوظّف', '<option>موظف</option>'],
  ['there is a fire!', 'The contact centre answers day and night'],
  ['xyzzy', 'I don’t know the answer'],
  ['no', 'I don’t know the answer'],
  ['وين العاب للاطفال', '150.00'],
  ['Thanks, when is the beach park open?', '07:00 to 22:00'],
  ['What time does the park close?', '07:00 to 22:00'],
  ['opening hours of the park', '07:00 to 22:00'],
  ['working hours of the park', '07:00 to 22:00'],
  ['ساعات عمل الحديقة', '07:00 إلى 22:00'],
  ['Is the frame open on Friday?', '09:00 to 21:00'],
  ['Is the frame open today?', '09:00 to 21:00'],
  ['هل البلدية مفتوحة يوم الجمعة؟', 'مراكز الخدمة مفتوحة'],
  ['Where is the nearest park?', 'choose “Parks”'],
  ['What is the status of my request?', 'under “Request status”'],
  ['How do I make a new request?', 'choose the service'],
  ['How do I track my building permit?', 'Building project status'],
  ['What is the news in the city?', 'Rumours'],
  ['track my fine', 'Pay a fine'],
  ['my sofa was not picked up', 'Bulky waste'],
  ['جمع الأثاث', 'النفايات الضخمة'],
  ['متابعة شكوى', 'حالة الطلب'],
  ['حالة الطلب', 'أين وصل طلبي'],
  ['مخالفة مرورية', 'ادفع فورًا'],
  ['عندي مخالفة', 'ادفع فورًا'],
  ['مخالفات المرور', 'ادفع فورًا'],
  ['I want to report a violation', 'search for it'],
  ['أوقات العمل', 'مراكز الخدمة مفتوحة'],
  ['Can I pay with a credit card?', 'pay by card'],
  ['I forgot my password', 'Sign in\nOpen the dashboard'],
  ['نسيت الباسورد', 'تسجيل الدخول'],
  ['how do I register?', 'choose “Register”'],
  ['how do i get a registered pet into the app', 'then “Add your pet”'],
  ['how do I change my phone number', 'choose “My profile”'],
  ['how do I log out', '“Sign out” stands'],
  ['كيف اسجل خروج', 'ستجد «تسجيل الخروج»'],
  ['delete my account', 'choose “My profile”'],
  ['close my account', 'choose “My profile”'],
  ['إغلاق الحساب', '«ملفي الشخصي»'],
  ['how do I pay a parking ticket', 'Pay a fine'],
  ['اقتراح كلمة', 'كلمات اللهجة'],
  ['http://city/maps/@25.2646,55.3116,15z', 'Service Centre is the nearest'],
])('the assistant knows: %s', (question, fact) => expect(ask(question)).toContain(fact));

// All questions share one visitor, so their order matters: "00" and "0" make sense only after the
// ones before them.
test('the assistant answers in the language of the question, says so each time, and leads through its menus', () => {
  const somebody = visitor();
  // The text becomes part of a pattern, so `.*` in it works as a wildcard. The start is anchored
  // to show that the marker comes before all else.
  const inArabic = (answer: string) => new RegExp(`^#Frontend_Search_Agent=Arabic_Agent#\n${answer}`);
  expect(ask('متى تفتح مراكز الخدمة؟', somebody)).toMatch(inArabic('ساعات العمل\n.*من 07:30 إلى 15:00'));
  // This goes over to English for one answer. It returns before any topic is entered, so the place
  // in the menus stays as it was.
  expect(ask('Agent', somebody)).toMatch(/^#Frontend_Search_Agent=Agent#Sorry/);
  expect(ask('الحيوانات الأليفة', somebody)).toMatch(inArabic('الحيوانات الأليفة\n'));
  expect(ask('أقرب عيادة بيطرية', somebody)).toMatch(inArabic('Please send the Location\n'));
  // "00" names no language, so the talk stays Arabic. It leads from the clinic to the menu that
  // holds it, the one about pets.
  expect(ask('00', somebody)).toContain('تسجيل حيوان أليف');
  expect(ask('0', somebody)).toContain('مراكز الخدمة');
  // Three letters are enough here, because suggestions search with unfinished words.
  expect(suggestionsFor('cha')).toContain('Chalets');
});

// Runs after a failed test as well, so that a halted clock never reaches the next one.
afterEach(() => vi.useRealTimers());

test('what happens in a chat is told until the app has had half a minute to hear it', () => {
  vi.useFakeTimers();
  const chat = new Chat('Mona', 'en');
  // Keeps only the texts of agent messages. Calling it is itself part of the test, since the half
  // minute counts from when a message is first told.
  const texts = () =>
    chat.changes(() => true).flatMap(({ chatstepSemantic, message }) => (chatstepSemantic === 'AgentMessage' ? [message] : []));
  // The message isn't told at once, and two minutes without a listener don't lose it. Told first
  // at 120 seconds, it is still there 29 seconds later and gone after 31, so asking again in
  // between doesn't prolong it.
  chat.say('Hello');
  expect(texts()).toEqual([]);
  vi.advanceTimersByTime(120_000); // the phone was in a tunnel
  expect(texts()).toEqual(['Hello']);
  vi.advanceTimersByTime(29_000);
  expect(texts()).toEqual(['Hello']);
  vi.advanceTimersByTime(2000);
  expect(texts()).toEqual([]);
});

test('what somebody thinks of a chat fills no memory', async () => {
  const { id, token } = new Chat('Mona', 'en');
  // Being async, it turns an error that the page throws at once into a rejected promise, which
  // `rejects` can catch.
  const rate = async (comment: string) => {
    const headers = { 'x-novomind-iagent-chat-token': token };
    const body = Buffer.from(JSON.stringify({ ratingElements: [{ index: 1, score: '10', comment }] }));
    return pages[`${address}/*`]!({ path: `${address}/chats/${id}/rating`, method: 'POST', headers, body } as unknown as Request);
  };
  expect(await rate('شكرًا'.repeat(100))).toMatchObject({ status: 200 });
  await expect(rate('a'.repeat(1_000_000))).rejects.toThrow(HttpError);
});

test('chats have their limits, and none makes room for others while somebody uses it', () => {
  // Takes no arguments, so `Array.from` can call it for each place and `expect` can call it to see
  // it throw.
  const begin = () => new Chat('Mona', 'en');
  // Only the length is given, so no real memory is filled.
  const photo = (length: number) => ({ name: 'gate.png', type: 'image/png', body: { length } as Buffer });
  const own = begin();
  // 30,000,000 bytes fit, but 20,000,000 more in the same chat don't.
  Chat.find(own.id)!.keep(photo(30_000_000));
  expect(() => own.keep(photo(20_000_000))).toThrow();
  const others = Array.from({ length: 2000 }, begin);
  // The chat begun first outlives a younger one that nobody has used.
  expect([own, others[0]!, others.at(-1)!].map(({ id }) => !!Chat.find(id))).toEqual([true, false, true]);
  // Looking a chat up counts as using it. Once all are in use, none can give way, and a new one is
  // refused.
  for (const { id } of others) Chat.find(id);
  expect(begin).toThrow();
});
