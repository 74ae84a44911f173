/*
 * Asks for name, e-mail address and mobile number before a talk begins. The fields are bound to
 * the ChatbotForm, and ShowChatBot reads them from there, shows an error at the first one that
 * does not pass, or begins the talk.
 */
import { part, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Help } from '../../help/model';
import type { ChatbotForm } from '../model';
import { ShowChatBot } from './form';

/** Whom the assistant and the agents speak to. */
export const ContactForm = part(({ of: form, help }: { of: ChatbotForm; help: Help }) => {
  // The button and the submit of the last field share this, so both go through the same checks.
  // Help goes along because its widgetVisible is set once the talk has begun.
  const start = () => ShowChatBot(form, help);
  return (
    <Page
      title={['Interactive Messaging Center', 'مركز الرسائل التفاعلية']}
      next={<NextStep text={['Start chat', 'بدء المحادثة']} run={start} />}
    >
      <Card title={['Who are we talking to?', 'مع من نتحدث؟']}>
        <Text
          look="body"
          text={[
            'Our assistant answers at once. If you want a person, it connects you.',
            'المساعد الافتراضي يجيبك على الفور، ويمكنه تحويلك إلى أحد موظفينا.',
          ]}
        />
        <TextBox of={form} at="Name" keyboard="name" max={100} label={['Name', 'الاسم']} />
        <TextBox of={form} at="Email" keyboard="email" max={100} label={['E-mail address', 'البريد الإلكتروني']} />
        <TextBox of={form} at="PhoneNo" keyboard="phone" max={20} label={['Mobile number', 'رقم الهاتف المحمول']} submit={start} />
      </Card>
    </Page>
  );
});
