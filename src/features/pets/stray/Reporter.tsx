/*
 * Asks for the finder's contact details and has them move a slider to the report's Random_Num.
 * That target was drawn when the third step was submitted, and isFilled compares it with
 * Slider_Num before anything is sent.
 */
import { screen } from '../../../kit';
import { Card, NextStep, Page, Steps } from '../../../layouts';
import { PersonCheck } from '../../../layouts/PersonCheck';
import { SenderFields } from '../../../layouts/SenderFields';
import type { StrayDemo_Entity } from './model';
import { ACT_ShowMsg_ReportStray } from './sending';

/** The last step of a report: how we reach whoever has found the animal. */
export default screen(function Reporter(report: StrayDemo_Entity) {
  return (
    <Page
      title={['Report Strays', 'الإبلاغ عن حيوان ضال']}
      next={<NextStep text={['Submit', 'إرسال']} run={here => ACT_ShowMsg_ReportStray(report, here)} />}
    >
      <Steps at={4} of={4} title={['How do we reach you?', 'كيف نتواصل معك؟']} />
      <Card>
        <SenderFields of={report} nameAt="Name1" />
      </Card>
      <PersonCheck of={report} at="Slider_Num" target={report.Random_Num} />
    </Page>
  );
});
