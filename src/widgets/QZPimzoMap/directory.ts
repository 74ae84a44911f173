import { jsonAt } from '../../runtime/server/outside';
import { degrees } from '../map/region';

/** A pet shop or an animal clinic, with its coordinates as the directory wrote them. */
export interface Organization {
  id: string;
  englishName: string;
  arabicName: string;
  weekdayStartTime: string;
  weekdayEndTime: string;
  phoneNumber: string;
  secondaryPhoneNumber: string;
  addressline1: string;
  addressline2: string;
  xcoordinate: string;
  ycoordinate: string;
  email: string;
}
const fields = [
  'id',
  'englishName',
  'arabicName',
  'weekdayStartTime',
  'weekdayEndTime',
  'phoneNumber',
  'secondaryPhoneNumber',
  'addressline1',
  'addressline2',
  'xcoordinate',
  'ycoordinate',
  'email',
] as const;

/** The directory sends some values as numbers at times. An entry without a position can't stand on a map. */
export async function organizationsAt(address: string): Promise<Organization[]> {
  const { organizations } = await jsonAt(address);
  if (!Array.isArray(organizations)) throw new Error('The answer holds no organizations');
  return organizations
    .map(entry => Object.fromEntries(fields.map(field => [field, String(entry[field] ?? '')])) as unknown as Organization)
    .filter(({ xcoordinate, ycoordinate }) => degrees(xcoordinate) !== undefined && degrees(ycoordinate) !== undefined);
}
