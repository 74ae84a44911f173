/*
 * Lists the ways to reach the city: help sections, telephone and mail, the head office on a map,
 * and websites. Most rows are built by way, which takes the address or number from the settings
 * and leaves the row out if it is blank. The actions themselves live in the contact module; this
 * page just ties them to rows.
 */
import { screen } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import { say, setting, type Pair } from '../../runtime';
import type { IconName } from '../../theme/icons';
import { CityMap } from '../../widgets/map/CityMap';
import { regionAround } from '../../widgets/map/region';
import { ACT_FAQ_Help_Chat, ACT_Feedback_Help_Chat, ACT_Support_Help_Chat } from './centre';
import * as contact from './contact';
import { WaysToHelp } from './WaysToHelp';
import type { Help } from './model';

const { headOffice } = contact;
/**
 * The map is given numbers, so the coordinates are converted once when the module loads. Text that
 * isn't a number would become NaN here without an error.
 */
const position = { latitude: Number(headOffice.latitude), longitude: Number(headOffice.longitude) };

/** Every way to reach the city, the quickest first. */
export default screen(function ContactUs(help: Help) {
  // These two are taken while drawing, not when the module loads, so each drawing gets the current
  // pair of actions.
  const { write, goThere } = contact.inOwnLanguage();
  /** What leads nowhere isn't offered. */
  const way = (icon: IconName, title: Pair, leadsTo: string | undefined, run: () => unknown, line: Pair | string = leadsTo ?? '') =>
    !!leadsTo && <Entry icon={icon} title={title} line={line} run={run} />;
  // A row shows its own setting unless it is given another line: the fax row displays the fax
  // number, while the website row passes the city's name so that the address stays out of sight.
  // If Fax_Number is blank, way gives false and React draws nothing there. The contact button
  // among the ways to help does nothing, because this is already the contact page.
  return (
    <Page title={['Contact Us', 'اتصل بنا']}>
      <WaysToHelp
        of={help}
        feedback={ACT_Feedback_Help_Chat}
        questions={ACT_FAQ_Help_Chat}
        support={ACT_Support_Help_Chat}
        contact={() => {}}
      />
      <Card title={['Talk to us', 'تحدث إلينا']} note={['The contact centre answers day and night.', 'مركز الاتصال في خدمتك ليلًا ونهارًا.']}>
        <Entries>
          {way('phone-call', ['Contact Center', 'مركز الاتصال'], setting('CommonModule.Contact_Us'), contact.ACT_ContactUs_Call_Help)}
          {way('message-circle', ['Message', 'رسالة'], setting('Main.MESSENGER_URL'), write, [
            'With the messenger on your phone',
            'عبر تطبيق المراسلة في هاتفك',
          ])}
          {way('mail', ['E-mail', 'البريد الإلكتروني'], setting('CommonModule.To_InfoID'), contact.ACT_ContactUs_Complaints_Mail)}
          {way(
            'phone',
            ['Telephone, Monday to Friday', 'الهاتف، من الاثنين إلى الجمعة'],
            setting('CommonModule.Telephone'),
            contact.ACT_ContactUs_Call_Telephone_Number,
          )}
          {way('printer', ['Fax', 'الفاكس'], setting('CommonModule.Fax_Number'), contact.ACT_ContactUs_Call_Fax_Number)}
        </Entries>
      </Card>
      <Card title={['Come to us', 'تفضل بزيارتنا']}>
        <CityMap
          region={regionAround(position, 0.006)}
          places={[{ ...position, key: 'office', title: say(headOffice.name) }]}
          style={{ height: 180, borderRadius: 14, marginBottom: 8 }}
        />
        <Entries>
          <Entry icon="navigation" title={headOffice.name} line={['Show me the way', 'الاتجاهات']} run={goThere} />
        </Entries>
      </Card>
      <Card title={['Elsewhere', 'قنوات أخرى']}>
        <Entries>
          {way('globe', ['Website', 'الموقع الإلكتروني'], setting('Main.WEBSITE_URL'), contact.ACT_ContactUs_WebsiteQZ, [
            'Varno Municipality',
            'بلدية فارنو',
          ])}
          {way('lightbulb', ['E-suggestions', 'الاقتراحات الإلكترونية'], setting('Main.ESUGGESTIONS_URL'), contact.EsuggestionsLink, [
            'To the government',
            'إلى الحكومة',
          ])}
          {way('scale', ['E-complaints', 'الشكاوى الإلكترونية'], setting('Main.ECOMPLAINTS_URL'), contact.Ecomplaints, [
            'To the government',
            'إلى الحكومة',
          ])}
        </Entries>
      </Card>
    </Page>
  );
});
