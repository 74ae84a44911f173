import { fees, lines, priced, service, type Advice } from '../advice/telling';
import { applicationFee } from '../permits/fee';
import { serviceNumbered, services } from './services';

const allFees = [
  ...Object.entries(fees).map(([number, fee]) => priced(serviceNumbered(number)!.name, fee)),
  priced(['Building application', 'طلب ترخيص بناء'], applicationFee),
];

export const advice: Advice = {
  menus: {
    money: [
      {
        name: ['Fees of our services', 'رسوم الخدمات'],
        words: 'cost price how much list سعر كم تكلفة قائمة',
        says: lines(...allFees, ['Reports, requests and queue tickets are free.', 'البلاغات والطلبات وتذاكر الانتظار مجانية.']),
      },
    ],
    waste: [
      service('115', ['Bulky waste', 'النفايات الضخمة']),
      service('168', ['Full container', 'حاوية ممتلئة']),
      service('198', ['Hire a container', 'استئجار حاوية']),
    ],
  },
  topics: services.filter(({ number }) => Number(number) < 1000).map(({ number }) => service(number)),
};
