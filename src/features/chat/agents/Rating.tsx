/*
 * Asks how a live chat went, in a popup tied to the form's FeedBack. Faces and comment are kept on
 * the form, and SubmitFeedback gets that same form.
 */
import { Button, Image, part, Popup, Row, Tap, Text, TextBox } from '../../../kit';
import type { Pair } from '../../../runtime';
import type { PictureName } from '../../../theme/pictures';
import type { ChatbotForm } from '../model';
import { ACT_HappyFace, ACT_NeutralFace, ACT_SadFace, SubmitFeedback } from './rating';

/** Three faces, and room for a few words. */
export const Rating = part(({ of: form }: { of: ChatbotForm }) => {
  // Draws a face from its flag on the form. Nothing here clears the other two flags, so showing
  // one choice at a time depends on the three ACT_ functions.
  const face = (picture: PictureName, name: Pair, isChosen: boolean, choose: (form: ChatbotForm) => void) => (
    <Tap look={isChosen ? 'chatMood chatMoodHere' : 'chatMood'} pressed={isChosen} run={() => choose(form)}>
      <Image name={picture} look="chatMoodPicture" />
      <Text look="body" text={name} />
    </Tap>
  );
  // beginLiveChat empties the faces and the comment, so a new chat does not start with an old
  // rating.
  return (
    <Popup of={form} at="FeedBack" label={['How was the chat?', 'كيف كانت المحادثة؟']}>
      <Row look="chatFaces">
        {face('Unhappy', ['Poor', 'سيئة'], form.SadFace, ACT_SadFace)}
        {face('Neutral', ['Fair', 'مقبولة'], form.NeutralFace, ACT_NeutralFace)}
        {face('Happy', ['Good', 'جيدة'], form.HappyFace, ACT_HappyFace)}
      </Row>
      <TextBox of={form} at="Comments" lines={3} max={500} label={['Comment (optional)', 'تعليق (اختياري)']} />
      <Button text={['Submit', 'إرسال']} run={() => SubmitFeedback(form)} />
    </Popup>
  );
});
