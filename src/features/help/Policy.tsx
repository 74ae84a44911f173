/*
 * Shows the privacy policy, followed by ways to report a breach and to decide about one's data.
 * The sections are loaded through Articles, which shows its own loading card, so the contact rows
 * don't wait for them. Rows whose setting is blank are left out.
 */
import { screen, useSource } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import { setting } from '../../runtime';
import { Articles } from './Articles';
import { PP_RetM } from './model';
import { ACT_DraftMail, ACT_DraftMailChoice, ACT_OpenPhoneNumber, ACT_OpenURL, ACT_OpenWhatsApp } from './policies';

/**
 * Defined outside the component, so useSource receives the same function at every drawing.
 */
const policy = () => PP_RetM();

export default screen(function Policy() {
  // This number serves two rows. Calling needs nothing else, but the message row also needs
  // Main.MESSENGER_SEND_URL: with a number and no such address, only the call is offered.
  const number = setting('Main.PrivacyBreachNumber');
  const mail = setting('Main.PrivacyBreachMailID');
  const choices = setting('Main.PrivacyChoiceMail');
  return (
    <Page title={['Privacy Policy', 'سياسة الخصوصية']}>
      <Articles of={useSource(policy)} />
      <Card title={['Report a breach of privacy', 'الإبلاغ عن انتهاك للخصوصية']}>
        <Entries>
          {number && <Entry icon="phone" title={['Call', 'اتصال']} line={number} run={ACT_OpenPhoneNumber} />}
          {number && setting('Main.MESSENGER_SEND_URL') && (
            <Entry
              icon="message-circle"
              title={['Message', 'رسالة']}
              line={['With the messenger on your phone', 'عبر تطبيق المراسلة في هاتفك']}
              run={ACT_OpenWhatsApp}
            />
          )}
          {mail && <Entry icon="mail" title={['E-mail', 'البريد الإلكتروني']} line={mail} run={ACT_DraftMail} />}
        </Entries>
      </Card>
      <Card title={['Decide about your data', 'التحكم في بياناتك']}>
        <Entries>
          {choices && <Entry icon="mail" title={['Write to us', 'راسلنا']} line={choices} run={ACT_DraftMailChoice} />}
          {setting('Main.PrivacyQZURL') && (
            <Entry icon="globe" title={['Read more on our website', 'اقرأ المزيد في موقعنا']} run={ACT_OpenURL} />
          )}
        </Entries>
      </Card>
    </Page>
  );
});
