/*
 * Draws the support form: the problem with an optional photo, then how to reach the sender. The
 * fields write straight into the support object that the caller passes in and sends, so nothing
 * typed here is held by the form.
 */
import { screen, TextBox } from '../../kit';
import { Card } from '../../layouts';
import type { Support } from './model';
import { PhotoField } from '../../layouts/PhotoField';
import { SenderFields } from '../../layouts/SenderFields';

export const SupportForm = screen(function SupportForm(support: Support) {
  return (
    <>
      <Card title={['What doesn’t work?', 'ما المشكلة في التطبيق؟']}>
        <TextBox of={support} at="Subject" max={150} label={['Subject', 'الموضوع']} />
        <TextBox of={support} at="Issue" lines={4} max={2000} label={['What happened?', 'وصف المشكلة']} />
        <PhotoField of={support} />
      </Card>
      <Card title={['How do we reach you?', 'كيف نتواصل معك؟']}>
        <SenderFields of={support} nameAt="Name_User" />
      </Card>
    </>
  );
});
