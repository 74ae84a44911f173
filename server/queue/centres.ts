import { formatTime } from '../../src/common/days';
import type { BodyCode } from '../../src/features/queue/bodies';
import { clock } from '../../src/runtime/clock';
import type { Pair } from '../../src/runtime/language';
import { geoAddressNumbered } from '../maps/geoAddresses';

// Where people take a number, and for what.

/** With which the numbers of each public body begin. */
export const letters: Record<BodyCode, string> = { QZ: 'M', DC: 'C', RTA: 'T', WQMT: 'R', MOSA: 'D' };

type Counter = [number: number, en: string, ar: string, geoAddress: string, waiting: number, closes?: string];
// oxfmt-ignore
const counters: Counter[] = [
  [1101, 'Al Baladiya Service Centre', 'مركز خدمة البلدية', '4014142342', 5],
  [1102, 'Al Khor Service Centre', 'مركز خدمة الخور', '4202641938', 12],
  [1103, 'Al Noor Service Centre', 'مركز خدمة النور', '3386245370', 0, '20:00'],
  [1104, 'Al Qamar Service Centre', 'مركز خدمة القمر', '4775346055', 3],
  [1105, 'Al Bustan Service Centre', 'مركز خدمة البستان', '2960041967', 8],
  [1106, 'Al Misk Service Centre', 'مركز خدمة المسك', '3930551904', 2],
  [1107, 'Al Zaytoun Service Centre', 'مركز خدمة الزيتون', '5137250821', 1],
  [1108, 'Varno Courts', 'محاكم فارنو', '3669043857', 17],
  [1109, 'Transport House', 'مبنى المواصلات', '4114244868', 21],
  [1110, 'Residency House', 'مبنى هيئة الإقامة', '3743446120', 9],
  [1111, 'Community Development Office', 'مكتب تنمية المجتمع', '3148647090', 4],
];
/** Every day; one centre closes later. */
export const hours = { from: '07:30', until: '15:00' };
export const centres = counters.map(([number, en, ar, geoAddress, waiting, closes = hours.until]) => ({
  number: String(number),
  name: [en, ar] as Pair,
  geoAddress,
  position: geoAddressNumbered(geoAddress)!.position,
  closes,
  waiting,
  telephone: `+9714000${number}`,
}));
export type Centre = (typeof centres)[number];
export const centreNumbered = (number?: string) => centres.find(centre => centre.number === number);
export const lastToClose = centres.reduce((one, other) => (other.closes > one.closes ? other : one));

export function isOpen({ closes }: Centre) {
  const now = formatTime(clock.now());
  return now >= hours.from && now < closes;
}
/** How many people wait there now. */
export const waitingAt = (centre: Centre) => (isOpen(centre) ? centre.waiting : 0);

export interface QueueService {
  number: string;
  body: BodyCode;
  name: Pair;
  /** Where it is offered. */
  at: Centre[];
}
type Offer = [number: number, body: BodyCode, en: string, ar: string, at: number[]];
// oxfmt-ignore
const offers: Offer[] = [
  [2101, 'QZ', 'Building permits', 'تراخيص البناء', [1101, 1102]],
  [2102, 'QZ', 'Land registration', 'تسجيل الأراضي', [1101, 1106]],
  [2103, 'QZ', 'Housing', 'الإسكان', [1106]],
  [2104, 'QZ', 'General services', 'خدمات عامة', [1101, 1102, 1103, 1104, 1105, 1106, 1107]],
  [2105, 'QZ', 'General services', 'خدمات عامة', [1101, 1102, 1103, 1104, 1105, 1106, 1107]],
  [2106, 'QZ', 'Beekeeping', 'تربية النحل', []],
  [2201, 'DC', 'Notary', 'الكاتب العدل', [1108, 1102]],
  [2202, 'DC', 'Family matters', 'شؤون الأسرة', [1108]],
  [2301, 'RTA', 'Vehicle licences', 'ترخيص المركبات', [1109, 1105]],
  [2302, 'RTA', 'Driving licences', 'رخص القيادة', [1109]],
  [2401, 'WQMT', 'Residence permits', 'تصاريح الإقامة', [1110, 1103]],
  [2402, 'WQMT', 'Family visits', 'زيارة الأقارب', [1110]],
  [2501, 'MOSA', 'Social support', 'الدعم الاجتماعي', [1111, 1104]],
  [2502, 'MOSA', 'Cards for people of determination', 'بطاقات أصحاب الهمم', [1111]],
];
export const queueServices = offers.map(([number, body, en, ar, at]): QueueService => ({
  number: String(number),
  body,
  name: [en, ar],
  at: at.map(centre => centreNumbered(String(centre))!),
}));
export const queueServiceNumbered = (number?: string | null) => queueServices.find(service => service.number === number);
