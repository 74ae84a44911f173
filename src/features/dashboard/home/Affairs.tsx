/*
 * Builds the part of the dashboard that is about the person's own affairs, from one dashboard
 * object that somebody else has loaded. The object is handed down to the payments, the request
 * counters, the tickets and the favourites, and each block reads its flags and counts or takes its
 * own list from it. Guests and signed-in people share these blocks; only the payments look at the
 * role in the session.
 */
import { Button, Row, screen, Text, useSource } from '../../../kit';
import { Card, Entries, Entry, Status } from '../../../layouts';
import { session } from '../../../runtime';
import { FavouriteList, howToKeep, ShareAll } from '../../catalogue/FavouriteList';
import { GetUserBased_VoucherDetails } from '../../payments/mine/vouchers';
import { Call_Parrvolo, showTicket } from '../../queue/queue';
import { TicketEntry } from '../../queue/TicketEntry';
import type { Dashboard, ParvoloAppointments } from '../model';
import { Counter, counters } from '../requests/Counter';
import { NF_ShowPaymentPending } from '../requests/choosing';
import { GET_ParvoloAppointments } from './lists';

/** What needs doing first, then what is going on, then what the person uses often. */
export const Affairs = screen(function Affairs(dashboard: Dashboard) {
  // The note under the requests stands only while isNewBookings isn't set, so it never contradicts
  // the entry about waiting bookings in Payments. A count of 3 wears figure alone; a count of 0
  // adds counterRests, which turns it to the quiet colour.
  return (
    <>
      <Payments of={dashboard} />
      <Card
        title={['My requests', 'طلباتي']}
        note={dashboard.isNewBookings ? undefined : ['No booking waits for payment.', 'لا يوجد حجز بانتظار الدفع.']}
      >
        <Row look="counters">
          {counters.map(kind => (
            <Counter key={kind.at} of={dashboard} kind={kind} look="counter" openLook="counterOpen">
              <Row look="counterLine">
                <Text look={dashboard[kind.at] > 0 ? 'figure' : 'figure counterRests'} text={String(dashboard[kind.at])} />
                <Text look="body counterText" text={kind.text} />
              </Row>
            </Counter>
          ))}
        </Row>
      </Card>
      <Tickets of={dashboard} />
      <Card title={['Favorite Services', 'الخدمات المفضلة']}>
        <FavouriteList of={dashboard} empty={howToKeep} />
        <ShareAll />
      </Card>
    </>
  );
});

const Payments = screen(function Payments(dashboard: Dashboard) {
  const isSignedIn = !session.roles.includes('Anonymous');
  // Null keeps an empty card from showing. A guest with new bookings gets the booking entry alone,
  // a signed-in person without any gets the vouchers alone.
  if (!isSignedIn && !dashboard.isNewBookings) return null;
  return (
    <Card>
      <Entries>
        {dashboard.isNewBookings && (
          <Entry
            icon="wallet"
            title={['Bookings await payment', 'حجوزات بانتظار الدفع']}
            status={<Status is="Waits" text={['Pay soon to keep them.', 'بادر بالدفع كي لا تفقدها.']} />}
            run={() => NF_ShowPaymentPending(dashboard)}
          />
        )}
        {isSignedIn && <Entry icon="receipt-text" title={['My vouchers', 'سندات الدفع']} run={GetUserBased_VoucherDetails} />}
      </Entries>
    </Card>
  );
});

const Tickets = screen(function Tickets(dashboard: Dashboard) {
  // The tickets are children of this dashboard, so the list belongs to the dashboard passed in and
  // not to the session.
  const tickets = useSource(GET_ParvoloAppointments, dashboard);
  return (
    <Card
      title={['My queue tickets', 'تذاكر الانتظار']}
      more={<Button look="cardControl" text={['New ticket', 'تذكرة جديدة']} run={Call_Parrvolo} />}
    >
      <Entries
        of={tickets}
        empty={['You have no ticket. Take one before you leave home.', 'ليس لديك تذكرة. احجز واحدة قبل أن تغادر المنزل.']}
      >
        {ticket => <Ticket of={ticket} />}
      </Entries>
    </Card>
  );
});
/**
 * Two numbers that can't stand for each other: the person sees ParvoloID, but a tap opens the
 * ticket by VisitId. The defaults fill in for an undefined brand name, so that the title is a full
 * pair.
 */
const Ticket = screen(function Ticket({ VisitId, ParvoloID, BrandName = '', BrandNameAR = '', AppointmentDate }: ParvoloAppointments) {
  return <TicketEntry number={ParvoloID} title={[BrandName, BrandNameAR]} when={AppointmentDate} run={() => showTicket(VisitId)} />;
});
