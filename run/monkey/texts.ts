import { outbox } from '../../roads/walk';
import type { Chance } from './chance';

// What gets typed. What is made up begins with zz, and is known by that wherever it turns up again.

const odd = [
  '',
  ' ',
  '0',
  '-1',
  '1e999',
  '٠١٢٣٤٥٦٧٨٩',
  '۱۲۳۴۵۶',
  '😀👩‍👩‍👧‍👦🇦🇪',
  'ثثثث ضضضض ظظظظ',
  `O'Brien "quoted"`,
  '<b>zzbold</b><img src=x onerror="window.zzhacked=1">',
  `'; DROP TABLE users; --`,
  '" OR 1=1 --',
  '${7*7}{{7*7}}',
  '../../etc/passwd',
  '%E0%A4%A',
  '\u202Ezzreversed',
  'zz'.repeat(3000),
  'zzwide '.repeat(60),
  'Zz\u0000\u0007',
  '\\',
  '1,234.56',
];
/** By the name of the field: what fits it, the first of them as somebody would type who wants to get on. */
const fitting: [field: RegExp, texts: string[]][] = [
  [/password|كلمة/i, ['Monkey@26', 'Maryam@88', 'weak']],
  [/code|otp|رمز/i, ['<code>', '<code>', '000000', '12']],
  [/mobile|phone|هاتف/i, ['971501112233', '+971 50 111 2233', '٩٧١٥٠١١١٢٢٣٣', '050']],
  [/mail|البريد/i, ['zzmonkey@mail.example', 'zz@', 'ZZ.Monkey+1@Mail.Example']],
  [/user ?id|user name|اسم المستخدم/i, ['<new>', 'yousef.karam', 'nobody.here', 'a']],
  [/plot number|قطعة الأرض/i, ['2101830', ' 4662365 ', '999']],
  [/reference number|الرقم المرجعي/i, ['<reference>', '<reference>', '70009921', '1']],
  [/project number|رقم المشروع/i, ['520118', '٥٢٠١٣٣', '1']],
  [/(application|request) number|رقم الطلب/i, ['BP-410233', 'bp 410102d', '24-118204']],
  [/card|الهوية|بطاقة/i, ['1990-1234567-1', '199012345671', '١٩٩٠١٢٣٤٥٦٧١']],
];
const textsFor = (field: string) => fitting.find(([name]) => name.test(field))?.[1];

export const anyText = (chance: Chance, field: string) => filled(chance, chance.of((chance.next() < 0.6 && textsFor(field)) || odd));
export const sensibleText = (chance: Chance, field: string) => filled(chance, textsFor(field)?.[0] ?? 'zzname');

/** The number in each one's letter about a housing plot. */
export const references: { [account: string]: string } = {
  'noura.albahri': '70014418',
  'hamad.alnakhli': '70012077',
  'sultan.almarri': '70013350',
};

async function filled(chance: Chance, text: string) {
  if (text === '<reference>') return chance.of(Object.values(references));
  if (text === '<new>') return `zz.monkey${chance.below(1e6)}`;
  if (text !== '<code>') return text;
  return /<p dir="auto">(\d{6})/.exec(await outbox())?.[1] ?? '123456';
}

export const anyDay = (chance: Chance) => chance.of(['2040-01-01', '1990-05-05', '0001-01-01', '9999-12-31', '2020-02-29', '']);
export const sensibleDay = (field: string) => (/expir|انتهاء/i.test(field) ? '2040-01-01' : '1990-05-05');
