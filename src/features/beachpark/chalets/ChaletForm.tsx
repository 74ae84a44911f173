/*
 * Asks for the personal details, the last step before a chalet is booked. The chalet, the day and
 * the times were settled on earlier screens and are read from the booking; the bar at the bottom
 * repeats them with the fare and sends the booking off.
 */
import { Button, screen } from '../../../kit';
import { NextStep, Page } from '../../../layouts';
import { Booker } from '../booking/Booker';
import { ACT_CallAddBooking_New } from '../booking/booking';
import type { PersonInfoBookChalet } from '../booking/model';
import { stayInWords } from '../booking/stay';
import { stayOf } from '../booking/times';
import { ACT_GoBack_2 } from './available';

/** Who books the chalet; what they are about to book stays in sight. */
export default screen(function ChaletForm(booking: PersonInfoBookChalet) {
  // Put there by ACT_ShowPersonalInfoSection. Without it the names are empty and there is no
  // price; with it a price of 150 reads '150.00'.
  const chalet = booking.PersonInfoBookChalet_2_ChaletAvailability_JsonObject;
  return (
    <Page
      title={['Book Chalet', 'حجز الشاليه']}
      next={
        <NextStep
          about={stayInWords([chalet?.PlaceDetailedName ?? '', chalet?.PlaceDetailedNameAr ?? ''], stayOf(booking))}
          label={['Booking Fare:', 'رسوم الحجز :']}
          price={chalet?.Price?.toFixed(2)}
          text={['Book', 'احجز']}
          run={here => ACT_CallAddBooking_New(booking, here)}
        />
      }
    >
      <Booker of={booking} />
      <Button look="btnText" text={['Previous', 'السابق']} run={() => ACT_GoBack_2(booking)} />
    </Page>
  );
});
