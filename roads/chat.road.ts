/*
 * Walks through the chat: the assistant, a live agent, lost connections, a very long talk, and a
 * change of person on one device. `openChat` leads to the form and returns the walk with helpers
 * for that language; `begin` fills the form in and has to come before anything is said. Trouble on
 * the network is made with routes that lose, delay or rewrite answers, mostly for a set number of
 * times, after which the app has to recover by itself or by a tap.
 */
import { expect, test } from 'vitest';
import { loseAnswer, openApp, prepareWalks, type Walk } from './road';
import { languages, sayIn, type Language, type Say } from './saying';

prepareWalks();
/**
 * The browser reports this place and has the permission for it, so no question interrupts the
 * search for the nearest centre.
 */
const home = { latitude: 25.261627, longitude: 55.289649 };

interface Chatting extends Walk {
  /**
   * Chooses the first text in an English walk and the second in an Arabic one. It keeps to the
   * language the chat was opened in, also when the walk changes the app's language later.
   */
  t: Say;
  say(text: string): Promise<void>;
  /** How often a text stands in the talk. */
  count(text: string): Promise<number>;
  /**
   * The question is sent while the person still waits for an agent; the promise is fulfilled once
   * the agent has greeted.
   */
  askForAgent(question?: string): Promise<void>;
}

/** Opens the chat, in one language or the other, as far as its form. */
async function openChat(language: Language): Promise<Chatting> {
  const walk = await openApp({ latin: ['Mona'], permissions: ['geolocation'], geolocation: home });
  const { page, tap, type, sees } = walk;
  const t = sayIn(language);
  await sees('Happy home');
  if (language === 'Arabic') {
    await tap('العربية');
    await sees('بيت سعيد');
  }
  await tap(t('More', 'المزيد'));
  await tap(t('Chat with us', 'تحدث معنا'));
  // Sends, but doesn't wait for an answer. It finds the field by its hint in the opening language,
  // so it can't be used once the talk has changed to the other one.
  const say = async (text: string) => {
    await type(t('Type a message...', 'اكتب رسالة...'), text);
    await tap(t('Send', 'إرسال'));
  };
  return {
    ...walk,
    t,
    say,
    // Counts at once, without waiting, and also finds the text as part of a longer one. Callers
    // first wait for something that comes later in the talk.
    count: text => page.getByRole('log').getByText(text).count(),
    async askForAgent(question) {
      await say(t('Agent', 'موظف'));
      await tap(t('Technical Support', 'الدعم الفني'));
      if (question) await say(question);
      await sees(t('Hello, this is Mona.', 'مرحبًا، معك منى.'));
    },
  };
}

/**
 * Fills in all three fields whatever they held before, so it also works on a form that was half
 * filled in. The greeting uses only the first of the two names.
 */
async function begin({ type, tap, sees, t }: Chatting) {
  await type(t('Name', 'الاسم'), t('Sara Ahmed', 'سارة أحمد'));
  await type(t('E-mail address', 'البريد الإلكتروني'), 'sara@example.com');
  await type(t('Mobile number', 'رقم الهاتف المحمول'), '+971 51 000 6000');
  await tap(t('Start chat', 'بدء المحادثة'));
  await sees(t('Hello Sara!', 'مرحبًا سارة!'));
}
const bothLanguages = test.each(languages);

bothLanguages('the assistant gets to know the person, answers, and finds the nearest centre (%s)', async language => {
  const chat = await openChat(language);
  const { page, tap, type, sees, t, say, isAccessible, look } = chat;
  const start = () => tap(t('Start chat', 'بدء المحادثة'));
  await start();
  await sees(t('Please enter Name', 'الاسم مطلوب'));
  await type(t('Name', 'الاسم'), t('Sara', 'سارة'));
  await start();
  await sees(t('Please enter Email', 'الرجاء إدخال'));
  await type(t('E-mail address', 'البريد الإلكتروني'), 'sara@example.c');
  await start();
  await sees(t('Please Enter the Valid Email', 'بريد إلكتروني صحيح!'));
  await type(t('E-mail address', 'البريد الإلكتروني'), 'sara@example.com');
  await type(t('Mobile number', 'رقم الهاتف المحمول'), 'by mail');
  await start();
  await sees(t('Please Enter the Valid Phone Number', 'يرجى إدخال رقم هاتف صحيح'));
  await look('chat-form');
  await begin(chat);
  await isAccessible();

  await tap(t('Service centres', 'مراكز الخدمة'));
  await tap(t('Call or write to us', 'اتصل بنا'));
  await sees('+97140002470');
  // Listening starts before the tap, since the new window may open at once.
  const left = page.waitForEvent('popup');
  await tap(t('Varno Municipality', 'بلدية فارنو'));
  expect((await left).url()).toContain('/sites/city');
  await tap(t('Previous Menu', 'للقائمة السابقة'));
  await tap(t('Nearest centre', 'أقرب مركز'));
  await sees(t('Change Location', 'تغيير الموقع')); // the map opens by itself
  // Leaves the map without a choice, so that the button in the talk has to open it again.
  await tap(t('Back', 'رجوع'));
  await tap(t('Choose the place', 'اختيار الموقع'));
  await tap(t('Ok', 'موافق'));
  await sees(t('is the nearest', 'الأقرب إليك هو'));
  await sees(t('Location', 'الموقع'));
  await say(t('how much is a site plan?', 'كم رسوم الخارطة الموقعية؟'));
  await sees('200.00 AED');
  await look('chat-assistant');
});

bothLanguages('an agent gets a photo and a document, sends a file, and is rated (%s)', async language => {
  const chat = await openChat(language);
  const { page, tap, sees, t, say, count, askForAgent, isAccessible, look } = chat;
  await begin(chat);
  await askForAgent();
  // The agent has greeted by now, so the notice about the queue has had its time; it must stand
  // there once and not be repeated.
  expect(await count(t('Your position is 2.', 'مشغولون حالياً،2 في'))).toBe(1);
  await say(t('A street light is broken', 'عمود إنارة مكسور'));
  // A cut of the screen makes a real PNG of 60 by 80 pixels, with no picture file needed beside
  // the walk.
  const photo = await page.screenshot({ clip: { x: 0, y: 0, width: 60, height: 80 } });

  await tap(t('Attachment', 'مرفق'));
  await isAccessible();
  await look('chat-attachment');
  // Asked for before the tap that opens the chooser. A promise is fulfilled once, so the second
  // file below needs a new one.
  let chooser = page.waitForEvent('filechooser');
  await tap(t('Upload Media', 'رفع صورة'));
  await tap(t('Choose from Library...', 'الاختيار من المكتبة...'));
  await (await chooser).setFiles({ name: 'lamp.png', mimeType: 'image/png', buffer: photo });
  await sees(t('lamp.png has arrived', 'وصل الملف'));
  await tap(t('Attachment', 'مرفق'));
  chooser = page.waitForEvent('filechooser');
  await tap(t('Change', 'اختر'));
  await (await chooser).setFiles({ name: 'plan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  await sees('plan.pdf');

  await say(t('Do you have a list of fees?', 'هل لديكم قائمة الرسوم؟'));
  await tap(t('Open Fees.pdf', 'فتح الرسوم.pdf'));
  // The document opens inside the app, as a picture for each page.
  await page.getByRole('img', { name: t('Page 1', 'صفحة 1') }).waitFor();
  await tap(t('Back', 'رجوع'));
  await look('chat-agent');

  // The person taps nothing to end this talk: the thanks is what the agent's side ends it on.
  await say(t('Thank you', 'شكرًا'));
  await sees(t('Mona has ended the chat', 'منى  انهى المحادثة'));
  await tap(t('Rate this chat', 'تقييم المحادثة'));
  await tap(t('Good', 'جيدة'));
  await tap(t('Submit', 'إرسال'));
  await sees(t('Thank you for your rating.', 'شكرًا على تقييمك.'));
  // Somebody can rate once: the button goes, while the notice of the end stays, and stays single.
  await expect.poll(() => page.getByRole('button', { name: t('Rate this chat', 'تقييم المحادثة') }).count()).toBe(0);
  expect(await count(t('Mona has ended the chat', 'منى  انهى المحادثة'))).toBe(1);
});

test('the whole talk goes on in the language of the last answer, the agent too', async () => {
  const chat = await openChat('Arabic');
  const { page, tap, type, sees, say, count } = chat;
  await begin(chat);
  // The first English question gets no answer, so the talk is still Arabic: the mark on the
  // message and the menus that follow prove it. Only "Agent", which is answered, turns it to
  // English.
  await page.route('**/ask', loseAnswer, { times: 1 });
  await say('opening hours');
  await sees('لم يتم الإرسال.');
  await tap('مراكز الخدمة');
  await tap('اتصل بنا');
  await tap('للقائمة السابقة');
  await say('Agent');
  await tap('Technical Support');
  await sees('Hello, this is Mona.');
  // The word belongs to the Arabic notice about the queue. Its absence shows that the notices of
  // the live chat came in English too.
  expect(await count('مشغولون')).toBe(0);
  // The hint in the field is English like the talk, while the send button keeps the app's Arabic.
  // That is why `say`, which expects both in one language, isn't used here.
  await type('Type a message...', 'متى تفتح حديقة الشاطئ؟');
  await tap('إرسال');
  await sees('من 07:00');
  await tap('انهاء المحادثة');
});

bothLanguages('a live chat goes on without its screen and through a change of language, until the person ends it (%s)', async language => {
  const chat = await openChat(language);
  const { page, tap, sees, t, say, count, askForAgent } = chat;
  await begin(chat);
  await askForAgent();
  await say(t('When is the beach park open?', 'متى تفتح حديقة الشاطئ؟'));
  await tap(t('Home', 'الرئيسية'));
  await tap(t('More', 'المزيد'));
  await tap(t('العربية', 'English'));
  // From here the app is in the other language, so the pairs are turned round: an English walk now
  // looks for the Arabic text.
  await sees(t('بيت سعيد', 'Happy home'));
  await tap(t('المزيد', 'More'));
  await tap(t('تحدث معنا', 'Chat with us'));
  await sees('07:00');
  await sees(t('Hello Sara!', 'مرحبًا سارة!'));
  // Matched as a whole, because "Chat with us" and "End Chat" contain the word as well.
  await tap(t(/^محادثة$/, /^Chat$/)); // the header's button opens no second one
  await tap(/^(انهاء المحادثة|End Chat)$/); // an answer may have come since
  await sees(/لقد قمت بانهاء المحادثة|You Have ended the chat/);
  // Coming back to the screen must not add the agent's greeting a second time.
  expect(await count(t('Hello, this is Mona.', 'مرحبًا، معك منى.'))).toBe(1);
  await tap(t('رجوع', 'Back'));
  await expect.poll(() => page.getByRole('log').filter({ visible: true }).count()).toBe(0);
});

bothLanguages('what was said while the server was away is marked, and sent again by a tap (%s)', async language => {
  const chat = await openChat(language);
  const { page, phone, tap, sees, t, say, count, askForAgent } = chat;
  await begin(chat);
  await phone.setOffline(true);
  await say(t('opening hours', 'ساعات العمل'));
  // The mark has to be there before the network returns, or the question could still get through
  // and nothing would be left to tap.
  await sees(t('Not sent. Tap to try again.', 'لم يتم الإرسال. اضغط للمحاولة مرة أخرى.'));
  await phone.setOffline(false);
  await tap(t('Not sent. Tap to try again.', 'لم يتم الإرسال. اضغط للمحاولة مرة أخرى.'));
  await sees('07:30');

  // An agent's answers get lost on their way, and so does the news that a message has arrived.
  const loses = (path: string, times: number) => page.route(path, loseAnswer, { times });
  // Set before the agent is asked for, so that it hits the news about the agent or the early
  // question.
  await loses('**/changes', 1);
  await askForAgent(t('Do you have time?', 'هل لديك وقت؟')); // said before the chat is ready
  // Set only now, with the agent there, so that they hit the next question: sending it loses one
  // answer, asking for news loses two.
  await loses('**/messages', 1);
  await loses('**/changes', 2);
  await say(t('How much is a chalet?', 'كم سعر الشاليه؟'));
  await sees('1,500.00 AED');
  // A message whose answer was lost may be sent again, but it must be answered once, and no mark
  // of failure may stay.
  expect(await count('1,500.00 AED')).toBe(1);
  expect(await count(t('Not sent', 'لم يتم الإرسال'))).toBe(0);
});

test('a talk of a thousand messages stays where somebody reads, whatever comes', async () => {
  const chat = await openChat('English');
  const { page, sees, say } = chat;
  // Puts a long past into the history before the app sees it. The real answer is fetched first and
  // only this one object is changed, so the rest of the packet stays as the server made it.
  await page.route(
    '**/call/Main.JsonEdit',
    async call => {
      const response = await call.fetch();
      const packet = await response.json();
      // Each object in the packet is a list with its type second and its values third. The history
      // is JSON text inside that JSON, so it is parsed and written again on its own.
      const history = packet.objects.find(([, type]: string[]) => type === 'Main.ChatHistory')[2];
      // Minute by minute from the start of 1970, with two writers in turn. Message 900 has `i` =
      // 899: it was written 899 minutes in, at 14:59 UTC, by user 1 + 899 % 2 = 2.
      const before = Array.from({ length: 999 }, (_, i) => ({
        _id: i + 1,
        text: `Message ${i + 1} of long ago`,
        createdAt: new Date(i * 60_000),
        user: { _id: 1 + (i % 2) },
      }));
      history.HistoryJson = JSON.stringify([...before, ...JSON.parse(history.HistoryJson)]);
      await call.fulfill({ response, json: packet });
    },
    { times: 1 },
  );
  await begin(chat);

  await page.route(
    '**/ask',
    async call => {
      // Three seconds give the walk time to scroll far up before the answer comes.
      await new Promise(passed => setTimeout(passed, 3000));
      await call.continue();
    },
    { times: 1 },
  );
  await say('How much is a chalet?');
  const list = page.getByRole('log');
  // Scrolls up in steps and waits for a frame after each, so that the list can draw older
  // messages. The wanted one isn't in the page at first, and can't be jumped to.
  await list.evaluate(async element => {
    while (!element.textContent!.includes('Message 900 of')) {
      element.scrollTop -= 500;
      await new Promise(requestAnimationFrame);
    }
    // The whole text has to be equal: the boxes around a message contain its text too, but
    // together with that of others.
    [...element.querySelectorAll('div')]
      .find(({ textContent }) => textContent === 'Message 900 of long ago')!
      .scrollIntoView({ block: 'center' });
  });
  const read = page.getByText('Message 900 of long ago');
  const place = (await read.boundingBox())!.y;
  const below = page.getByRole('button', { name: 'New messages: 2' });
  await below.waitFor();
  // A precision of -1 allows a difference below 5 pixels: from 300 to 304 passes, to 306 fails.
  expect((await read.boundingBox())!.y).toBeCloseTo(place, -1);
  await below.tap();
  await sees('1,500.00 AED');
});

test('the next person on the device finds no talk, and the agent is free again', async () => {
  const chat = await openChat('English');
  const { page, tap, sees, say, signIn, askForAgent } = chat;
  await begin(chat);
  await askForAgent();
  // Signing in as somebody else has to end the talk with the agent on the server. The listener
  // comes first, as the request may leave during the sign-in.
  const stopped = page.waitForRequest(/\/stop$/);
  await signIn('grace.wanjiru');
  await stopped;
  await tap('More');
  await tap('Chat with us');
  await expect.poll(() => page.getByRole('textbox', { name: 'Name' }).inputValue()).toBe('Grace Wanjiru');
  await tap('Start chat');
  await page.getByText('Hello Grace!').waitFor();
  // Hidden elements are counted as well, so nothing of the earlier talk may be left anywhere in
  // the page.
  expect(await page.getByText(/Mona|Sara/).count()).toBe(0);

  // The first one is back, and begins anew, also when an answer to the other comes now.
  let bringAnswer = () => {};
  // Takes the promise's `resolve` out, so that the walk decides when the held answer goes on:
  // after signing out.
  const signedOut = new Promise<void>(go => (bringAnswer = go));
  await page.route(
    '**/ask',
    async call => {
      // The server answers while the second person is still signed in; only the delivery waits.
      const response = await call.fetch();
      await signedOut;
      await call.fulfill({ response });
    },
    { times: 1 },
  );
  await say('How much is a chalet?');
  await tap('Home');
  await tap('More');
  await tap('Sign out');
  await sees('Happy home');
  bringAnswer();
  // That a late answer changes nothing can't be waited for, so it gets a second to do its harm.
  await page.waitForTimeout(1000);
  await tap('More');
  await tap('Chat with us');
  // Passes only if the empty talk with its form is back, and greets the first person.
  await begin(chat);
});
