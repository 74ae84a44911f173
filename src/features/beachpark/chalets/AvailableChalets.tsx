/*
 * Lists the chalets that can be had on the day of the booking, under a heading with that day,
 * their number and the times of the stay. The list is fetched for the booking when the screen
 * shows; until it comes, a loading card stands in its place. Choosing a chalet hands it to the
 * booking and goes on to the personal details.
 */
import { dayInWords, timeRange } from '../../../common/days';
import { Container, List, screen, Text, useScreen, useSource } from '../../../kit';
import { Card, EmptyState, Loading, Page } from '../../../layouts';
import { say } from '../../../runtime';
import type { PersonInfoBookChalet } from '../booking/model';
import { stayOf } from '../booking/times';
import { ACT_NavigateToChalet_ByDetails } from '../places/directions';
import { ParkPlace } from '../places/ParkPlace';
import { ACT_GetChaletByAvailableDate, ACT_ShowPersonalInfoSection } from './available';
import { chaletsFree } from './calendar';

/** The chalets that are free on the chosen day. */
export default screen(function AvailableChalets(booking: PersonInfoBookChalet) {
  // Undefined while loading, which differs from an empty list. The screen goes along because the
  // fetch closes it, after a message, when the answer is not a success.
  const chalets = useSource(ACT_GetChaletByAvailableDate, booking, useScreen());
  // ACT_ShowAvailableChalets calls keepTimes before it opens the list, so these times no longer
  // move with the clock.
  const { from, to } = stayOf(booking);
  // The day is taken for granted: ACT_ShowAvailableChalets doesn't go on without one that is in
  // the calendar.
  const [day, times] = [dayInWords(booking.Date!), timeRange(from, to)];
  // Counts 0 while the list is loading, so the text below uses it only once there are chalets.
  const free = chaletsFree(chalets?.length);
  return (
    <Page title={['Book Chalet', 'حجز الشاليه']}>
      <Container>
        <Text role="heading" look="headline" text={day} />
        <Text look="body" text={chalets ? [`${free[0]}, ${times[0]}`, `${free[1]}، ${times[1]}`] : times} />
      </Container>
      {!chalets ? (
        <Card>
          <Loading />
        </Card>
      ) : (
        <List
          of={chalets}
          look="cards"
          empty={
            <Card>
              <EmptyState
                picture="Nothing_found"
                title={['No chalet is free', 'لا توجد شاليهات متاحة']}
                text={['Go back and choose another day.', 'يرجى العودة واختيار يوم آخر.']}
              />
            </Card>
          }
        >
          {chalet => (
            <ParkPlace
              picture="Chalet"
              name={say([chalet.PlaceDetailedName, chalet.PlaceDetailedNameAr])}
              description={say([chalet.PlaceDescription, chalet.PlaceDescriptionAr])}
              details={chalet}
              floor={say([chalet.FloorType, chalet.FloorTypeAr])}
              access={say([chalet.AccessType, chalet.AccessTypeAr])}
              navigate={() => ACT_NavigateToChalet_ByDetails(chalet)}
              text={['Book Now', 'احجز الأن']}
              run={() => ACT_ShowPersonalInfoSection(booking, chalet)}
            />
          )}
        </List>
      )}
    </Page>
  );
});
