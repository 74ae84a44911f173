/*
 * Fills the server with sample people as soon as it is imported. Each short entry is widened by
 * accountOf into a full account and given to addAccount, and the resulting id is kept under the
 * entry's name for idOf. The first three entries also become the sign-on hints, so they need
 * passwords and their place in the list matters.
 */
import { addAccount, type Account } from '../people';
import { codeOf } from './nationalities';

/**
 * Holds only what differs between people; accountOf derives the rest, such as the e-mail address,
 * the document type and the full telephone numbers.
 */
interface Resident {
  name: string;
  /** Those without one come through the digital identity. */
  password?: string;
  /**
   * The father's name may be undefined but keeps its place, since accountOf takes the three by
   * position.
   */
  names: [first: string, father: string | undefined, last: string];
  born: string;
  /**
   * Present for men only: accountOf turns it into Gender 0, and its absence into 1.
   */
  isMale?: true;
  /** An identity card, or the number of a passport. */
  card: string;
  /**
   * The day on which the document expires, written like born as day-month-year, the form that
   * isDate in the registration asks for.
   */
  until: string;
  /**
   * A two-letter country code that codeOf knows; left out, the nationality is that of AE.
   */
  from?: string;
  /** The last four digits of their mobile number, and of the telephone at home. */
  mobile: string;
  /**
   * Left out when there is no telephone at home; HomePhone is then undefined and not a bare
   * prefix.
   */
  home?: string;
  /**
   * Flat and floor are given for those who live in a building and left out for villas and houses.
   */
  flat?: string;
  floor?: string;
  /**
   * Read by position: the first becomes TolvarNo, then follow Street, Building and Area.
   */
  lives: [geoAddress: string, street: string, building: string, area: string];
  /**
   * Also decides how the city is written: in Arabic letters when it is set, otherwise as Varno.
   */
  languageCode?: 'ar_AE';
}

// oxfmt-ignore
export const residents: Resident[] = [
  { name: 'maryam.alhashimi', password: 'Maryam@88', names: ['Maryam', 'Khalid', 'Al Hashimi'], born: '14-03-1988', card: '784-1988-4517263-1', until: '19-08-2029', mobile: '7788', home: '7788', flat: '12', floor: '3', lives: ['2229640810', 'Acacia Street', 'Building 33', 'Al Marsa'] },
  { name: 'yousef.karam', password: 'Yousef$91', names: ['يوسف', 'نبيل', 'كرم'], born: '27-06-1991', isMale: true, card: '784-1991-7302846-5', until: '02-11-2028', mobile: '4416', flat: '7', floor: '1', lives: ['3788340884', 'طريق الكورنيش', 'مبنى 38', 'الميناء'], languageCode: 'ar_AE' },
  { name: 'grace.wanjiru', password: 'Grace@2026', names: ['Grace', undefined, 'Wanjiru'], born: '09-12-1979', card: 'BK1460237', until: '30-04-2031', from: 'KE', mobile: '0312', flat: '904', floor: '9', lives: ['3106040284', 'Palm Street', 'Building 21', 'Al Shiraa'] },
  { name: 'sultan.almarri', names: ['Sultan', 'Rashid', 'Al Marri'], born: '05-09-1974', isMale: true, card: '784-1974-2098617-3', until: '11-01-2030', mobile: '5521', home: '5521', lives: ['1459140946', 'Corniche Road', 'Villa 137', 'Al Yasmin 1'] },
  { name: 'noura.albahri', names: ['Noura', 'Salem', 'Al Bahri'], born: '22-05-1996', card: '784-1996-6312048-2', until: '07-06-2030', mobile: '4820', lives: ['4765541899', 'Pearl Street', 'Villa 125', 'Al Zohoor'] },
  { name: 'hamad.alnakhli', names: ['Hamad', 'Saif', 'Al Nakhli'], born: '17-01-1985', isMale: true, card: '784-1985-2741906-3', until: '23-09-2029', mobile: '2741', lives: ['4879045428', 'Library Street', 'Villa 224', 'Al Qamar'] },
  { name: 'priya.nair', password: 'Priya@1985', names: ['Priya', 'Raman', 'Nair'], born: '03-08-1985', card: '784-1985-6031827-7', until: '15-02-2029', from: 'IN', mobile: '8531', lives: ['5344842791', 'Silver Street', 'Villa 161', 'Al Ghadeer'] },
  { name: 'bassam.haddad', password: 'Bassam@77', names: ['Bassam', 'Elias', 'Haddad'], born: '11-11-1977', isMale: true, card: '784-1977-3915204-4', until: '28-10-2028', from: 'LB', mobile: '7715', lives: ['3777941985', 'Compass Street', 'House 116', 'Al Turath'] },
  { name: 'dana.farouk', password: 'Dana$1990', names: ['Dana', 'Hisham', 'Farouk'], born: '30-10-1990', card: '784-1990-8154760-2', until: '04-12-2029', from: 'JO', mobile: '9081', flat: '31', floor: '3', lives: ['3339944682', 'Dhow Street', 'Building 131', 'Al Majlis'] },
  { name: 'tariq.mansoor', password: 'Tariq@1983', names: ['Tariq', 'Anwar', 'Mansoor'], born: '08-02-1983', isMale: true, card: '784-1983-4627091-8', until: '19-03-2030', from: 'PK', mobile: '8346', flat: '18', floor: '2', lives: ['4405644872', 'Union Highway', 'Building 42', 'Al Jisr 1'] },
  { name: 'lina.noor', password: 'Lina@1995', names: ['Lina', undefined, 'Noor'], born: '19-06-1995', card: '784-1995-1234567-3', until: '30-11-2030', from: 'EG', mobile: '9512', flat: '44', floor: '4', lives: ['3952145601', 'Poets Street', 'Building 51', 'Al Shams 1'] },
];

/**
 * Comes out as 225, because codeOf counts from a start chosen to give AE that number. It must
 * stand above the loop below, which calls accountOf while the module loads.
 */
const own = codeOf('AE');
function accountOf({
  name,
  password,
  names,
  born,
  isMale,
  card,
  until,
  from,
  mobile,
  home,
  flat,
  floor,
  lives,
  languageCode,
}: Resident): Account {
  // A number beginning with 784- is an identity card and gives IdType 1; anything else, such as
  // BK1460237, is a passport and gives 0.
  const hasCard = card.startsWith('784-');
  const [FirstName, FatherName, LastName] = names;
  const [TolvarNo, Street, Building, Area] = lives;
  // Without a password the identity also gets isUAEPass, by which identityHolder finds the person;
  // with one, that spread adds nothing. The mobile digits 7788 become 971510007788, and the same
  // digits for the home become 97140007788.
  return {
    identity: {
      UserId: name,
      IdNumber: card,
      IdExpiryDate: until,
      IdType: hasCard ? '1' : '0',
      ...(!password && { isUAEPass: true, userID_UaePass: `identity-${name}` }),
    },
    personal: {
      FirstName,
      FatherName,
      LastName,
      Gender: isMale ? '0' : '1',
      DateOfBirth: born,
      HomePhone: home && `9714000${home}`,
      MobileNo: `97151000${mobile}`,
      EmailId: `${name}@example.com`,
      NationalityID: from ? codeOf(from) : own,
    },
    address: { Country: own, TolvarNo, UnitNo: flat, FloorNo: floor, Building, Street, Area, City: languageCode ? 'فارنو' : 'Varno' },
  };
}
/**
 * Filled once by the loop below; idOf relies on the name being one of the residents.
 */
const ids = new Map<string, string>();
// Runs on import, so a module that needs these people has only to import this one. Their number
// and address count as proved from the start, without any code.
for (const resident of residents) {
  const account = accountOf(resident);
  const { id, proved } = addAccount(account, resident.password, resident.languageCode);
  for (const theirs of [account.personal.MobileNo!, account.personal.EmailId!]) proved.add(theirs);
  ids.set(resident.name, id);
}
/** To whom a sample belongs. */
export const idOf = (name: string) => ids.get(name)!;

/** The sign-on page tells whoever tries the app how to get in. */
export const hints = residents.slice(0, 3).map(({ name, password }) => ({ name, password }));
