import { clock } from '../src/runtime/clock';
import { reverseDate } from '../src/common/days';
import type { Pair } from '../src/runtime/language';
import { codeOf } from './accounts/nationalities';
import { residents } from './accounts/residents';
import { everyone, type Person } from './people';
import { HttpError } from './serve';
import type { Session } from './sessions';
import { countWrong, mayTry, rememberOn, triedOn } from './tries';

/** Somebody with an identity card, as the country's register knows them. */
export interface CardHolder {
  /** '784-1990-1234567-1' */
  card: string;
  /** With the father's. */
  firstName: Pair;
  lastName: Pair;
  /** 'yyyy-MM-dd' */
  born: string;
  isMale: boolean;
  mobile: string;
  isCitizen: boolean;
}

/** Who knows all three of a card tells them: the fifteen digits with or without hyphens, 'yyyy-MM-dd', and '1' for a man or '2' for a woman. */
interface CardDetails {
  number?: string;
  born?: string;
  gender?: string;
}

/** Gives nobody where the three don't belong together. A device that goes on guessing is refused for a while, and so is whoever asks for a card that many devices guess at. */
export function holderOfCard({ number = '', born, gender }: CardDetails, { device }: Session): CardHolder | undefined {
  const digits = number.replaceAll('-', '');
  const holder = [...registered(), ...withNewAccounts()].find(({ card }) => card.replaceAll('-', '') === digits);
  const card = `identity card ${digits}`;
  const concerned = [`identity register ${device}`, ...(holder ? [triedOn(device, card)] : [])];
  if (!mayTry(...concerned)) throw new HttpError(429);
  if (holder && holder.born === born && gender === (holder.isMale ? '1' : '2')) {
    rememberOn(device, [card]);
    return holder;
  }
  countWrong(...concerned);
  return undefined;
}

/** A person's name in both languages, as official papers have it. */
export function officialName({ about: { EmiratesID, FullName = '' } }: Person): Pair {
  const holder = [...registered(), ...withNewAccounts()].find(({ card }) => card === EmiratesID);
  const given = FullName.replaceAll(',', ' ');
  return holder ? [`${holder.firstName[0]} ${holder.lastName[0]}`, `${holder.firstName[1]} ${holder.lastName[1]}`] : [given, given];
}

/** Their other details stand with their accounts. */
// oxfmt-ignore
const names: Record<string, [firstName: Pair, lastName: Pair]> = {
  'maryam.alhashimi': [['Maryam Khalid', 'مريم خالد'], ['Al Hashimi', 'الهاشمي']],
  'yousef.karam': [['Yousef Nabil', 'يوسف نبيل'], ['Karam', 'كرم']],
  'sultan.almarri': [['Sultan Rashid', 'سلطان راشد'], ['Al Marri', 'المري']],
  'noura.albahri': [['Noura Salem', 'نورة سالم'], ['Al Bahri', 'البحري']],
  'hamad.alnakhli': [['Hamad Saif', 'حمد سيف'], ['Al Nakhli', 'النخلي']],
  'priya.nair': [['Priya Raman', 'بريا رامان'], ['Nair', 'ناير']],
  'bassam.haddad': [['Bassam Elias', 'بسام إلياس'], ['Haddad', 'حداد']],
  'dana.farouk': [['Dana Hisham', 'دانا هشام'], ['Farouk', 'فاروق']],
  'tariq.mansoor': [['Tariq Anwar', 'طارق أنور'], ['Mansoor', 'منصور']],
  'lina.noor': [['Lina', 'لينا'], ['Noor', 'نور']],
};

function registered(): CardHolder[] {
  const tenYearsAgo = clock.now().getFullYear() - 10;
  // oxfmt-ignore
  const withoutAccount: CardHolder[] = [
    { card: '784-1990-1234567-1', firstName: ['Sara Ahmed', 'سارة أحمد'], lastName: ['Ali', 'علي'], born: '1990-04-25', isMale: false, mobile: '971510004567', isCitizen: true },
    { card: '784-1988-1234567-2', firstName: ['Omar', 'عمر'], lastName: ['Ali', 'علي'], born: '1988-12-02', isMale: true, mobile: '971510004568', isCitizen: true },
    { card: `784-${tenYearsAgo}-1234567-9`, firstName: ['Adam Omar', 'آدم عمر'], lastName: ['Ali', 'علي'], born: `${tenYearsAgo}-01-01`, isMale: true, mobile: '971510004568', isCitizen: true },
  ];
  const withAccount = residents.flatMap(({ name, card, born, isMale = false, mobile, from }) => {
    const [firstName, lastName] = names[name] ?? [];
    if (!firstName || !lastName) return []; // visitors have a passport
    return [{ card, firstName, lastName, born: reverseDate(born), isMale, mobile: `97151000${mobile}`, isCitizen: !from }];
  });
  return [...withoutAccount, ...withAccount];
}

/** Whoever tries the app may register with any card. It never stands in for one that the register has. */
const withNewAccounts = () =>
  [...everyone()].flatMap(({ account }): CardHolder[] => {
    const { identity, personal } = account ?? {};
    if (identity?.IdType !== '1' || !personal) return [];
    const { IdNumber: card = '' } = identity;
    const { FirstName = '', FatherName, LastName = '', DateOfBirth = '', Gender, MobileNo: mobile = '', NationalityID } = personal;
    const first = [FirstName, FatherName].filter(Boolean).join(' ');
    return [
      {
        card,
        firstName: [first, first],
        lastName: [LastName, LastName],
        born: reverseDate(DateOfBirth),
        isMale: Gender === '0',
        mobile,
        isCitizen: NationalityID === codeOf('AE'),
      },
    ];
  });
