import { screen, useSource } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import type { Help } from '../help/model';
import { ContactForm } from './form/ContactForm';
import { CreateForm } from './form/form';
import { Conversation } from './talk/Conversation';

export default screen(function Chatbot(help: Help) {
  const form = useSource(CreateForm);
  if (!help.widgetVisible) return form && <ContactForm of={form} help={help} />;
  return (
    <HeaderLayout scroll="none" title={help.kbVisible ? undefined : ['Interactive Messaging Center', 'مركز الرسائل التفاعلية']}>
      {form && <Conversation of={form} />}
    </HeaderLayout>
  );
});
