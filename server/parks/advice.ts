import { lines, openFrom, priced, type Advice } from '../advice/telling';
import { parkName } from '../beachpark/places';

export const advice: Advice = {
  menus: {
    parks: [
      {
        name: ['Park hours', 'مواعيد الحدائق'],
        words: 'open close when hours garden مفتوحة تفتح تغلق متى ساعات حديقة',
        says: lines(
          openFrom(parkName, '07:00', '22:00'),
          openFrom(['Lumeric Park', 'حديقة لوميريك'], '08:00', '22:00'),
          openFrom(['Al Hadiqa Park', 'الحديقة الكبرى'], '08:00', '22:00'),
          openFrom(['Heron Lake Reserve', 'محمية بحيرة البلشون'], '07:00', '18:00'),
        ),
      },
      {
        name: ['Entry prices', 'أسعار الدخول'],
        words: 'ticket cost price park beach garden fee children how much تذكرة كم سعر رسوم أطفال',
        says: lines(
          priced(parkName, '5.00'),
          priced(['Al Hadiqa Park and Al Rawda Park', 'الحديقة الكبرى وحديقة الروضة'], '3.00'),
          ['Lumeric Park: free', 'حديقة لوميريك: مجانًا'],
          ['Children under 6 pay nothing at the beach park.', 'دخول حديقة الشاطئ مجاني للأطفال دون 6 سنوات.'],
        ),
      },
    ],
  },
};
