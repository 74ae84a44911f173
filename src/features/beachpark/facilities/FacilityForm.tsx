/*
 * Books a place in two steps on one page: first the day and the times, then the personal details.
 * ShowFirstSection on the booking decides which step shows, and with it the button at the bottom,
 * so going back and forth keeps the same booking and what was entered. The place comes from the
 * screen before, while its fare has to be fetched and may appear later than the rest.
 */
import { Button, DateBox, part, screen, useSource } from '../../../kit';
import { Card, NextStep, Page, Steps } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { Booker } from '../booking/Booker';
import { ACT_CallAddBookingFacility } from '../booking/booking';
import { DS_CreateBookChaletContext } from '../booking/form';
import type { PersonInfoBookChalet } from '../booking/model';
import { Times } from '../booking/StayTimes';
import { daysOffered, stayInWords } from '../booking/stay';
import { stayOf } from '../booking/times';
import { ACT_GetPlaceDetailsByPlaceDidByDetails } from '../places/details';
import type { PlaceDetails_JsonObject } from '../places/model';
import { ACT_GoBack, showPersonalDetails } from './booking';

/** The day and the times for a place, then who books it. */
export default screen(function FacilityForm(place: PlaceDetails_JsonObject) {
  // Both sources are asked for before the early return below, so that each render calls them in
  // the same order.
  const booking = useSource(DS_CreateBookChaletContext);
  const details = useSource(ACT_GetPlaceDetailsByPlaceDidByDetails, place);
  // Undefined until the details have come, or if they have no price. A price of 0 gives '0.00' and
  // is shown.
  const fare = details?.Price?.toFixed(2);
  const name: Pair = [place.PlaceDetailedName ?? '', place.PlaceDetailedNameAr ?? ''];
  // Keeps the title in place while the booking is being made; everything below reads from it.
  if (!booking) return <Page title={title}>{null}</Page>;
  const isFirst = booking.ShowFirstSection;
  // Label and price come and go together, so that no label stands without an amount.
  const cost = fare === undefined ? {} : { label: ['Booking Fare:', 'رسوم الحجز :'] as const, price: fare };
  // The first step only moves on; the second sums up the stay and books it with both the place and
  // the booking.
  const next = isFirst ? (
    <NextStep {...cost} text={['Next', 'التالي']} run={() => showPersonalDetails(booking)} />
  ) : (
    <NextStep
      {...cost}
      about={stayInWords(name, stayOf(booking))}
      text={['Book', 'احجز']}
      run={() => ACT_CallAddBookingFacility(place, booking)}
    />
  );
  return (
    <Page title={title} next={next}>
      <Steps at={isFirst ? 1 : 2} of={2} title={name} back={isFirst ? undefined : () => ACT_GoBack(booking)} />
      {isFirst ? (
        <When of={booking} />
      ) : (
        <>
          <Booker of={booking} />
          <Button look="btnText" text={['Previous', 'السابق']} run={() => ACT_GoBack(booking)} />
        </>
      )}
    </Page>
  );
});
/**
 * Declared after the screen that uses it, which works because it is read only when the screen
 * renders.
 */
const title: Pair = ['Book Facility', 'حجز المرافق'];

const When = part(({ of: booking }: { of: PersonInfoBookChalet }) => {
  // Limits the date box to the days that can be booked.
  const [min, max] = daysOffered();
  return (
    <>
      <Card title={['Day', 'يوم الزيارة']}>
        <DateBox labelHidden of={booking} at="Date" min={min} max={max} label={['Day of your visit', 'يوم الزيارة']} />
      </Card>
      <Times of={booking} />
    </>
  );
});
