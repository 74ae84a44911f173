/*
 * The form for something lost or found, one screen for both, with isFound deciding the titles, the
 * last label and the action. The boxes work on the report itself; only the time goes through
 * timeOf and happenedAt, because the report keeps hour, minute and half of the day apart.
 * Submitting hands over the report together with this screen, which the action closes after
 * success.
 */
import { DateBox, part, screen, Text, TextBox, TimeBox } from '../../../kit';
import { Card, Halves, NextStep, Page } from '../../../layouts';
import { today } from '../../../common/days';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { QZUploadImageWidget } from '../../../widgets/QZUploadImageWidget';
import { toAction, bind } from '../../../widgets/widget';
import { ACT_ReportFound, ACT_ReportLost, happenedAt, timeOf } from './lostFound';
import type { ReportLostFound } from './model';

/** Something was lost in the park, or found. */
export default screen(function ReportItem(report: ReportLostFound) {
  const { isFound } = report;
  // The two actions differ only in the screen name that they log. What is checked and sent follows
  // from isFound in the report, not from this choice.
  const send = isFound ? ACT_ReportFound : ACT_ReportLost;
  // The day box ends at today, but a later hour of today can still be entered, so the action
  // checks day and time again. The label calls ReportedTo optional for a lost thing only, and
  // isFilled in lostFound keeps the same rule, so the two have to change together.
  return (
    <Page
      title={isFound ? ['Report Found', 'الإبلاغ عن غرض عُثر عليه'] : ['Report Lost', 'الإبلاغ عن غرض مفقود']}
      next={<NextStep text={['Submit', 'إرسال']} run={here => send(report, here)} />}
    >
      <Card title={isFound ? ['What did you find?', 'ماذا وجدت؟'] : ['What did you lose?', 'ماذا فقدت؟']}>
        <TextBox
          of={report}
          at="ItemDescription"
          max={200}
          label={['What it is', 'وصف الغرض']}
          placeholder={['For example: a child’s red jacket', 'مثلًا: سترة أطفال حمراء']}
        />
        <TextBox of={report} at="Area" max={100} label={['Where in the park', 'المكان في الحديقة']} />
        <Photo of={report} />
        <Text
          look="note"
          text={[
            'The photo isn’t sent with the report. Please show it at the gate office.',
            'لا تُرسل الصورة مع البلاغ. يرجى عرضها في مكتب البوابة.',
          ]}
        />
      </Card>
      <Card title={['When?', 'متى؟']}>
        <Halves>
          <DateBox of={report} at="Date" max={today()} label={['Day', 'التاريخ']} />
          <TimeBox of={report} at="TimeHr" value={timeOf(report)} write={time => happenedAt(report, time)} label={['Time', 'الوقت']} />
        </Halves>
      </Card>
      <Card title={['Who are you?', 'بياناتك']}>
        <TextBox of={report} at="FoundBy" keyboard="name" max={100} label={['Your name', 'اسمك']} />
        <TextBox of={report} at="ContactNumber" keyboard="phone" max={30} label={['Your telephone number', 'رقم هاتفك']} />
        <TextBox
          of={report}
          at="ReportedTo"
          max={100}
          label={isFound ? ['Who has it now', 'مع من الغرض الآن؟'] : ['Whom you have told (optional)', 'من أبلغته بذلك (اختياري)']}
        />
      </Card>
    </Page>
  );
});

/**
 * The widget is bound to Contents of the image object, and its action sets HasContents, which
 * changes the label from adding a photo to adding another. The action relies on the image object
 * being there, so whoever opens this screen has to create one with the report. The message names
 * the limit in words, so it has to change along with maxFileSize.
 */
const Photo = part(({ of: { ReportLostFound_LostImage: photo } }: { of: ReportLostFound }) => (
  <QZUploadImageWidget
    serviceFlag={false}
    style={[look('photoButton')]}
    outputType="base64"
    uploadText={photo?.HasContents ? say(['Another photo', 'صورة أخرى']) : say(['Add a photo (optional)', 'إضافة صورة (اختياري)'])}
    previewImageWidth={120}
    previewImageHeight={120}
    maxFileSize={7000}
    baseSixtyFour={bind(photo, 'Contents')}
    onClick={toAction(() => void (photo!.HasContents = true))}
    maxSizeMessage={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
  />
));
