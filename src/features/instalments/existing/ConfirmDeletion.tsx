/*
 * Asks once more before an instalment request is deleted, and shows its number so that the person
 * can tell which one it is. Confirming hands the request to ACT_Del_Installment; cancelling closes
 * the page and leaves the request as it was.
 */
import { Button, screen, Text } from '../../../kit';
import { Buttons, Card, Fact, Page } from '../../../layouts';
import type { Installment_Request } from '../model';
import { ACT_Del_Installment } from './deletion';

export default screen(function ConfirmDeletion(request: Installment_Request) {
  return (
    <Page title={['Delete the request', 'حذف الطلب']}>
      <Card>
        <Text role="heading" look="heading" text={['Are you sure want to delete the request?', 'هل أنت متأكد من أنك تريد حذف الطلب؟']} />
        <Fact label={['Request No', 'رقم الطلب']} value={request.Req_No} />
        <Buttons>
          <Button
            roles={['Administrator', 'User', 'Anonymous', 'QuoravelAdmin']}
            text={['Confirm', 'تأكيد']}
            run={() => ACT_Del_Installment(request)}
          />
          <Button look="btnSecondary" text={['Cancel', 'إلغاء']} run={here => here.close()} />
        </Buttons>
      </Card>
    </Page>
  );
});
