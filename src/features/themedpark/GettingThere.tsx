/*
 * Shows the park's address with its geo-addresses, and offers directions inside the app as well as
 * a store link for the geo-address app. The address comes from the loaded content, while the
 * directions go to coordinates fixed in routes.ts, so a changed address text doesn't move the
 * destination.
 */
import { screen } from '../../kit';
import { Card, Entries, Entry, NextStep, Page, PageHero } from '../../layouts';
import { ACT_GetAddress, chapters, infoOf } from './content';
import { GeoAddresses } from './GeoAddresses';
import { ACT_DownloadTolvar } from './links';
import type { LumericParkRoot } from './model';
import { Navigate_To_Lumeric_Park } from './routes';

/** Where the park is, and the way to it. */
export default screen(function GettingThere(root: LumericParkRoot) {
  // Just the address block is drawn per chapter; a root without chapters still shows the store
  // entry and the directions.
  return (
    <Page
      title={['Lumeric Park', 'الوصول الى الحديقة']}
      next={<NextStep text={['Directions', 'الاتجاهات']} run={Navigate_To_Lumeric_Park} />}
    >
      {chapters(root).map((chapter, i) => (
        <PageHero key={i} picture="Lumeric_way" title={['Park Address', 'عنوان الحديقة']} text={ACT_GetAddress(infoOf(chapter))}>
          <GeoAddresses of={chapter} />
        </PageHero>
      ))}
      <Card>
        <Entries>
          <Entry
            icon="map-pinned"
            title={['Find geo-addresses', 'البحث عن العناوين الجغرافية']}
            line={['With their own app', 'عبر التطبيق المخصص لها']}
            run={ACT_DownloadTolvar}
          />
        </Entries>
      </Card>
    </Page>
  );
});
