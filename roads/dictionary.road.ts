/*
 * Walks through the dictionary: a word is found, played, shown, shared and kept by somebody signed
 * in, and a word is suggested by a guest, both in two languages. The server's list is first filled
 * up to a realistic length, which the app then has to scroll through. Several answers are lost
 * after the server has done its work, so that repeated requests must neither fail nor count twice.
 */
import { expect, test } from 'vitest';
import { entries } from '../server/dictionary/words';
import { loseAnswer, openApp, outbox, prepareWalks } from './road';

prepareWalks();

/** A whole dictionary has so many words. */
const whole = 3000;
// Continues the numbering of the real entries. With 40 of them, the first filler would have the id
// 41 and the word `ييي 0040`; the last is `ييي 2999`. It begins with the last letter of the Arabic
// alphabet, so in order it stands behind the real words.
for (let i = entries.length; i < whole; i++)
  entries.push({ id: String(i + 1), word: `ييي ${String(i).padStart(4, '0')}`, meaning: 'كلمة أخرى' });

// oxfmt-ignore
const english = {
  language: 'en', user: 'maryam.alhashimi', media: 'Media', dictionary: /^Quoravel/, find: 'Word of the dialect', none: 'No such word', play: 'Play', again: 'Please try again.', show: 'Show the picture', share: 'Share the word', copied: 'The word has been copied.',
  keep: 'Keep as a favourite', added: 'Added to Fevorite', read: 'OK', favourites: /^Favourites$/, remove: 'Remove: دريشة', removed: 'Removed from fevorite.', suggest: 'Suggest', word: 'Word, in Arabic', meaning: 'What it means, in Arabic',
  submit: 'Submit', hint: /^Please use Arabic letters/, thanks: 'Thank you for your word', words: 'Back to the dictionary', clear: 'Clear',
};
// oxfmt-ignore
const arabic: typeof english = {
  language: 'ar', user: 'yousef.karam', media: 'الإعلام', dictionary: /^Quoravel/, find: 'كلمة من اللهجة', none: 'لا توجد هذه الكلمة', play: 'تشغيل', again: 'حاول مره ثانية', show: 'عرض الصورة', share: 'مشاركة الكلمة', copied: 'تم نسخ الكلمة.',
  keep: 'إضافة إلى المفضلة', added: 'تم الإضافة إلى المفضلة.', read: 'حسنا', favourites: /^المفضلة$/, remove: 'إزالة: دريشة', removed: 'تم الإزالة من المفضلة', suggest: 'اقتراح كلمة', word: 'الكلمة', meaning: 'معناها',
  submit: 'إرسال', hint: /^يرجى استخدام الأحرف العربية/, thanks: 'شكرًا لك، استلمنا كلمتك', words: 'العودة إلى القاموس', clear: 'مسح',
};

/** As an iPhone does: nothing of a sound loads before it plays, and the first tap is taken for one of long ago. */
function playAsIPhonesDo() {
  // Outside the class, so it holds for the whole page: the first `play` of any sound is refused,
  // the later ones are real. The function runs in the browser and can use nothing from this
  // module.
  let isFresh = false;
  window.Audio = class extends Audio {
    constructor(address?: string) {
      super(address);
      this.preload = 'none';
    }
    override async play() {
      if (isFresh) return super.play();
      isFresh = true;
      // The name browsers give to the error when they refuse to play without a tap.
      throw new DOMException('No tap came just before', 'NotAllowedError');
    }
  };
}

test.each([english, arabic])('a word is searched, heard, seen, kept and let go ($language)', async texts => {
  const walk = await openApp({ script: playAsIPhonesDo });
  const { page, tap, sees, type, look, isAccessible } = walk;
  await walk.signIn(texts.user);
  await tap(texts.media);
  await tap(texts.dictionary);
  await sees('أبا');
  await look('dictionary-words');
  await isAccessible();

  // From the first word to the last: only what is round the window is drawn.
  const rows = page.getByRole('listitem').filter({ visible: true });
  // The wheel turns what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 600);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 60_000);
      return page.getByText(`ييي ${whole - 1}`, { exact: true }).isVisible();
    })
    .toBe(true);
  // Of 3000 words fewer than 150 may be in the page at the end of the list.
  expect(await rows.count()).toBeLessThan(150);

  const search = async (word: string) => {
    await type(texts.find, word);
    await page.getByRole('searchbox', { name: texts.find }).press('Enter');
  };
  await search('سيارة');
  await sees(texts.none);
  await look('dictionary-none');
  // Emptying the field brings the full list back without Enter, unlike a search.
  await type(texts.find, '');
  await sees('أبا');
  // Written with the article, with vowel signs and with another last letter than the entry has;
  // the search has to see past all three and find one word.
  await search('الدَّريشه');
  await expect.poll(() => rows.count()).toBe(1);
  await tap('دريشة');
  await sees('نافذة');
  await look('dictionary-meanings');
  await isAccessible();

  await tap(texts.play); // refused: the button is as it was
  // The refused first tap loaded nothing, so this failure hits the second. The third finds the
  // route used up and gets the recording.
  await page.route('**/recordings/dreesha.mp3', lost => lost.abort(), { times: 1 });
  await tap(texts.play);
  await sees(texts.again);
  await tap(texts.read);
  // Nothing loads before it plays, so the response can only come after the tap below; the waiting
  // is set up before it.
  const recording = page.waitForResponse('**/recordings/dreesha.mp3');
  await tap(texts.play);
  expect((await recording).ok()).toBe(true);
  await page.getByRole('button', { name: texts.play }).waitFor(); // it has come to its end
  await tap(texts.show);
  await page.getByRole('heading', { name: 'دريشة', level: 1 }).waitFor();
  await look('dictionary-picture');
  await page.goBack();
  const copied = new Promise<string>(come => void page.exposeFunction('copied', come)); // all walks share one clipboard
  await page.evaluate(() => Object.assign(navigator.clipboard, { writeText: async (text: string) => Object(window).copied(text) }));
  await tap(texts.share);
  await sees(texts.copied);
  await tap(texts.read);
  expect(await copied).toBe('Word : دريشة   Meaning : نافذة');

  // The city keeps the word, but its answer gets lost, also when the app asks again: the star goes back.
  await page.route('**/Quoravel.ACT_AddToFevs', call => loseAnswer(call).then(() => {}), { times: 2 });
  const star = page.getByRole('button', { name: texts.keep }).filter({ visible: true });
  await star.tap();
  await sees(/^(Service unavailable|الخدمة غير متوفرة)/);
  await tap(texts.read);
  // Two lost answers cover the call and the app's own repetition. The word is already kept on the
  // server by now, and the next tap has to succeed all the same.
  await expect.poll(() => star.getAttribute('aria-pressed')).toBe('false');
  await star.tap();
  await sees(texts.added);
  await tap(texts.read);
  await expect.poll(() => star.getAttribute('aria-pressed')).toBe('true');
  await tap(texts.favourites);
  await sees('نافذة');
  await look('dictionary-favourites');
  await isAccessible();
  await tap(texts.remove);
  await sees(texts.removed);
  await tap(texts.read);
  await expect.poll(() => page.getByText('نافذة').filter({ visible: true }).count()).toBe(0);
});

test.each([english, arabic])('a word is suggested, in Latin letters first ($language)', async texts => {
  const { page, tap, sees, type, look, isAccessible } = await openApp();
  if (texts === arabic) await tap('العربية');
  await tap(texts.media);
  await tap(texts.dictionary);
  await tap(texts.favourites);
  // Favourites belong to an account, so a guest is asked to sign in; suggesting a word is open to
  // everybody.
  await sees(/^(Please sign in|يرجى تسجيل الدخول)/);
  await tap(texts.suggest);
  await type(texts.word, 'Mandoos');
  // Arabic, but with a comma, which is refused as well: hence two hints below. The same meaning
  // without it passes later.
  await type(texts.meaning, 'صندوق خشبي، مزخرف');
  await tap(texts.submit);
  await expect.poll(() => page.getByText(texts.hint).filter({ visible: true }).count()).toBe(2);
  await look('dictionary-suggestion');
  await isAccessible();
  await tap(texts.clear);
  const word = page.getByRole('textbox', { name: texts.word, exact: true }).filter({ visible: true });
  await expect.poll(() => word.inputValue()).toBe('');

  // Each language suggests a word of its own, so that the count in the outbox at the end isn't
  // mixed up with the other run.
  const own = `مندوس ${texts === arabic ? '١' : '٢'}`;
  await type(texts.word, own);
  await type(texts.meaning, 'صندوق خشبي مزخرف');
  expect(await word.inputValue()).toBe(own);
  // Both tries reach the server and only their answers are lost, so the word has been sent before
  // the person sees the failure.
  await page.route('**/Quoravel.SUB_CallCreateWordService', call => loseAnswer(call).then(() => {}), { times: 2 });
  await tap(texts.submit);
  await sees(/^(Service unavailable|الخدمة غير متوفرة)/);
  await tap(texts.read);
  // Who wants to leave meanwhile stays until the answer is there.
  await page.route(
    '**/Quoravel.SUB_CallCreateWordService',
    async call => {
      // The server has answered, but the app doesn't know it yet: going back falls into just that
      // moment.
      const response = await call.fetch();
      await page.goBack();
      await call.fulfill({ response });
    },
    { times: 1 },
  );
  await tap(texts.submit);
  await sees(texts.thanks);
  await look('dictionary-suggested');
  await isAccessible();
  // The word went to the server at least three times, twice with a lost answer, and must still
  // have been sent on once.
  expect((await outbox()).split('<article>').filter(sent => sent.includes(own))).toHaveLength(1);
  await tap(texts.words);
  await sees('أبا');
});
