/*
 * Shows one issued ticket in large: its number, service, centre, day, time and the people waiting,
 * with directions to the centre and a way to delete it.
 */
import { dayInWords } from '../../common/days';
import { screen } from '../../kit';
import { Page } from '../../layouts';
import { Ticket } from '../../layouts/Ticket';
import { wayTo } from './centres';
import type { IssuedTicket } from './model';
import { ACT_DeleteTicket } from './tickets';

/** A number in the queue, to be read from across the counter, and the way there. */
export default screen(function MyTicket(ticket: IssuedTicket) {
  // Texts that go into pairs or into dayInWords fall back to empty ones; Time may stay undefined.
  // The ticket carries its own latitude and longitude, so wayTo takes it just like a centre, and
  // gives no directions without them.
  const { TicketNumber = '', ServiceNameEn = '', serviceNameAr = '', branchName = '', BranchNameAr = '', Day = '', Time } = ticket;
  return (
    <Page title={['My Ticket', 'تذكرتي']}>
      <Ticket
        number={TicketNumber}
        title={[ServiceNameEn, serviceNameAr]}
        of={[
          [
            ['Service centre', 'مركز الخدمة'],
            [branchName, BranchNameAr],
          ],
          [['Day', 'التاريخ'], dayInWords(Day)],
          [['Time', 'الوقت'], Time],
          [['People waiting', 'عدد المنتظرين'], String(ticket.Customerswaiting)],
        ]}
        directions={wayTo(ticket)}
        remove={here => ACT_DeleteTicket(ticket, here)}
      />
    </Page>
  );
});
