import { useState } from 'react';
import { screen, WebFrame } from '../../../kit';
import { Failed } from '../../../layouts';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import type { WebView } from './model';

/** The booking site. */
export default screen(function Playground({ URL }: WebView) {
  const [isAway, tell] = useState(false);
  return (
    <HeaderLayout title={['Leisure, Park & Tour', 'الترفيه ، الحديقة والجولة']} scroll="none">
      {isAway
        ? <Failed again={() => tell(false)} />
        : <WebFrame look="flexMain" label={['Playground booking', 'حجز ملعب']} address={URL} failed={() => tell(true)} />}
    </HeaderLayout>
  );
});
