/*
 * Takes the one-time code into the reservation's OTP; the next step and the card's submit both run
 * the same check, Act_VerifyOTP, which reads the code from there, while resending asks for another
 * code through SUB_CallOTP and leaves the page as it is.
 */
import { screen } from '../../../kit';
import { NextStep, Page } from '../../../layouts';
import { CodeCard } from '../../../layouts/CodeCard';
import type { DownloadDetails } from '../model';
import { Act_VerifyOTP, SUB_CallOTP } from './existing';

/** Proves that it is the applicant who cancels or changes the reservation. */
export default screen(function Code(reservation: DownloadDetails) {
  const verify = () => Act_VerifyOTP(reservation);
  return (
    <Page title={['Check Code', 'تحقق من الرمز']} next={<NextStep text={['Verification', 'تحقق']} run={verify} />}>
      <CodeCard
        of={reservation}
        at="OTP"
        max={200}
        placeholder={['Enter OTP code', 'أدخل رمز الكود']}
        onResend={() => SUB_CallOTP(reservation)}
        resendText={['Resend', 'إعادة إرسال']}
        submit={verify}
      />
    </Page>
  );
});
