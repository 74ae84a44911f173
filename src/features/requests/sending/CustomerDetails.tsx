import { screen } from '../../../kit';
import type { Root } from '../model';
import { ContactPage } from './ContactPage';
import { ACT_CreateTicket } from './submit';

/** Who asks for a service of the catalogue. */
export default screen(function CustomerDetails(request: Root) {
  return <ContactPage of={request} before={1} send={here => ACT_CreateTicket(request, here, 2)} />;
});
