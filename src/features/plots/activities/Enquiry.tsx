/*
 * Takes a subject and a message and sends them with the plot number of the answer it was opened
 * with. Both texts live in one PlainString made for this screen, and ACT_SubmitEnquiry checks and
 * sends them.
 */
import { screen, TextBox, useNew, useSource } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { ServiceDetails } from '../../catalogue/ServiceDetails';
import { longest } from '../limits';
import { ACT_LandActivityServiceCardDetails, ACT_SubmitEnquiry, GetDummyPlainStrig } from './enquiry';
import type { LandActivity_root } from './model';

/** A question to the city about what may be done on a plot. */
export default screen(function Enquiry(answer: LandActivity_root) {
  const form = useNew(GetDummyPlainStrig);
  // Loads beside the form, which can be filled in meanwhile; the service card joins the page once
  // there are details.
  const service = useSource(ACT_LandActivityServiceCardDetails);
  // NextStep hands in the screen as here, so that the action can close it after a successful
  // enquiry.
  return (
    <Page
      title={['Submit Enquiry', 'تقديم استفسار']}
      next={<NextStep text={['Send', 'إرسال']} run={here => ACT_SubmitEnquiry(form, answer, here)} />}
    >
      <Card
        title={['What would you like to know?', 'ما الذي تود معرفته؟']}
        note={[`About plot ${answer.PlotNumber}`, `عن قطعة الأرض ${answer.PlotNumber}`]}
      >
        <TextBox of={form} at="first" max={longest.subject} label={['Subject', 'الموضوع']} />
        <TextBox of={form} at="second" lines={5} max={longest.message} label={['Message', 'الرسالة']} />
      </Card>
      {service && <ServiceDetails of={service} />}
    </Page>
  );
});
