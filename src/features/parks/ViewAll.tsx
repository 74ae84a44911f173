/*
 * Lays out the feed handed to the screen as titled sections, each a carousel of park cards.
 * sectionsOf settles which edition the feed belongs to, so the markup is the same for both. A tap
 * gives the park and its details to showPark, which opens the park's own page.
 */
import './look';
import { Carousel, Container, Image, part, screen, Tap, Text } from '../../kit';
import { Page } from '../../layouts';
import { editionOf, type Park } from './editions';
import { sectionsOf, showPark } from './list';
import type { Root, Root_En } from './model';

/** All parks, beaches and sights of the city, to leaf through. */
export default screen(function ViewAll(feed: Root_En | Root) {
  return (
    <Page title={['Parks', 'الحدائق']}>
      {sectionsOf(feed).map(({ title, isShown, parks }) => {
        // Built once for two uses: as the carousel's head, or alone when the section is switched
        // off or has no parks. The title therefore stays in either case.
        const heading = (
          <Container look="parkSectionName">
            <Text role="heading" look="headline" text={title} />
          </Container>
        );
        return (
          <Container key={title[0]} look="parkSection">
            {isShown && parks.length ? (
              <Carousel of={parks} label={title} share={0.86} head={heading}>
                {park => <ParkCard of={park} />}
              </Carousel>
            ) : (
              heading
            )}
          </Container>
        );
      })}
    </Page>
  );
});

const ParkCard = part(({ of: park }: { of: Park }) => {
  // A park without details gives undefined, and then no card is drawn for it.
  const details = editionOf(park);
  return (
    details && (
      <Tap look="parkCard" run={() => showPark(park, details)}>
        <Image source={details.Main_image} look="parkPicture" />
        <Container look="parkName">
          <Text look="strong" text={details.Attraction_name} />
          <Text look="note" text={details.Opening_hours} />
        </Container>
      </Tap>
    )
  );
});
