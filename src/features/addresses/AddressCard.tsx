/*
 * Lets a person look for a place by text, by scanning a plate or by where they stand. The text is
 * kept on a request object that the box writes and the search reads. Favourites are offered to
 * those without the Anonymous role.
 */
import { Button, part, TextBox, useNew } from '../../kit';
import { Buttons, Card, Entries, Entry, NextStep, Page } from '../../layouts';
import { open, session, type Pair } from '../../runtime';
import { ACT_CheckLocation_ForMap, ACT_TolvarRequest_ShowTolvar, DSS_TolvarRequest_CreateContext } from './entry';
import { openFavourites } from './favourites';

/** Finds a building by its number, or where the person stands. */
export default part(({ title }: { title: Pair }) => {
  const request = useNew(DSS_TolvarRequest_CreateContext);
  // The button and the keyboard's search key share this, so both go through the same validation.
  const find = () => ACT_TolvarRequest_ShowTolvar(request);
  // The complaint needs both a failed validation and an empty box. After an empty search it
  // appears, and the first digit typed takes it away, even while HasValidationError is still true.
  return (
    <Page title={title} next={<NextStep text={['Search', 'بحث']} run={find} />}>
      <Card
        title={['Where to?', 'إلى أين؟']}
        note={['Ten digits stand on the plate beside every door.', 'على اللوحة بجانب كل باب عشرة أرقام.']}
      >
        <TextBox
          of={request}
          at="TolvarNumber"
          keyboard="search"
          max={100}
          label={['Number, name or address', 'الرقم أو الاسم أو العنوان']}
          placeholder={['For example: 2229640810', 'مثلًا: 2229640810']}
          wrong={
            request.HasValidationError &&
            !request.TolvarNumber && ['Please enter a number, a name or an address.', 'يرجى إدخال رقم أو اسم أو عنوان.']
          }
          submit={find}
        />
        <Buttons>
          <Button look="btnSecondary" text={['Scan the plate', 'مسح لوحة العنوان']} run={() => open('Tolvar.TolvarScanner')} />
          <Button look="btnSecondary" text={['Where am I?', 'أين أنا؟']} run={ACT_CheckLocation_ForMap} />
        </Buttons>
      </Card>
      {!session.roles.includes('Anonymous') && (
        <Card>
          <Entries>
            <Entry icon="star" title={['Favourites', 'المفضلة']} run={openFavourites} />
          </Entries>
        </Card>
      )}
    </Page>
  );
});
