import type { Pair } from '../../runtime';
import type { IconName } from '../../theme/icons';
import { ACT_ShowBookingPage } from './bookings';
import { showEvents } from './guide/events';
import { ACT_ShowMobilty, ACT_ShowPlaceByLocation } from './guide/find';
import { DS_CreateInformationContext } from './guide/information';
import { ACT_ShowTour } from './guide/tours';

/** What the beach park's own page offers. */
export const offers: { icon: IconName; text: Pair; line: Pair; run(): unknown }[] = [
  {
    icon: 'map-pin',
    text: ['Find a place', 'ابحث عن مكان'],
    line: ['Cafés, beaches, toilets, play', 'المقاهي والشواطئ ودورات المياه والألعاب'],
    run: ACT_ShowPlaceByLocation,
  },
  {
    icon: 'calendar-days',
    text: ['Events', 'الفعاليات'],
    line: ['What is on today and later', 'فعاليات اليوم والأيام المقبلة'],
    run: showEvents,
  },
  { icon: 'route', text: ['Tours', 'الجولات'], line: ['Walks through the park', 'جولات مشيًا في الحديقة'], run: ACT_ShowTour },
  {
    icon: 'info',
    text: ['Information', 'معلومات'],
    line: ['Opening hours, entry, lost and found', 'ساعات العمل والدخول والمفقودات'],
    run: DS_CreateInformationContext,
  },
  {
    icon: 'bus',
    text: ['Getting about', 'التنقل'],
    line: ['Buses, taxis, bicycles, wheelchairs', 'الحافلات وسيارات الأجرة والدراجات والكراسي المتحركة'],
    run: ACT_ShowMobilty,
  },
  {
    icon: 'tent',
    text: ['Book', 'الحجز'],
    line: ['Chalets, grills, subscriptions', 'الشاليهات والشواء والاشتراكات'],
    run: ACT_ShowBookingPage,
  },
];
