/*
 * Serves the directory of pet shops and animal clinics as JSON. The places come from the map;
 * organization adds opening hours and contact details drawn by chance, with the digits of the
 * place's id as seed.
 */
import { chance } from '../maps/ground/chance';
import { places, type Place } from '../maps/places';
import { json, type Feature, type Page } from '../serve';

const hours = [
  ['08:00', '20:00'],
  ['09:00', '21:00'],
  ['10:00', '22:00'],
  ['08:30', '17:30'],
] as const;

function organization({ id, name, position, address }: Place) {
  const number = Number(id.replace(/\D/g, ''));
  // Relies on chance staying below 1: 0.6 times 4 entries is 2.4, which picks index 2, 10:00 to
  // 22:00.
  const [weekdayStartTime, weekdayEndTime] = hours[Math.floor(chance(number) * hours.length)]!;
  const digits = (seed: number) => String(6000 + Math.floor(chance(number, seed) * 1000)); // nobody can have these numbers
  // Expects street, house and district, parted by a hyphen with spaces; a shorter address would
  // put the word undefined into the result.
  const [street, house, district] = address[0].split(' - ');
  return {
    id: 400 + number,
    englishName: name[0],
    arabicName: name[1],
    weekdayStartTime,
    weekdayEndTime,
    phoneNumber: `+971 4 000 ${digits(1)}`,
    secondaryPhoneNumber: chance(number, 2) < 0.5 ? `+971 51 000 ${digits(3)}` : '',
    addressline1: `${house}, ${street}`,
    addressline2: district,
    xcoordinate: String(position.lat),
    ycoordinate: String(position.lng),
    email: `hello@${name[0].toLowerCase().replace(/[^a-z]+/g, '-')}.example`,
  };
}

const kinds: Record<string, Place['kind'][]> = { Pet_stores: ['petShop'], Veterinary_clinics: ['clinic'] };

/** The city's pet shops and animal clinics: all of them, or those of one type. */
const directory: Page = ({ query }) => {
  const type = query.get('type');
  // No type means both kinds, an unknown one an empty list. hasOwn keeps a type such as toString
  // from reaching an inherited member.
  const wanted = type ? (Object.hasOwn(kinds, type) ? kinds[type]! : []) : ['petShop', 'clinic'];
  return json({ organizations: places.filter(place => wanted.includes(place.kind)).map(organization) });
};

/**
 * Used for the page's path and for the setting, so the two change together.
 */
const base = 'pets/';
export const pages: Feature['pages'] = { [`/gateway/${base}petOrganization`]: directory };
export const settings = { 'CommonModule.PIMZO_SERVICE_PATH': base };
