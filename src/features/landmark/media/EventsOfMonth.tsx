/*
 * Shows the events of the month chosen in the media object, under a banner if there is one. The
 * month is fetched first, and the banner's source and the list both build on it. Until it has
 * come, a loading sign stands in for the list, so that waiting isn't mistaken for a month without
 * events.
 */
import './look';
import { Container, List, part, screen, Text, useSource } from '../../../kit';
import { Card, Loading, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { bind } from '../../../widgets/widget';
import {
  ACT_DemoEvent_PageBanner,
  ACT_SelectEventDate_CallMF_2,
  ACT_SelectEventDate_CallMF_3,
  ACT_SelectEventDate_EventList,
  monthInWords,
  type Month,
} from './events';
import type { Media } from './model';
import { Photo } from './Photo';

/** What is on at the landmark in the chosen month. */
export default screen(function EventsOfMonth(media: Media) {
  // Here say chooses between two functions, not two texts: the English source stands first, the
  // Arabic second.
  const month = useSource(say([ACT_SelectEventDate_CallMF_3, ACT_SelectEventDate_CallMF_2]), media);
  const banner = useSource(ACT_DemoEvent_PageBanner, media, month);
  return (
    <Page title={['Events', 'فعاليات']}>
      <Card title={monthInWords(media)}>
        {banner && <Photo of={bind(banner, 'Phone')} width={300} height={200} />}
        {month ? <Events of={month} /> : <Loading />}
      </Card>
    </Page>
  );
});

/**
 * Only a count of exactly 0 brings up the message; a month that has no count goes on to the list.
 */
const Events = part(({ of: month }: { of: Month }) =>
  month.Row_count === 0 ? (
    <Container look="mediaEvents">
      <Text
        role="status"
        look="heading noEventTextMessage validationMessageColor"
        text={['No Event for this month', 'لا يوجد حدث لهذا الشهر']}
      />
    </Container>
  ) : (
    <List of={ACT_SelectEventDate_EventList(month)} page={10} look="mediaEvents">
      {event => (
        <Container look="mediaItem mediaRow">
          <Text role="heading" level={3} look="strong" text={event.Title} />
          <Text look="paraTextEvent" text={event.Date} />
          <Photo of={bind(event, 'Cover_phone')} width={150} height={100} />
        </Container>
      )}
    </List>
  ),
);
