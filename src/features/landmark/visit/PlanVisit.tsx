/*
 * Puts the visit page together from three sources: the English edition, the Arabic one, and the
 * hours and free entry that the device stores. Both editions are brought into the same Visit
 * shape, so Sections draws either. Each source loads by itself, and a card whose source is still
 * out shows Loading, while a card whose data turns out to be absent is left out.
 */
import { GroupBox, part, screen, Text, useSource } from '../../../kit';
import { BulletList, Card, Entries, Entry, Loading, NextStep, Page, PageHero, Status } from '../../../layouts';
import { clock, open, say } from '../../../runtime';
import {
  ACT_PlanVisit_CallMicroflow,
  ACT_PlanVisit_Microflow,
  hoursAndFreeEntry,
  inArabic,
  inEnglish,
  isOpen,
  locationOf,
  type Visit,
} from './content';
import type { PlanVisit as PlanVisitHours } from './model';
import { WayThere } from './WayThere';
import { Weather } from './Weather';

/** What a visit to the landmark needs, from the price of a ticket to the way there. */
export default screen(function PlanVisit() {
  // Asked for in Arabic too, because the map and the ways exist in this edition alone.
  const english = useSource(ACT_PlanVisit_Microflow);
  // Undefined both while loading and when the answer has no location. The condition below tells
  // them apart: WayThere shows Loading in the first case and is left out in the second.
  const location = english && locationOf(english);
  return (
    <Page
      title={['Plan Your Visit', 'خطط لزيارتك']}
      next={
        <NextStep
          text={['Book tickets', 'احجز التذاكر']}
          run={() => open(say(['Varno_Frame.BookTicket_Eng', 'Varno_Frame.BookTicket_Ar']))}
        />
      }
    >
      {say([<Sections key="en" of={english && inEnglish(english)} />, <InArabic key="ar" />])}
      {(!english || location) && <WayThere to={location} />}
    </Page>
  );
});

/**
 * A part of its own, so that the Arabic request is made only when this is drawn; in English the
 * element is created but never rendered.
 */
const InArabic = part(() => {
  const arabic = useSource(ACT_PlanVisit_CallMicroflow);
  return <Sections of={arabic && inArabic(arabic)} />;
});

/**
 * Without a visit only the ticket card stands in for it, with Loading; banner, terms and weather
 * wait until there is one.
 */
const Sections = part(({ of: visit }: { of?: Visit }) => {
  const times = useSource(hoursAndFreeEntry);
  // No times means still loading; times without hours means that no opening hours are stored, and
  // their card is dropped.
  const { hours, free = [] } = times ?? {};
  return (
    <>
      {visit?.banner && <PageHero picture={{ address: visit.banner.Image }} title={visit.banner.Title} />}
      <Card title={['Ticket prices', 'أسعار التذاكر']}>
        {visit ? (
          <Entries>
            {visit.tickets.map(({ Title = '', Age, Price }, i) => (
              <Entry key={i} icon="ticket" title={Title} line={Age} end={<Text look="strong" text={Price} />} />
            ))}
          </Entries>
        ) : (
          <Loading />
        )}
      </Card>
      {(!times || hours) && <Card title={['Opening hours', 'ساعات العمل']}>{hours ? <Hours of={hours} /> : <Loading />}</Card>}
      {free.length > 0 && (
        <Card title={['Free entry', 'الدخول المجاني']}>
          <BulletList mark="dot" of={free.map(({ Text, TextAr }) => say([Text, TextAr]) ?? '')} />
        </Card>
      )}
      {visit?.terms && (
        <GroupBox look="cardFold" title={['Terms and conditions', 'الشروط والأحكام']}>
          <BulletList mark="dot" of={visit.terms.Terms?.split('\n') ?? []} />
        </GroupBox>
      )}
      {visit && <Weather of={visit} />}
    </>
  );
});

/**
 * Opening counts as open and closing as closed: with 09:00 to 21:00, 17:00 at Greenwich is 21:00
 * in the city and reads "Closed now".
 */
const Hours = part(({ of: hours }: { of: PlanVisitHours }) => (
  <Entries>
    <Entry
      icon="clock"
      title={say([hours.Days, hours.DaysAr]) ?? ''}
      line={[`from ${hours.Opens} to ${hours.Closes}`, `من ${hours.Opens} إلى ${hours.Closes}`]}
      end={
        isOpen(hours, clock.now()) ? (
          <Status is="Done" text={['Open now', 'مفتوح الآن']} />
        ) : (
          <Status is="Ended" text={['Closed now', 'مغلق الآن']} />
        )
      }
    />
  </Entries>
));
