/*
 * Sets up the shared contact page as the last of three, so a request accepted from here closes
 * three pages.
 */
import { screen } from '../../kit';
import { ContactPage } from '../requests/sending/ContactPage';
import type { HousingFeeMain } from './model';
import { HF_CreateTicket } from './sending';

/** Who asks about a housing fee. */
export default screen(function CustomerDetails(request: HousingFeeMain) {
  return <ContactPage of={request} before={2} send={here => HF_CreateTicket(request, here, 3)} />;
});
