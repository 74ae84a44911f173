import { arabicPlurals } from '../../common/texts';
import { counted, stored, synchronised, type Pair } from '../../runtime';
import { QZservicesList } from './model';

/** Whoever reads the services below waits for them first. */
export const catalogue = () => synchronised(QZservicesList);

/** The service with this number, as the device knows it. */
export const serviceNumbered = (number: string, category?: string): QZservicesList | undefined =>
  stored(QZservicesList, ({ Unique_Number, category_id }) => Unique_Number === number && (!category || category_id === category))[0];

/** The services of some categories that are offered, one category after the other. */
export const servicesIn = (...categories: readonly string[]): QZservicesList[] =>
  categories.flatMap(category => stored(QZservicesList, ({ category_id, service_status }) => category_id === category && service_status));

/** How long a service takes, where it is known: in working days, a chalet booking in minutes. */
export function timeOf({ Unique_Number, sla = '' }: Partial<Pick<QZservicesList, 'Unique_Number' | 'sla'>>): Pair | undefined {
  if (sla === 'Immediate') return ['Immediate', 'فوري'];
  if (!/^\d+$/.test(sla)) return undefined;
  const time = Number(sla);
  const [one, many, arabic] =
    Unique_Number === '7015'
      ? (['minute', 'minutes', arabicPlurals.minute] as const)
      : (['working day', 'working days', arabicPlurals.workingDay] as const);
  return [`${time} ${time === 1 ? one : many}`, counted(time, arabic)];
}
