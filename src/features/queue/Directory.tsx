/*
 * Shows the tickets a person holds and, body by body, the services for which one can be taken. The
 * search text and the chosen body live on the one PZOptions object, which the fields write and the
 * sections read. Each section loads its own services, so one body can show its list while another
 * still waits. Tapping a service leads on to its centres, tapping a ticket opens it.
 */
import { formatDate } from '../../common/days';
import { Failed, part, RadioRow, screen, TextBox, useOnReturn, useSource } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import { open } from '../../runtime';
import { detailsOf } from '../catalogue/details';
import { ServiceDetails } from '../catalogue/ServiceDetails';
import { bodies, bodyCodes, type BodyCode } from './bodies';
import { Nav_to_Branch } from './centres';
import { Act_SearchForKeyword, Ds_Services, findTickets } from './directory';
import type { IssuedTicket, PZOptions } from './model';
import { TicketEntry } from './TicketEntry';

/** Everything for which people take a number, body by body. */
export default screen(function Directory(options: PZOptions) {
  // The details card is left out until its data has come, so the rest of the page doesn't wait for
  // it.
  const about = useSource(detailsOf, '7014');
  // A ticket may have been taken or deleted on a screen above this one, so the tickets are looked
  // up again on coming back.
  useOnReturn(() => findTickets(options));
  // An unset choice counts as "All", so that every section shows. Section reads the attribute
  // itself and compares it with "All" to decide whether it may hide.
  const { Services = 'All' } = options;
  return (
    <Page title={['Parvolo', 'خدمة Parvolo']}>
      {about && <ServiceDetails of={about} />}
      <Tickets of={options} />
      <Card title={['What do you need to do?', 'ما الخدمة التي تحتاجها؟']}>
        <TextBox
          labelHidden
          of={options}
          at="SearchKey"
          keyboard="search"
          max={100}
          label={['Find a service', 'ابحث عن خدمة']}
          placeholder={['For example: notary', 'مثلًا: الكاتب العدل']}
          onPause={() => Act_SearchForKeyword(options)}
        />
        <RadioRow chips labelHidden of={options} at="Services" label={['Public body', 'الجهة']} />
      </Card>
      {bodyCodes
        .filter(body => Services === 'All' || Services === body)
        .map(body => (
          <Section key={body} of={options} body={body} />
        ))}
    </Page>
  );
});

/** Those that the person holds already: who doesn't see them takes another one. */
const Tickets = screen(function Tickets(options: PZOptions) {
  const tickets = [...options.PZOptions_IssuedTicket];
  // An empty list alone doesn't prove that there are no tickets. Only when AreTicketsKnown is set
  // does the card vanish; otherwise it stays and offers another try.
  if (options.AreTicketsKnown && !tickets.length) return null;
  return (
    <Card title={['My tickets', 'تذاكري']}>
      {options.AreTicketsKnown ? (
        <Entries of={tickets} empty={null}>
          {ticket => <Ticket of={ticket} />}
        </Entries>
      ) : (
        <Failed onRetry={() => findTickets(options)} />
      )}
    </Card>
  );
});
const Ticket = screen(function Ticket(ticket: IssuedTicket) {
  const { TicketNumber, ServiceNameEn, serviceNameAr, branchName, BranchNameAr, Day, Time } = ticket;
  return (
    <TicketEntry
      number={TicketNumber}
      title={[`${ServiceNameEn}, ${branchName}`, `${serviceNameAr}، ${BranchNameAr}`]}
      when={`${formatDate(Day)} ${Time}`}
      run={() => open('ParvoloModule.MyTicket_View', ticket)}
    />
  );
});

/** Where a keyword finds nothing, the section is out of the way; the last one stays and says so, as does one that stands alone. */
const Section = part(({ of: options, body }: { of: PZOptions; body: BodyCode }) => {
  const { name, icon } = bodies[body];
  const services = useSource(Ds_Services, options, body);
  // While services are still loading the length is undefined, not 0, so a section doesn't vanish
  // before its answer is there. If only DC has a match under "All", then QZ, RTA and WQMT go, and
  // MOSA stays to say that nothing was found. MOSA is named here because it comes last in bodies;
  // a new last body has to take its place in this test.
  if (services?.length === 0 && options.Services === 'All' && body !== 'MOSA') return null;
  return (
    <Card icon={icon} title={name}>
      <Entries of={services} empty={['Nothing found', 'لا توجد نتائج']}>
        {service => (
          <Entry title={[service.Name ?? '', service.ArabicName ?? '']} run={() => Nav_to_Branch(service, body, options.PZOptions_Root!)} />
        )}
      </Entries>
    </Card>
  );
});
