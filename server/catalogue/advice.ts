/*
 * Gathers what can be asked about the catalogue: menus for fees and waste, and topics made from
 * the list of services, all built once when the module loads.
 */
import { lines, priced, service, type Advice } from '../advice/telling';
import { aboutRequest } from '../requests/advice';
import { fees } from './fees';
import { services } from './services';

/**
 * Service numbers are text, so topics compare them by value: '220' becomes one, '7000' does not.
 */
export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Fees of our services', 'رسوم الخدمات'],
        words: 'cost price how much list سعر كم تكلفة قائمة',
        says: lines(...fees.map(([name, fee]) => priced(name, fee)), [
          'Reports and queue tickets are free.',
          'البلاغات وتذاكر الانتظار مجانية.',
        ]),
      },
    ],
    waste: [
      service('115', ['Bulky waste', 'النفايات الضخمة']),
      service('168', ['Full container', 'حاوية ممتلئة']),
      service('198', ['Hire a container', 'استئجار حاوية']),
    ],
  },
  topics: services.filter(({ number }) => Number(number) < 1000).map(aboutRequest),
};
