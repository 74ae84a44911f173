/*
 * Lists the events whose day is today or later: the featured ones under a heading of their own,
 * then all of them, so a featured event appears twice. ACT_GetEvents writes its counts into the
 * context made here but returns the whole list, and the filtering for display happens in the
 * screen. Each card then asks for the details of its own place and offers directions once they
 * have come.
 */
import './look';
import dayjs from 'dayjs';
import { Icon, IconButton, List, part, Row, screen, Text, useNew, useSource } from '../../../kit';
import { Card, EmptyState, Facts, Loading, Page } from '../../../layouts';
import { timeRange, weekdays } from '../../../common/days';
import type { Pair } from '../../../runtime';
import {
  ACT_GetEvents,
  ACT_GetPlaceDetailsByPlaceDid_JsonObject,
  ACT_NavigateToEventPlace,
  dayOf,
  DS_EventContext,
  isUpcoming,
} from './events';
import type { GetEvent_JsonObject } from './model';

/** What is on in the beach park: today's events first. */
export default screen(function Events() {
  const context = useNew(DS_EventContext);
  const events = useSource(ACT_GetEvents, context);
  // Stays undefined until the events are there, so the empty state below waits for a real answer
  // with nothing in it and doesn't flash up during loading.
  const upcoming = events?.filter(isUpcoming);
  const featured = upcoming?.filter(({ IsFeatured }) => IsFeatured) ?? [];
  return (
    <Page title={['Event Calendar', 'تقويم الفعاليات']}>
      {!events && (
        <Card>
          <Loading />
        </Card>
      )}
      {upcoming?.length === 0 && (
        <EmptyState
          picture="Nothing_found"
          title={['No events just now', 'لا توجد فعاليات حاليًا']}
          text={['Look in again next week.', 'يرجى زيارة الصفحة الأسبوع المقبل.']}
        />
      )}
      {featured.length > 0 && <Listed title={['Don’t miss', 'فعاليات مميزة']} events={featured} />}
      {!!upcoming?.length && <Listed title={['All events', 'جميع الفعاليات']} events={upcoming} />}
    </Page>
  );
});

const Listed = part(({ title, events }: { title: Pair; events: GetEvent_JsonObject[] }) => (
  <>
    <Text role="heading" look="headline" text={title} />
    <List of={events} look="cards">
      {event => <Event of={event} />}
    </List>
  </>
));

const Event = screen(function Event(event: GetEvent_JsonObject) {
  const { EventName, EventDescription, EventDate, EventStartTime, EventEndTime } = event;
  // Unreadable dates don't get past isUpcoming, so there is a day here: 25/12/2024 becomes
  // 2024-12-25, a Wednesday, and takes entry 3 of weekdays.
  const weekday = weekdays[dayjs(dayOf(event)).day()]!;
  // An empty first half means that there is no time to show, and the row falls back to the weekday
  // alone.
  const times = timeRange(EventStartTime ?? '', EventEndTime);
  const place = useSource(ACT_GetPlaceDetailsByPlaceDid_JsonObject, event);
  return (
    <Card
      title={EventName}
      more={place && <IconButton icon="navigation" label={['Navigate', 'الاتجاهات']} run={() => ACT_NavigateToEventPlace(place)} />}
    >
      <Row look="eventTime">
        <Icon name="calendar-days" size={20} color="#9a102a" />
        <Text look="strong textFills" text={times[0] ? [`${weekday[0]}, ${times[0]}`, `${weekday[1]}، ${times[1]}`] : weekday} />
      </Row>
      <Facts
        of={[
          [['Date:', 'تاريخ'], EventDate],
          [['Description:', 'الوصف'], EventDescription],
        ]}
      />
    </Card>
  );
});
