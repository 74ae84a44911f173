/*
 * Takes the photo, a short description, the species, the colour and the tag of a stray animal. The
 * fields write straight into the report that the later steps go on with. The Next button hands it
 * to ACT_ReportStray_PetInfo, which opens the second step only when the fields pass.
 */
import { RadioRow, screen, TextBox } from '../../../kit';
import { Card, NextStep, Page, Steps } from '../../../layouts';
import { PhotoField } from '../../../layouts/PhotoField';
import type { StrayDemo_Entity } from './model';
import { ACT_ReportStray_PetInfo, tagChosen } from './report';

/** The first step of a report: what the animal looks like. */
export default screen(function Animal(report: StrayDemo_Entity) {
  // The number box shows only for a chosen colour other than None. Its value is still checked
  // while it is hidden, which is why the change of colour runs tagChosen: None puts '0' there.
  const { TagColor: tag } = report;
  return (
    <Page
      title={['Report Strays', 'الإبلاغ عن حيوان ضال']}
      next={<NextStep text={['Next', 'التالي']} run={() => ACT_ReportStray_PetInfo(report)} />}
    >
      <Steps at={1} of={4} title={['What have you found?', 'ماذا وجدت؟']} />
      <Card title={['The animal', 'الحيوان']}>
        <PhotoField of={report} at="imageContent" text={['Add a photo', 'إضافة صورة']} />
        <TextBox
          of={report}
          at="ReportTitle"
          max={100}
          label={['In a few words', 'الوصف باختصار']}
          placeholder={['For example: a brown dog by the road', 'مثلًا: كلب بني على الطريق']}
        />
        <RadioRow chips of={report} at="Species" label={['Species', 'النوع']} />
        <RadioRow chips of={report} at="Color" label={['Colour', 'اللون']} />
      </Card>
      <Card title={['Its tag', 'بطاقة التعريف']}>
        <RadioRow chips of={report} at="TagColor" label={['Colour of the tag', 'لون البطاقة']} onChange={() => tagChosen(report)} />
        {tag && tag !== 'None' && (
          <TextBox of={report} at="TagNumber" keyboard="number" max={20} label={['Number on the tag', 'الرقم على البطاقة']} />
        )}
      </Card>
    </Page>
  );
});
