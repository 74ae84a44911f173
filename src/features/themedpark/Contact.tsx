/*
 * Gathers the ways to reach the park in one list of entries, each with its own action to run. The
 * phone number and the mail address that are shown come from the app's settings, whereas hours and
 * geo-addresses come from the chapters of the root. The actions are passed as they are and run
 * only on a tap, so drawing the page opens nothing.
 */
import { screen } from '../../kit';
import { Card, Entries, Entry, Page, PageHero } from '../../layouts';
import { setting } from '../../runtime';
import { ACT_ContactUs_Call_Help } from '../help/contact';
import { chapters } from './content';
import { GeoAddresses } from './GeoAddresses';
import { Hours } from './Hours';
import * as links from './links';
import type { LumericParkRoot } from './model';
import { Navigate_To_Lumeric_Park } from './routes';

/** Every way to reach the park. */
export default screen(function Contact(root: LumericParkRoot) {
  // The mail setting holds a link, so its "mailto:" is cut off for display: "mailto:name" is shown
  // as "name". The chapters are walked through twice, because the hours stand on the page itself
  // while the geo-addresses of all chapters share one card, above the entry that leads to their
  // app. That entry and the links to the social pages stay even when there are no chapters.
  return (
    <Page title={['Contact Us', 'اتصل بنا']}>
      <PageHero picture="Lumeric_contact">
        <Entries>
          <Entry
            icon="phone-call"
            title={['Contact Center', 'مركز الاتصال']}
            line={setting('CommonModule.Contact_Us')}
            run={ACT_ContactUs_Call_Help}
          />
          <Entry
            icon="mail"
            title={['E-mail', 'البريد الإلكتروني']}
            line={setting('LumericPark.Mail_URL').replace('mailto:', '')}
            run={links.NAV_Email}
          />
          <Entry
            icon="route"
            title={['Directions', 'الاتجاهات']}
            line={['From where you are', 'من موقعك الحالي']}
            run={Navigate_To_Lumeric_Park}
          />
        </Entries>
      </PageHero>
      {chapters(root).map((chapter, i) => (
        <Hours key={i} of={chapter} />
      ))}
      <Card title={['Geo-addresses', 'العناوين الجغرافية']}>
        {chapters(root).map((chapter, i) => (
          <GeoAddresses key={i} of={chapter} />
        ))}
        <Entries>
          <Entry
            icon="map-pinned"
            title={['Find geo-addresses', 'البحث عن العناوين الجغرافية']}
            line={['With their own app', 'عبر التطبيق المخصص لها']}
            run={links.ACT_DownloadTolvar}
          />
        </Entries>
      </Card>
      <Card title={['See the park', 'شاهد الحديقة']}>
        <Entries>
          <Entry icon="thumbs-up" title="Facebook" run={links.NAV_FaceBook} />
          <Entry icon="camera" title="Instagram" run={links.NAV_Insta} />
          <Entry icon="play" title="YouTube" run={links.NAV_YouTube} />
          <Entry icon="message-square" title="Twitter" run={links.NAV_Twitter} />
          <Entry icon="star" title="TripAdvisor" run={links.NAV_TripAdvisier} />
        </Entries>
      </Card>
    </Page>
  );
});
