/*
 * Draws the second and last step of a request: a card for each required document, one for delivery
 * on paper, and the costs with two ways to pay. The cards write into the same request and its
 * documents, and the payment actions receive that request, so nothing has to be gathered up before
 * paying. Prices come from costOf.
 */
import { aed } from '../../../common/amounts';
import { Button, CheckBox, IconButton, part, screen, Text } from '../../../kit';
import { Buttons, Card, Fact, NextStep, Page, Status, Steps, Sum } from '../../../layouts';
import { PickPdf } from '../../../layouts/PickPdf';
import { say, type Pair } from '../../../runtime';
import { bind } from '../../../widgets/widget';
import { longest } from '../limits';
import { DOC_Change, getRequiredDocs, shareTemplate, Show_Attachment_Preview, Show_Template_NOC } from './documents';
import type { AttachementDTO, SitePlanInputDTO } from './model';
import { ACT_PayNow, ACT_PayOther, costOf, NAV_DeliveryDetails } from './sending';

/** The documents that the request needs, how its paper comes, and what it costs. */
export default screen(function Documents(request: SitePlanInputDTO) {
  // The sums are not added up here. The courier's row is hidden while deliverByCourier is off, so
  // total has to leave that fee out then, or the rows would not match it.
  const { plan, courier, total } = costOf(request);
  return (
    <Page
      title={['Request to Issue unified site plans', 'طلب إصدار الخارطة الموقعيّة الموحّدة']}
      next={<NextStep label={['To pay', 'المبلغ المستحق']} price={total} text={['Pay now', 'ادفع الآن']} run={() => ACT_PayNow(request)} />}
    >
      <Steps at={2} of={2} title={['Documents and payment', 'المستندات والدفع']} />
      {getRequiredDocs(request).map(document => (
        <Document key={document.Doc_type} of={document} />
      ))}
      <Delivery of={request} />
      <Card title={['What it costs', 'الرسوم']}>
        <Sum label={['Site plan', 'الخارطة الموقعية']} of={plan} />
        {request.deliverByCourier && <Sum label={['Courier', 'التوصيل']} of={courier} />}
        <Sum isTotal label={['Total', 'المبلغ الإجمالي']} of={total} />
        <Text
          look="note"
          text={[
            'You can also take the voucher and pay it elsewhere, or let somebody else pay.',
            'يمكنك أيضًا الحصول على سند الدفع لسداده في مكان آخر أو ليسدده غيرك.',
          ]}
        />
        <Button look="btnSecondary" text={['Pay another way', 'الدفع بطريقة أخرى']} run={() => ACT_PayOther(request)} />
      </Card>
    </Page>
  );
});

/**
 * Doc decides what the card offers. Without it the card says Required and has the picker at its
 * foot, along with the form to sign if Has_template is set. With it the picker moves into the
 * card's controls as Change, next to the preview.
 */
const Document = part(({ of: document }: { of: AttachementDTO }) => {
  const { Name_en = '', Name_ar = '', Doc, Doc_id, Has_template } = document;
  // Several cards carry the same buttons, so the label adds the document's name: Change for a
  // document named Passport becomes "Change: Passport".
  const named = ([english, arabic]: Pair): Pair => [`${english}: ${Name_en}`, `${arabic}: ${Name_ar}`];
  // One picker serves both places. The file goes into Doc through the binding, and DOC_Change then
  // clears the id of the document on file. The limit is 5 megabytes.
  const pick = (text: Pair) => (
    <PickPdf
      isSmall={!!Doc}
      into={bind(document, 'Doc')}
      most={longest.document}
      text={text}
      label={named(text)}
      onPicked={() => DOC_Change(document)}
    />
  );
  const controls = Doc && (
    <>
      {pick(['Change', 'تعديل'])}
      <IconButton icon="eye" label={named(['View', 'عرض'])} run={() => Show_Attachment_Preview(document)} />
    </>
  );
  // Doc_id tells two kinds of attached file apart: a nonzero id means the city had it already,
  // while 0 or none means it was picked here.
  return (
    <Card title={say([Name_en, Name_ar])} more={controls}>
      {!Doc ? (
        <Status is="Waits" text={['Required', 'مطلوب']} />
      ) : (
        <Status is="Done" text={Doc_id ? ['We have it already', 'موجود لدينا'] : ['Attached', 'مرفق']} />
      )}
      {Has_template && !Doc && (
        <>
          <Text look="body" text={['The owner of the plot fills in this form and signs it.', 'يعبئ مالك الأرض هذا النموذج ويوقعه.']} />
          <Buttons>
            <Button look="btnSecondary" icon="eye" text={['See the form', 'عرض النموذج']} run={Show_Template_NOC} />
            <Button look="btnSecondary" icon="share-2" text={['Share it', 'مشاركة']} run={shareTemplate} />
          </Buttons>
        </>
      )}
      {!Doc && pick(['Choose a PDF file', 'اختيار ملف PDF'])}
    </Card>
  );
});

/**
 * Ticking, unticking and the Change button all lead to NAV_DeliveryDetails, so that function has
 * to cope with deliverByCourier being on or off.
 */
const Delivery = part(({ of: request }: { of: SitePlanInputDTO }) => {
  const { deliverByCourier, Delivery_name, Delivery_mobile, Delivery_address } = request;
  // The label names this fee before the box is ticked, so costOf must give the courier's price
  // even while deliverByCourier is off.
  const fee = aed(costOf(request).courier);
  const change = deliverByCourier && <Button look="cardControl" text={['Change', 'تعديل']} run={() => NAV_DeliveryDetails(request)} />;
  // Empty parts are filtered out before joining, so a name without a mobile number stands alone,
  // with no comma after it.
  return (
    <Card title={['On paper too?', 'هل تريد نسخة ورقية؟']} more={change}>
      <CheckBox
        of={request}
        at="deliverByCourier"
        label={[`By courier, for ${fee[0]} more`, `مع مندوب التوصيل، رسوم إضافية: ${fee[1]}`]}
        onChange={() => NAV_DeliveryDetails(request)}
      />
      {deliverByCourier && (
        <>
          <Fact label={['To', 'إلى']} value={[Delivery_name, Delivery_mobile].filter(Boolean).join(say([', ', '، ']))} />
          <Fact label={['Address', 'العنوان']} value={Delivery_address} />
        </>
      )}
    </Card>
  );
});
