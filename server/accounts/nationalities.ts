import { MF_GetNationalities, Nationality } from '../../src/features/accounts/details/model';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { answers } from '../serve';

const countries = (
  'AF AL DZ AD AO AG AR AM AU AT AZ BS BH BD BB BY BE BZ BJ BT BO BA BW BR BN BG BF BI KH CM CA CV CF TD CL CN CO KM CG CD CR CI HR CU CY CZ ' +
  'DK DJ DM DO EC EG SV GQ ER EE SZ ET FJ FI FR GA GM GE DE GH GR GD GT GN GW GY HT HN HU IS IN ID IR IQ IE IL IT JM JP JO KZ KE KI KP KR KW ' +
  'KG LA LV LB LS LR LY LI LT LU MG MW MY MV ML MT MH MR MU MX FM MD MC MN ME MA MZ MM NA NR NP NL NZ NI NE NG MK NO OM PK PW PS PA PG PY PE ' +
  'PH PL PT QA RO RU RW KN LC VC WS SM ST SA SN RS SC SL SG SK SI SB SO ZA SS ES LK SD SR SE CH SY TJ TZ TH TL TG TO TT TN TR TM TV UG UA AE ' +
  'GB US UY UZ VU VA VE VN YE ZM ZW'
).split(' ');
const english = new Intl.DisplayNames('en', { type: 'region' });
const arabic = new Intl.DisplayNames('ar', { type: 'region' });

/** The city numbers the countries along their English names, its own 225. */
const byName = countries.sort((a, b) => english.of(a)!.localeCompare(english.of(b)!));
const first = 225 - byName.indexOf('AE');
export const codeOf = (country: string) => String(first + byName.indexOf(country));

/** In the order of their numbers. */
export const allCountries = byName.map(country => ({
  number: Number(codeOf(country)),
  name: [english.of(country)!, arabic.of(country)!] as const,
}));

export const actions = answers(
  { MF_GetNationalities },
  {
    /** A nationality is the same one whenever it is asked for: what was chosen is found in the next list. */
    MF_GetNationalities: () =>
      byName.map(country => {
        const Code = codeOf(country);
        return createWithId(schemaOf(Nationality), `nationality-${Code}`, {
          Code,
          Name: english.of(country),
          NameArabic: arabic.of(country),
        }) as Nationality;
      }),
  },
);
