/*
 * Shows the stops of the tour chosen on top, numbered in the order in which they are loaded. The
 * choice lives in the context, and the page keys Stops by it, so another tour mounts the list anew
 * and fetches its own stops.
 */
import { part, RadioRow, screen, Text, useNew, useSource } from '../../../kit';
import { Card, Loading, Page, PlaceCard } from '../../../layouts';
import { ImageFromURL } from '../../../widgets/ImageFromURL';
import { bind } from '../../../widgets/widget';
import { say } from '../../../runtime';
import type { TourData_2, TourOptions } from './model';
import { ACT_NavigateToTourPage, DS_GetTourData } from './tours';

/** A walk through the park, from stop to stop. */
export default screen(function Tour(options: TourOptions) {
  // Called for its effect alone: it fills in a tour before the row and the list below read
  // TourName. A choice that the context already has is kept.
  useNew(() => void (options.TourName ??= 'General_Tour'));
  return (
    <Page title={['Take Tour', 'ذهاب في جولة']}>
      <RadioRow chips labelHidden of={options} at="TourName" label={['Tour', 'جولة']} />
      <Stops key={options.TourName} of={options} />
    </Page>
  );
});

const Stops = screen(function Stops(options: TourOptions) {
  const stops = useSource(DS_GetTourData, options);
  if (!stops)
    return (
      <Card>
        <Loading />
      </Card>
    );
  // Counting starts at 1, so the first of five reads "Stop 1 of 5". A tour without stops leaves
  // the page empty below the row.
  return stops.map((stop, i) => <Stop key={i} of={stop} no={i + 1} count={stops.length} />);
});

const Stop = part(({ of: stop, no, count }: { of: TourData_2; no: number; count: number }) => (
  <PlaceCard
    title={[stop.PlaceName ?? '', stop.PlaceName_AR ?? '']}
    line={[`Stop ${no} of ${count}`, `المحطة ${no} من ${count}`]}
    navigate={() => ACT_NavigateToTourPage(stop)}
  >
    <ImageFromURL
      imagePath={bind(stop, 'PlacePriviewURL')}
      imageSizeType="percentage"
      imageWidth={100}
      imageHeight={100}
      imageBorderSize={14}
      imageAccessible={say([stop.PlaceName, stop.PlaceName_AR])}
      serviceEmptyRecord="No record found"
    />
    <Text look="body" text={[stop.PlaceDescription_EN ?? '', stop.PlaceDescription_AR ?? '']} />
  </PlaceCard>
));
