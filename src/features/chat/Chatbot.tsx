/*
 * Shows the contact form until there is a talk for the current form, and the conversation after
 * that. The choice rests on the form, on help.widgetVisible and on the form that the shared talk
 * holds.
 */
import { useEffect } from 'react';
import { AboveKeyboard, screen, useSource } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { followKeyboard } from '../../runtime/device/keyboard';
import type { Help } from '../help/model';
import { ContactForm } from './form/ContactForm';
import { CreateForm } from './form/form';
import { Conversation } from './talk/Conversation';
import { talk } from './talk/talk';

/** Who is talking, then the talk. */
export default screen(function Chatbot(help: Help) {
  const form = useSource(CreateForm);
  // The effect hands back what followKeyboard returns, for React to clean up with. The header
  // loses its title while the keyboard is up.
  useEffect(() => followKeyboard(isUp => void (help.kbVisible = isUp)), [help]);
  const hasTalk = help.widgetVisible && (!form || talk.form === form); // a kept one may be gone by now
  if (!hasTalk) return form && <ContactForm of={form} help={help} />;
  return (
    <AboveKeyboard>
      <HeaderLayout scroll="none" title={help.kbVisible ? undefined : ['Interactive Messaging Center', 'مركز الرسائل التفاعلية']}>
        {form && <Conversation of={form} />}
      </HeaderLayout>
    </AboveKeyboard>
  );
});
