/*
 * Shows one section of the park's information at a time, picked in the row on top. The page
 * fetches the settings as a whole, and Section takes from them the one that belongs to the choice.
 * Tables and contacts then send that setting to the server, which turns it into rows or fields,
 * while lost and found shows its text directly.
 */
import './look';
import { Button, Image, part, RadioRow, screen, Text, useSource } from '../../../kit';
import { Card, Fact, Facts, Loading, Page } from '../../../layouts';
import { children, type Pair } from '../../../runtime';
import * as information from './information';
import { ACT_ShowFoundItem, ACT_ShowLostFoundItems, ACT_ShowLostItem } from './lostFound';
import { ParkTableRow, type Al_Information, type ParkTable, type SettingsJsonObject, type SettingsResponse } from './model';

/** What a visitor wants to know before coming, one thing at a time. */
export default screen(function Information(chosen: Al_Information) {
  const settings = useSource(information.ACT_GetSettings);
  return (
    <Page title={['Information', 'معلومات']}>
      <RadioRow chips labelHidden of={chosen} at="SelectedInfo" label={['Information', 'معلومات']} />
      {settings ? (
        <Section key={chosen.SelectedInfo} of={settings} chosen={chosen} />
      ) : (
        <Card>
          <Loading />
        </Card>
      )}
    </Page>
  );
});

/**
 * The page keys this part by the choice, so another choice mounts it anew. Fees, pool and opening
 * hours all draw a Table in the same spot, and without the key one could go on showing what was
 * loaded for another.
 */
const Section = part(({ of: settings, chosen }: { of: SettingsResponse; chosen: Al_Information }) => {
  switch (chosen.SelectedInfo) {
    case 'Fees':
      return (
        <Table
          title={['What it costs', 'أسعار الدخول']}
          of={information.DS_GetParkTicketDetails(settings)}
          read={information.ACT_GetParkTicketDetails}
        />
      );
    case 'Swimming_Pool':
      return <Table title={['The pool', 'المسبح']} of={information.DS_GetPoolDetail(settings)} read={information.ACT_GetPoolDetails} />;
    case 'Contacts':
      return <Contacts of={information.DS_ContactDetails(settings)} />;
    case 'Lost___Found':
      return <LostFound of={information.ACT_GetLostAndFoundDetails(settings)} />;
    // Opening hours stand for whatever isn't named above, their own choice Opening_Hours included.
    default:
      return (
        <Table
          title={['When we are open', 'ساعات العمل']}
          of={information.DS_GetOpeningHours(settings)}
          read={information.ACT_GetOpeningHours}
        />
      );
  }
});

const nothing: Pair = ['There is nothing about this yet.', 'لا توجد معلومات بعد.'];

interface TableProps {
  title: Pair;
  /**
   * Missing when the settings have no entry under the section's key.
   */
  of?: SettingsJsonObject;
  read(setting: SettingsJsonObject): Promise<ParkTable | undefined>;
}
/**
 * Ends in one of three ways: no setting gives the line that there is nothing, a setting without
 * its table gives the loading card, and a table gives its rows.
 */
const Table = part(({ title, of: setting, read }: TableProps) => {
  const table = useSource(read, setting);
  // Only a setting that exists is worth waiting for. Without that condition, a section that has
  // none would go on loading for good.
  if (setting && !table)
    return (
      <Card>
        <Loading />
      </Card>
    );
  // A table without rows ends in the same line as a missing setting. A row without an Arabic value
  // shows its plain value in both languages.
  const rows = table ? children(table, ParkTableRow) : [];
  return (
    <Card title={title}>
      {rows.map(({ Name = '', NameAr = '', Value = '', ValueAr }, i) => (
        <Fact key={i} label={[Name, NameAr]} value={[Value, ValueAr ?? Value]} />
      ))}
      {!rows.length && <Text look="body" text={nothing} />}
    </Card>
  );
});

const Contacts = part(({ of: setting }: { of?: SettingsJsonObject }) => {
  // Called before the early returns, because hooks have to run in the same order on each render.
  const contacts = useSource(information.ACT_GetContactDetails, setting);
  // Has to come before the check for contacts, which are missing in this case too and would leave
  // the loading card standing.
  if (!setting) return <Text look="body" text={nothing} />;
  if (!contacts)
    return (
      <Card>
        <Loading />
      </Card>
    );
  // Only the English half of the title comes from the answer; the Arabic half is fixed.
  return (
    <Card title={[contacts.title ?? '', 'مكتب إدارة الحديقة']}>
      <Image name="Intro_city" look="parkOffice" />
      <Facts
        of={[
          [['Telephone Number:', 'رقم الهاتف '], contacts.tel],
          [['Suggestions:', 'مقترحات'], contacts.suggestion],
          [['Technical support:', 'الدعم الفني'], contacts.support],
          [['Website:', 'الموقع الإلكتروني '], contacts.website],
        ]}
      />
    </Card>
  );
});

/**
 * A missing text gives way to the common line, but the three buttons stand in either case, so
 * reporting doesn't depend on the setting.
 */
const LostFound = part(({ of: setting }: { of?: SettingsJsonObject }) => (
  <Card title={['Lost something?', 'هل فقدت شيئًا؟']}>
    <Text look="body" text={setting?.SettingValue ?? nothing} />
    <Button look="btnSecondary" icon="search" text={['I have lost something', 'الإبلاغ عن غرض مفقود']} run={ACT_ShowLostItem} />
    <Button look="btnSecondary" icon="hand" text={['I have found something', 'الإبلاغ عن غرض عُثر عليه']} run={ACT_ShowFoundItem} />
    <Button look="btnSecondary" icon="list" text={['See what was reported', 'عرض البلاغات']} run={ACT_ShowLostFoundItems} />
  </Card>
));
