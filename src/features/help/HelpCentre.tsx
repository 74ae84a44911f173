/*
 * Shows one help section at a time, going by the flags on the shared help object: feedback, chat,
 * questions or support. The ways to help at the top are given the actions for each section. The
 * submit button belongs to the page rather than to the forms, so this code also decides what it
 * sends.
 */
import { part, screen, useNew, WebFrame } from '../../kit';
import { Card, Entries, Entry, NextStep, Page } from '../../layouts';
import { say, setting } from '../../runtime';
import { ACT_ChatBotErrorHandling, ACT_FAQ_Help, ACT_Feedback_Help, ACT_Support_Help, IVK_ContactUs_New } from './centre';
import { ACT_ContactUs_Call_Help } from './contact';
import { WaysToHelp } from './WaysToHelp';
import { ACT_Feedback_SaveAndSendMail_2_ar, ACT_Feedback_SaveAndSendMail_2_en, DSS_Feedback } from './feedback';
import { FeedbackForm } from './FeedbackForm';
import type { Help } from './model';
import { Questions } from './Questions';
import { ACT_Support_SaveSendMailMenu_ar, ACT_Support_SaveSendMailMenu_en, DS_Support } from './support';
import { SupportForm } from './SupportForm';

/** Answers first, then a person to write to or to call. What was typed stays while somebody looks at another section. */
export default screen(function HelpCentre(help: Help) {
  // Both forms' objects are made here, whichever section is open, because a form drawn further
  // down goes away when its section does.
  const feedback = useNew(() => DSS_Feedback(help));
  const support = useNew(() => DS_Support(help));
  // Picks the action and the sent state for the open form, and with neither form open there is no
  // button. The language chooses the function, and bind fixes its arguments: in Arabic with
  // IsSupport set, a tap runs ACT_Support_SaveSendMailMenu_ar with support. If both flags were
  // set, feedback would win.
  const send = help.IsFeedback
    ? {
        isSent: feedback.IsDisable,
        run: say([ACT_Feedback_SaveAndSendMail_2_en, ACT_Feedback_SaveAndSendMail_2_ar]).bind(undefined, feedback, help),
      }
    : help.IsSupport && {
        isSent: support.IsDisable,
        run: say([ACT_Support_SaveSendMailMenu_en, ACT_Support_SaveSendMailMenu_ar]).bind(undefined, support),
      };
  return (
    <Page
      title={['Help Center', 'المساعدة والأسئلة الشائعة']}
      next={send && <NextStep text={['Submit', 'إرسال']} disabled={send.isSent} run={send.run} />}
    >
      <WaysToHelp of={help} feedback={ACT_Feedback_Help} questions={ACT_FAQ_Help} support={ACT_Support_Help} contact={IVK_ContactUs_New} />
      {help.IsFeedback && <FeedbackForm of={feedback} />}
      {help.IsChat && help.UrlHolder && (
        <WebFrame address={help.UrlHolder} label={['Chat', 'محادثة']} look="WebViewContainerChatBot" onError={ACT_ChatBotErrorHandling} />
      )}
      {help.IsFaq && <Questions />}
      {help.IsSupport && <SupportForm of={support} />}
      {(help.IsFeedback || help.IsSupport) && setting('CommonModule.Contact_Us') && <CallUs />}
    </Page>
  );
});

const CallUs = part(() => (
  <Card>
    <Entries>
      <Entry
        icon="phone"
        title={['Contact Center', 'مركز الاتصال']}
        line={setting('CommonModule.Contact_Us')}
        run={ACT_ContactUs_Call_Help}
      />
    </Entries>
  </Card>
));
