/*
 * Asks for the identity card and shows who was found before a code is sent. The fields report to
 * changeCard and OCH_EmiratesID, and the screen takes its result from the form: once there is a
 * mobile number, the name and the good news appear.
 */
import { screen } from '../../kit';
import { Card, NextStep, Page, Status, Steps } from '../../layouts';
import { IdentityFields } from '../../layouts/IdentityFields';
import { ACT_DSS_CommitTrevikLogin_OTP_Object, changeCard, OCH_EmiratesID } from './applying';
import type { Trevik_Login } from './model';

/** Whether somebody can have a card goes by their identity card. */
export default screen(function Application(form: Trevik_Login) {
  const next = <NextStep text={['Send me a code', 'أرسل الرمز']} run={() => ACT_DSS_CommitTrevikLogin_OTP_Object(form)} />;
  // A number ending in 4567 shows just those four digits. A missing or empty one hides the whole
  // card below.
  const ending = form.mobile?.slice(-4);
  return (
    <Page title={['Welcome to Trevik', 'مرحبًا بك في بطاقة البناء']} next={next}>
      <Steps at={1} of={2} title={['Who is the card for?', 'لمن البطاقة؟']} />
      <IdentityFields of={form} onCardChange={() => changeCard(form)} onChange={() => OCH_EmiratesID(form)} />
      {ending && (
        <Card
          title={[form.name ?? '', form.nameAr ?? '']}
          note={[`The code goes to the mobile number that ends in ${ending}.`, `سنرسل الرمز إلى رقم الهاتف المحمول المنتهي بـ ${ending}.`]}
        >
          <Status is="Done" text={['You can have the card', 'يمكنك الحصول على البطاقة']} />
        </Card>
      )}
    </Page>
  );
});
