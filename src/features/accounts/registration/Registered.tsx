/*
 * Tells the person that the account has been registered. It takes no data, and its one button does
 * nothing but close the screen.
 */
import { screen } from '../../../kit';
import { Card, EmptyState, NextStep, Page } from '../../../layouts';

export default screen(function Registered() {
  return (
    <Page title={['Registered Successfully', 'مسجل بنجاح']} next={<NextStep text={['Ok', 'موافق']} run={here => here.close()} />}>
      <Card>
        <EmptyState
          picture="Account_registered"
          title={['Your account has been registered successfully.', 'تم تسجيل حسابك بنجاح']}
          text={['You can sign in with it now, on every phone.', 'يمكنك الآن تسجيل الدخول به على أي هاتف.']}
        />
      </Card>
    </Page>
  );
});
