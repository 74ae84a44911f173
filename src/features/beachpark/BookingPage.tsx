/*
 * Shows one booking page with three modes: chalet, subscription and facility. The chosen mode
 * lives in BookChalet.Chalet and decides both the content and the button for the next step. The
 * forms are created here, above the modes, and handed down.
 */
import { part, RadioRow, screen, useNew, useSource } from '../../kit';
import { Page } from '../../layouts';
import { ServiceDetails } from '../catalogue/ServiceDetails';
import { DS_CreateBookChaletContext } from './booking/form';
import { ACT_GetServiceCardDetails, OCH_Category_Sorvel } from './bookings';
import { Calendar, ChooseChalet } from './chalets/ChaletCalendar';
import { Facilities } from './facilities/Facilities';
import type { BookChalet } from './model';
import { DS_CreateMemberRoot } from './subscription/family';
import { DS_CreatePersonalInfoContext } from './subscription/holder';
import { NextOfSubscription, Subscription } from './subscription/Subscription';

/** Everything that can be booked in the beach park. What people have typed stands around the modes, so that a change of mode loses nothing. */
export default screen(function BookingPage(BookChalet: BookChalet) {
  // Both sources can still be empty while they load, so whatever needs them is rendered behind a
  // check.
  const booking = useSource(DS_CreateBookChaletContext);
  const subscription = useSource(DS_CreatePersonalInfoContext);
  const family = useNew(DS_CreateMemberRoot);
  const mode = BookChalet.Chalet ?? 'Chalet';
  // Facility mode has no next step here, so next ends up false.
  const next =
    mode === 'Chalet'
      ? booking && <ChooseChalet of={booking} among={BookChalet} />
      : mode === 'Subscription' && subscription && <NextOfSubscription of={subscription} root={family} />;
  return (
    <Page
      title={['Leisure, Park and Tour', 'الترفيه والحدائق']}
      headline={['What would you like to book?', 'ماذا تود أن تحجز؟']}
      next={next}
    >
      <RadioRow
        chips
        labelHidden
        of={BookChalet}
        at="Chalet"
        start="Chalet"
        label={['What to book', 'نوع الحجز']}
        onChange={() => OCH_Category_Sorvel(BookChalet)}
      />
      {(mode !== 'Subscription' || subscription?.ShowPersonalSection) && <ServiceCard of={BookChalet} />}
      {mode === 'Chalet' && booking && <Calendar of={booking} among={BookChalet} />}
      {mode === 'Subscription' && subscription && <Subscription of={subscription} root={family} />}
      {mode === 'Facility' && <Facilities of={BookChalet} />}
    </Page>
  );
});

/**
 * The card is a part of its own because a hook can't stand behind a condition: its details are
 * asked for only where it is rendered. In subscription mode that is while ShowPersonalSection is
 * set.
 */
const ServiceCard = part(({ of }: { of: BookChalet }) => <ServiceDetails of={useNew(() => ACT_GetServiceCardDetails(of))} />);
