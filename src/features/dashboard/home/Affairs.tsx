import { FavouriteList, ShareAll } from '../../catalogue/FavouriteList';
import { Container, Icon, Image, List, part, Row, screen, Tap, Text, useSource } from '../../../kit';
import { Call_Parrvolo } from '../../queue/queue';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import type { Dashboard, ParvoloAppointments } from '../model';
import { Counter, counters } from '../requests/Counter';
import { NF_ShowPaymentPending } from '../requests/states';
import { Nothing, Section } from '../Section';
import { GET_ParvoloAppointments } from './lists';

/** What needs doing first, then what is going on, then what the person uses often. */
export const Affairs = screen(function Affairs(dashboard: Dashboard) {
  return (
    <>
      <Payments of={dashboard} />
      <Section title={['My requests', 'طلباتي']}>
        <Row look="counters">
          {counters.map(kind => (
            <Counter key={kind.at} of={dashboard} kind={kind} look="counter" openLook="counterOpen">
              <Text look={dashboard[kind.at] > 0 ? 'counterFigure counterFigureOpen' : 'counterFigure'} text={String(dashboard[kind.at])} />
              <Text look="counterText" text={kind.text} />
            </Counter>
          ))}
        </Row>
      </Section>
      <Tickets of={dashboard} />
      <Favourites of={dashboard} />
    </>
  );
});

const Payments = screen(function Payments(dashboard: Dashboard) {
  if (!dashboard.isNewBookings) {
    return (
      <Row look="calmLine">
        <Icon name="circle-check" size={20} color="#2f7671" />
        <Text look="calmLine" text={['No booking waits for payment.', 'لا يوجد حجز بانتظار الدفع.']} />
      </Row>
    );
  }
  return (
    <Tap look="urgent" run={() => NF_ShowPaymentPending(dashboard)}>
      <Row look="urgentLine">
        <Container look="urgentIcon">
          <Icon name="wallet" color={look('urgentIcon').icon?.color as string} />
        </Container>
        <Container look="flexItem">
          <Text look="urgentTitle" text={['Bookings await payment', 'حجوزات بانتظار الدفع']} />
          <Text text={['Pay soon to keep them.', 'بادر بالدفع كي لا تفقدها.']} />
        </Container>
        <Icon name="chevron-right" size={20} directional />
      </Row>
    </Tap>
  );
});

const Tickets = screen(function Tickets(dashboard: Dashboard) {
  const tickets = useSource(GET_ParvoloAppointments, dashboard);
  return (
    <Section title={['My queue tickets', 'تذاكر الانتظار']} more={<NewTicket />}>
      <List of={tickets} empty={<Text look="sectionNote" text={['You have no ticket. Take one before you leave home.', 'ليس لديك تذكرة. احجز واحدة قبل أن تغادر المنزل.']} />}>
        {ticket => <Ticket of={ticket} />}
      </List>
    </Section>
  );
});
const NewTicket = part(() => (
  <Tap look="sectionControl" run={Call_Parrvolo}>
    <Row look="sectionControlLine">
      <Icon name="plus" size={18} color={look('sectionControl').icon?.color as string} />
      <Text look="sectionControl" text={['New ticket', 'تذكرة جديدة']} />
    </Row>
  </Tap>
));
const Ticket = screen(function Ticket({ ParvoloID = '', BrandName, BrandNameAR, AppointmentDate }: ParvoloAppointments) {
  return (
    <Row look="DashboardList">
      <Image name="Ticket_icon" look={say(['dashboardListIcon', 'dashboardListIconAr'])} />
      <Container look="flexItem">
        <Text text={[`Ticket Number : ${ParvoloID}`, `رقم الحجز : ${ParvoloID}`]} />
        <Text look="textBold" text={say([BrandName, BrandNameAR])} />
        <Text text={AppointmentDate} />
      </Container>
    </Row>
  );
});

const Favourites = part(({ of }: { of: Dashboard }) => (
  <Section title={['Favorite Services', 'الخدمات المفضلة']}>
    <FavouriteList
      of={of}
      empty={<Nothing picture="No_favourites" text={['Services that you keep as favourites wait for you here.', 'الخدمات التي تحفظها في المفضلة تنتظرك هنا.']} />}
    />
    <ShareAll />
  </Section>
));
