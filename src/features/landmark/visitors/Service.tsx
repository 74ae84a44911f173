/*
 * Shows a service in two cards: what it is, and a form to ask for it. The description is split by
 * the server, and until the pieces are there the first card shows a loading mark. The form object
 * lives as long as the screen; the fields write into it and the next step hands it, with the
 * service and the screen itself, to ACT_RequestForm_SaveForm, which checks, sends and closes.
 */
import { Button, screen, Text, TextBox, useNew, useSource } from '../../../kit';
import { BulletList, Card, Loading, NextStep, Page } from '../../../layouts';
import { SenderFields } from '../../../layouts/SenderFields';
import { ACT_RequestForm_SaveForm, DS_RequestForm_FillForm } from './request';
import { Act_SplitDescription, NAV_TermsCond_Visitor, type Service as One } from './services';

/** One service, and the form that asks for it. */
export default screen(function Service(service: One) {
  const form = useNew(DS_RequestForm_FillForm);
  // The first piece is the opening paragraph and the rest become bullets. With pieces A, B, C the
  // text is A and the list is B and C. An empty result still counts as loaded, because an empty
  // array is truthy, so the loading mark goes away.
  const pieces = useSource(Act_SplitDescription, service);
  return (
    <Page
      title={service.Title ?? ''}
      next={<NextStep text={['Send', 'إرسال']} run={here => ACT_RequestForm_SaveForm(form, service, here)} />}
    >
      <Card>
        {pieces ? (
          <>
            <Text look="body" text={pieces[0]} />
            <BulletList mark="dot" of={pieces.slice(1)} />
          </>
        ) : (
          <Loading />
        )}
        <Button
          look="btnSecondary"
          icon="external-link"
          text={['Terms and conditions', 'الشروط والأحكام']}
          run={() => NAV_TermsCond_Visitor(service)}
        />
      </Card>
      <Card title={['Write to us', 'اكتب لنا']}>
        <TextBox of={form} at="Comment" lines={4} max={2000} label={['What do you need?', 'ما الذي تحتاج إليه؟']} />
        <SenderFields of={form} nameAt="Name" />
      </Card>
    </Page>
  );
});
