/*
 * Shows the last step of the form, where a person types their address. Each box writes straight
 * into the AddressDetails linked to the request, so there is nothing to collect or copy when the
 * form is submitted. Nothing is checked here beyond the length limits, in keeping with the note on
 * the card.
 */
import { part, TextBox } from '../../../kit';
import { Card, Halves } from '../../../layouts';
import { child } from '../../../runtime';
import { AddressDetails, type CreateUserRequest } from './model';

export const AddressStep = part(({ request }: { request: CreateUserRequest }) => {
  // Relies on the request having its address linked already, as newRequest arranges; the boxes
  // have no fallback for a request without one.
  const address = child(request, AddressDetails)!;
  return (
    <Card note={['Leave out what you don’t know.', 'يمكنك ترك ما لا تعرفه فارغًا.']}>
      <TextBox of={address} at="TolvarNo" keyboard="number" max={20} label={['Geo-address number', 'رقم العنوان الجغرافي']} />
      <Halves>
        <TextBox of={address} at="UnitNo" max={20} label={['Unit', 'الوحدة']} />
        <TextBox of={address} at="FloorNo" max={20} label={['Floor', 'الطابق']} />
      </Halves>
      <TextBox of={address} at="Building" max={100} label={['Building', 'المبنى']} />
      <TextBox of={address} at="Street" max={100} label={['Street', 'الشارع']} />
      <TextBox of={address} at="Area" max={100} label={['Area', 'المنطقة']} />
      <Halves>
        <TextBox of={address} at="City" max={60} label={['City', 'المدينة']} />
        <TextBox of={address} at="POBOX" keyboard="number" max={20} label={['P.O. box', 'صندوق البريد']} />
      </Halves>
    </Card>
  );
});
