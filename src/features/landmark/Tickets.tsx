import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { screen, useOnOpen } from '../../kit';
import { SitePage } from '../../layouts/SitePage';
import { say, setting } from '../../runtime';

/** The site that sells the landmark's tickets; each language has its own. */
export default screen(function Tickets() {
  useOnOpen(() => SUB_SetScreenName_Firebase('Book_Varno_Frame', 'Services', 'Services'));
  return (
    <SitePage
      title={['Book Your Ticket', 'تذاكر البرواز']}
      label={['Ticket booking', 'حجز التذاكر']}
      address={setting(say(['CommonModule.BookTicket_Eng', 'CommonModule.BookTicket_Ar']))}
    />
  );
});
