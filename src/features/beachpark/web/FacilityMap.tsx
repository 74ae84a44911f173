import { screen, useNew } from '../../../kit';
import { SitePage } from '../../../layouts/SitePage';
import { say } from '../../../runtime';
import { DS_ConfigUrl_Facility_Ar, DS_ConfigUrl_Facility_En } from './pages';

/** The map of what can be booked, on the park's own website. */
export default screen(function FacilityMap() {
  const { Sorvel_FacilityUrl } = useNew(say([DS_ConfigUrl_Facility_En, DS_ConfigUrl_Facility_Ar]));
  return (
    <SitePage
      title={['Book Your Ticket', 'احجز تذكرتك']}
      label={['Map of the park', 'خريطة الحديقة']}
      look="WebViewContainerChatBotnew"
      address={Sorvel_FacilityUrl}
    />
  );
});
