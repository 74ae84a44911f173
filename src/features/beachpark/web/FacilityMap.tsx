import { screen, useNew, WebFrame } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say } from '../../../runtime';
import { isWebPage } from '../../../runtime/device/addresses';
import { DS_ConfigUrl_Facility_Ar, DS_ConfigUrl_Facility_En } from './pages';

/** The map of what can be booked, on the park's own website. */
export default screen(function FacilityMap() {
  const { Sorvel_FacilityUrl: address } = useNew(say([DS_ConfigUrl_Facility_En, DS_ConfigUrl_Facility_Ar]));
  return (
    <HeaderLayout title={['Book Your Ticket', 'احجز تذكرتك']} scroll="none">
      {isWebPage(address) && <WebFrame look="WebViewContainerChatBotnew" style={{ flex: 1 }} address={address} label={['Map of the park', 'خريطة الحديقة']} />}
    </HeaderLayout>
  );
});
