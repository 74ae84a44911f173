/*
 * Chooses between three endings of a payment from the two flags on its root: receipts, a cancelled
 * notice, or a request to check the e-mail. Receipts reads the ReceiptType children of the same
 * root. Done and GoToDashboard are exported because the wallet's status screen ends in the same
 * way.
 */
import { Button, part, screen, useScreen } from '../../../kit';
import { Card, EmptyState, Facts, NextStep, Page, ThankYou } from '../../../layouts';
import { children, open, say } from '../../../runtime';
import { ReceiptType, type PaymentConfirmRoot } from './model';

/** How a payment at the gateway has ended. */
export default screen(function Confirmation(payment: PaymentConfirmRoot) {
  // IsSuccess is looked at first and wins over IsCancelled. With neither set the outcome isn't
  // known, so Pending is shown and claims neither success nor failure.
  return (
    <Page title={['Payment Status', 'حالة الدفع']} next={<GoToDashboard />}>
      {payment.IsSuccess ? <Receipts of={payment} /> : <Card>{payment.IsCancelled ? <Cancelled /> : <Pending />}</Card>}
    </Page>
  );
});

export const GoToDashboard = () => (
  <NextStep text={['Go To Dashboard', 'الذهاب الى لوحة البيانات']} run={() => open('Main.DashBoardFooter')} />
);

export const Done = part(() => (
  <ThankYou
    title={['Payment Successfully Done', 'تمت عملية الدفع بنجاح']}
    text={['The receipt is on its way to your e-mail.', 'ستصلك نسخة من الإيصال بالبريد الإلكتروني.']}
  />
));

/** In the order of the payment. */
const NF_GetReceiptDetails = (payment: PaymentConfirmRoot) => children(payment, ReceiptType);
/**
 * One card for each receipt, keyed by its number. If the payment has no receipts, the thank-you
 * stands alone.
 */
const Receipts = screen(function Receipts(payment: PaymentConfirmRoot) {
  return (
    <>
      <Done />
      {NF_GetReceiptDetails(payment).map(({ ReceiptNo, ReceiptAmount, ReceiptDate, ServiceName, ServiceNameAR }) => (
        <Card key={ReceiptNo} title={say([ServiceName, ServiceNameAR])}>
          <Facts
            of={[
              [['Receipt Number:', 'رقم الوصل:'], ReceiptNo],
              [['Receipt Amount:', 'قيمة الوصل:'], ReceiptAmount, 'amount'],
              [['Receipt Date:', 'تاريخ الوصل:'], ReceiptDate],
            ]}
          />
        </Card>
      ))}
    </>
  );
});

/**
 * The wording stays conditional on purpose of the unknown outcome: it must not tell a person who
 * may have paid that nothing was charged.
 */
const Pending = () => (
  <EmptyState
    picture="No_notifications"
    title={['Please check you email for payment status', 'يرجى التحقق من بريدك الإلكتروني لمعرفة حالة الدفع']}
    text={[
      'If you have paid, the receipt comes there. Your payment history will show it too.',
      'إذا أتممت الدفع فسيصلك الإيصال هناك، وسيظهر أيضًا في سجل المدفوعات.',
    ]}
  />
);

/**
 * Takes its own screen from useScreen, so Back closes this one and doesn't open another.
 */
const Cancelled = part(() => {
  const here = useScreen();
  return (
    <EmptyState
      picture="Nothing_here"
      title={['The payment was not made', 'لم تتم عملية الدفع']}
      text={['You have not been charged.', 'لم يُخصم منك أي مبلغ.']}
    >
      <Button look="btnSecondary" text={['Back', 'رجوع']} run={() => here.close()} />
    </EmptyState>
  );
});
