import { useState } from 'react';
import { screen, WebFrame } from '../../../kit';
import { Failed } from '../../../layouts';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import type { PaymentOvikResponse } from './model';

/** The gateway's own page; its link back to the app ends it. */
export default screen(function Gateway({ Pgredirecturl }: PaymentOvikResponse) {
  const [isAway, tell] = useState(false);
  return (
    <HeaderLayout title={['Payment', 'الدفع']} scroll="none">
      {isAway
        ? <Failed again={() => tell(false)} />
        : <WebFrame look="flexMain" label={['Payment page', 'صفحة الدفع']} address={Pgredirecturl} failed={() => tell(true)} />}
    </HeaderLayout>
  );
});
