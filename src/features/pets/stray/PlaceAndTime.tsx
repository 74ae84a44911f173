/*
 * Shows the place that the step before has stored and lets the person correct the day and the
 * time. The place itself can't be edited here; it is drawn on a map and named by its address. The
 * Next button runs ACT_ReportStray_Location, which has the day checked by the server before the
 * last step opens.
 */
import { DateBox, part, screen, TimeBox, useSource } from '../../../kit';
import { Card, Entries, Entry, Halves, NextStep, Page, Steps } from '../../../layouts';
import { today } from '../../../common/days';
import { language, say, type Pair } from '../../../runtime';
import { CityMap } from '../../../widgets/map/CityMap';
import { coordinate, regionAround } from '../../../widgets/map/region';
import type { StrayDemo_Entity } from './model';
import { ACT_ReportStray_Location, addressFound, lastHalfHour } from './report';

const here: Pair = ['Where you are now', 'موقعك الحالي'];

/** The third step of a report: where we find the animal, and since when it is there. */
export default screen(function PlaceAndTime(report: StrayDemo_Entity) {
  // The report keeps the coordinates as text; where they give no position, the map is left out and
  // the address entry stays.
  const position = coordinate(report.Latitude, report.Longitude);
  // The time is limited only while the chosen day is today: at 14:07 the latest is 14:00, whereas
  // yesterday may have 23:30.
  return (
    <Page
      title={['Report Stray', 'الإبلاغ عن حيوان ضال']}
      next={<NextStep text={['Next', 'التالي']} run={() => ACT_ReportStray_Location(report)} />}
    >
      <Steps at={3} of={4} title={['Where and when?', 'أين ومتى؟']} />
      <Card title={['We look for it here', 'سنبحث عنه هنا']}>
        {position && (
          <CityMap
            region={regionAround(position, 0.006)}
            places={[{ ...position, key: 'here', title: say(here) }]}
            style={{ height: 160, borderRadius: 14, marginBottom: 8 }}
          />
        )}
        <Address key={language.code} of={report} />
      </Card>
      <Card title={['When did you find it?', 'متى وجدته؟']}>
        <Halves>
          <DateBox of={report} at="Date" max={today()} label={['Day', 'التاريخ']} />
          <TimeBox of={report} at="Time" max={report.Date === today() ? lastHalfHour() : undefined} label={['Time', 'الوقت']} />
        </Halves>
      </Card>
    </Page>
  );
});

/**
 * The page gives this part the language as its key, so a change of language mounts it anew.
 */
const Address = part(({ of: report }: { of: StrayDemo_Entity }) => {
  const address = useSource(addressFound, report);
  // Without an address the entry's title is the text for the current place; with one, that text
  // moves to the line below.
  return (
    <Entries>
      <Entry icon="map-pin" title={address ?? here} line={address && here} />
    </Entries>
  );
});
