/*
 * Adds breed and gender to the same report that the first step filled. The Next button hands it to
 * ACT_ReportStray_MoreInfo, which also looks for the person's position and fills in place, day and
 * time before it opens the third step.
 */
import { RadioRow, screen, TextBox } from '../../../kit';
import { Card, NextStep, Page, Steps } from '../../../layouts';
import type { StrayDemo_Entity } from './model';
import { ACT_ReportStray_MoreInfo } from './report';

/** The second step of a report. */
export default screen(function MoreDetails(report: StrayDemo_Entity) {
  return (
    <Page
      title={['Report Strays', 'الإبلاغ عن حيوان ضال']}
      next={<NextStep text={['Next', 'التالي']} run={() => ACT_ReportStray_MoreInfo(report)} />}
    >
      <Steps at={2} of={4} title={['What else can you see?', 'ماذا تلاحظ أيضًا؟']} />
      <Card>
        <TextBox
          of={report}
          at="Breed"
          max={50}
          label={['Breed', 'السلالة']}
          placeholder={['For example: Saluki, or not sure', 'مثلًا: سلوقي، أو غير معروفة']}
        />
        <RadioRow chips of={report} at="Gender" label={['Gender', 'الجنس']} />
      </Card>
    </Page>
  );
});
