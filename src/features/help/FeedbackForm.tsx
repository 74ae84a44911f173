/*
 * Draws the feedback form: what the comment is about, its text and photo, who sends it, and a
 * check that a person is there. The inputs are bound to fields of the one feedback object, so the
 * form keeps no copy and sends nothing itself.
 */
import { DropDown, screen, TextBox } from '../../kit';
import { Card } from '../../layouts';
import { areas, type feedback } from './model';
import { subCategories } from './feedback';
import { PersonCheck } from '../../layouts/PersonCheck';
import { PhotoField } from '../../layouts/PhotoField';
import { SenderFields } from '../../layouts/SenderFields';

export const FeedbackForm = screen(function FeedbackForm(feedback: feedback) {
  // The chosen area decides whether a third list appears and which field it fills, by way of
  // subCategories. It is missing for 'Others' and before a choice. With the area as its key, React
  // builds a new list when the area changes instead of reusing the old one for another field.
  const { SelectApp: area } = feedback;
  return (
    <>
      <Card title={['What would you like to tell us?', 'ما الذي تود إخبارنا به؟']}>
        <DropDown of={feedback} at="CommentType" label={['Kind of comment', 'نوع الملاحظة']} placeholder={['Choose', 'اختر']} />
        <DropDown of={feedback} at="SelectApp" label={['Part of the app', 'القسم في التطبيق']} placeholder={['Choose', 'اختر']} />
        {area && area !== 'Others' && (
          <DropDown
            key={area}
            of={feedback}
            at={subCategories[area]}
            label={[`More exactly: ${areas[area][0]}`, `بالتحديد: ${areas[area][1]}`]}
            placeholder={['Choose', 'اختر']}
          />
        )}
        <TextBox of={feedback} at="Comment" lines={4} max={2000} label={['Comment', 'تعليق']} />
        <PhotoField of={feedback} />
      </Card>
      <Card title={['Who are you?', 'بياناتك']}>
        <SenderFields of={feedback} nameAt="Name_user" />
      </Card>
      <PersonCheck of={feedback} at="SlideNum" target={feedback.RandomNumber} />
    </>
  );
});
