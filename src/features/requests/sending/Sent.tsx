/*
 * Shows the ticket's number. The warning can appear later, as the address is saved while this page
 * opens.
 */
import { screen } from '../../../kit';
import { Status } from '../../../layouts';
import type { Response_Body } from './model';
import { SentPage } from './SentPage';

export default screen(({ ExternalTranasactionId, IsAddressLost }: Response_Body) => (
  <SentPage number={ExternalTranasactionId}>
    {IsAddressLost && <Status is="Wrong" text={['The address could not be saved', 'تعذر حفظ العنوان']} />}
  </SentPage>
));
