/*
 * Prepares texts for where they go next: JSON, HTML mail, mail headers, lists and counted Arabic
 * nouns. The functions keep no state and return new strings. asHtml escapes signs before it turns
 * line breaks into tags, since the other order would escape the tags as well. In arabicPlurals,
 * one and two are whole phrases that already say the number, while few, many and other hold just
 * the noun that follows the digits, as in 3 أيام. The satisfies clause checks the shape of each
 * entry and still keeps the exact keys, so a misspelt noun fails to compile.
 */
import type { PluralForms } from '../runtime/language';

/** A text as a JSON string literal, quotes included. */
export const JS_escapeJson = (text?: string) => (text === undefined ? undefined : JSON.stringify(text));

/** A text within a mail that is written in HTML. */
export const asHtml = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`).replace(/\r?\n/g, '<br/>');

/** A line break in the head of a mail could add lines that nobody wrote. */
export const onOneLine = (text?: string) => text?.replace(/[\r\n]+/g, ' ');

/**
 * The range runs from hamza to yeh. Vowel marks, Arabic digits and the Arabic comma lie outside it
 * and stay, as do tabs and line breaks. The g flag is needed to remove more than the first match.
 */
const blanksAndArabicLetters = /[ \u0621-\u064A]/g;
/**
 * Blanks between Latin words go too: 'فيلا Al Noor 12' becomes 'AlNoor12'.
 */
export const JS_ReplaceArabicText = (text: string) => text.replace(blanksAndArabicLetters, '');

/**
 * Unlike trim, this also removes whitespace inside the text: ' a b ' becomes 'ab'.
 */
export const JavaScript_StrTrim = (text: string) => text.replace(/\s/g, '');

/** The first two fields of a list with commas. */
export const JS_SplitStringCsv = (text: string) => text.split(',').slice(0, 2).join(',');

/** What is counted in Arabic; see `counted`. */
export const arabicPlurals = {
  minute: { one: 'دقيقة واحدة', two: 'دقيقتان', few: 'دقائق', many: 'دقيقة', other: 'دقيقة' },
  hour: { one: 'ساعة واحدة', two: 'ساعتان', few: 'ساعات', many: 'ساعة', other: 'ساعة' },
  day: { one: 'يوم واحد', two: 'يومان', few: 'أيام', many: 'يومًا', other: 'يوم' },
  workingDay: { one: 'يوم عمل واحد', two: 'يوما عمل', few: 'أيام عمل', many: 'يوم عمل', other: 'يوم عمل' },
  month: { one: 'شهر واحد', two: 'شهران', few: 'أشهر', many: 'شهرًا', other: 'شهر' },
  year: { one: 'سنة واحدة', two: 'سنتان', few: 'سنوات', many: 'سنة', other: 'سنة' },
  person: { one: 'شخص واحد', two: 'شخصان', few: 'أشخاص', many: 'شخصًا', other: 'شخص' },
  request: { one: 'طلب واحد', two: 'طلبان', few: 'طلبات', many: 'طلبًا', other: 'طلب' },
  ticket: { one: 'تذكرة واحدة', two: 'تذكرتان', few: 'تذاكر', many: 'تذكرة', other: 'تذكرة' },
  voucher: { one: 'سند واحد', two: 'سندان', few: 'سندات', many: 'سندًا', other: 'سند' },
  fine: { one: 'غرامة واحدة', two: 'غرامتان', few: 'غرامات', many: 'غرامة', other: 'غرامة' },
  instalment: { one: 'قسط واحد', two: 'قسطان', few: 'أقساط', many: 'قسطًا', other: 'قسط' },
  attachment: { one: 'مرفق واحد', two: 'مرفقان', few: 'مرفقات', many: 'مرفقًا', other: 'مرفق' },
  photo: { one: 'صورة واحدة', two: 'صورتان', few: 'صور', many: 'صورة', other: 'صورة' },
  result: { one: 'نتيجة واحدة', two: 'نتيجتان', few: 'نتائج', many: 'نتيجة', other: 'نتيجة' },
  service: { one: 'خدمة واحدة', two: 'خدمتان', few: 'خدمات', many: 'خدمة', other: 'خدمة' },
  place: { one: 'مكان واحد', two: 'مكانان', few: 'أماكن', many: 'مكانًا', other: 'مكان' },
  chalet: { one: 'شاليه واحد', two: 'شاليهان', few: 'شاليهات', many: 'شاليهًا', other: 'شاليه' },
  floor: { one: 'طابق واحد', two: 'طابقان', few: 'طوابق', many: 'طابقًا', other: 'طابق' },
  animal: { one: 'حيوان واحد', two: 'حيوانان', few: 'حيوانات', many: 'حيوانًا', other: 'حيوان' },
  question: { one: 'سؤال واحد', two: 'سؤالان', few: 'أسئلة', many: 'سؤالًا', other: 'سؤال' },
} satisfies Record<string, PluralForms>;
