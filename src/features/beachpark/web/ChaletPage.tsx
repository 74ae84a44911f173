/*
 * Chooses the source by language and shows the page at once. The address comes from a server call,
 * so it is undefined until that has answered.
 */
import { screen, useSource } from '../../../kit';
import { SitePage } from '../../../layouts/SitePage';
import { say } from '../../../runtime';
import { DS_ConfigUrl_Chalet_Ar, DS_ConfigUrl_Chalet_En } from './pages';

/** The chalets on the park's own website. */
export default screen(function ChaletPage() {
  const address = useSource(say([DS_ConfigUrl_Chalet_En, DS_ConfigUrl_Chalet_Ar]))?.Sorvel_ChaletUrl;
  return (
    <SitePage title={['Book Chalet', 'حجز الشاليه']} label={['Chalets', 'الشاليهات']} look="WebViewContainerforChalet" address={address} />
  );
});
