/*
 * Asks for the e-mail address that the site map goes to, and keeps it in the reservation's EMAIL,
 * where Act_Deliver reads and checks it.
 */
import { screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { DownloadDetails } from '../model';
import { Act_Deliver } from './delivery';

/** Where the site map of the reserved plot goes. */
export default screen(function Delivery(reservation: DownloadDetails) {
  // One function for the next step and for the text box's submit, so that both ways pass the same
  // check of the address.
  const deliver = () => Act_Deliver(reservation);
  return (
    <Page title={['Delivery', 'توصيل']} next={<NextStep text={['Confirm', 'تأكيد']} run={deliver} />}>
      <Card>
        <Text
          look="body"
          text={[
            'A copy of the site map will be sent to the following email:',
            'سيتم ارسال نسخة من الخارطة الموقعية على البريد الالكتروني التالي:',
          ]}
        />
        <TextBox
          labelHidden
          of={reservation}
          at="EMAIL"
          keyboard="email"
          max={50}
          label={['E-mail address', 'البريد الإلكتروني']}
          submit={deliver}
        />
      </Card>
    </Page>
  );
});
