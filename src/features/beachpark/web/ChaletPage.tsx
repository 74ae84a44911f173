import { screen, useSource, WebFrame } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say } from '../../../runtime';
import { isWebPage } from '../../../runtime/device/addresses';
import { DS_ConfigUrl_Chalet_Ar, DS_ConfigUrl_Chalet_En } from './pages';

/** The chalets on the park's own website. */
export default screen(function ChaletPage() {
  const address = useSource(say([DS_ConfigUrl_Chalet_En, DS_ConfigUrl_Chalet_Ar]))?.Sorvel_ChaletUrl;
  return (
    <HeaderLayout title={['Book Chalet', 'حجز الشاليه']} scroll="none">
      {address && isWebPage(address) && <WebFrame look="WebViewContainerforChalet" style={{ flex: 1 }} address={address} label={['Chalets', 'الشاليهات']} />}
    </HeaderLayout>
  );
});
