import { Button, Container, screen, WebFrame } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import '../../layouts/look';
import { openAddress } from '../../runtime/device/addresses';
import type { UIP } from './model';

/** A page of the government. It may refuse to be shown inside the app, so it also opens outside. */
export default screen(function InteractivePlatform({ url }: UIP) {
  return (
    <HeaderLayout title={['City platform', 'المنصة التفاعلية']}>
      <Container look="pageInside">
        <Button look="btnSecondary" icon="external-link" text={['Open outside the app', 'فتح خارج التطبيق']} run={() => openAddress(url)} />
      </Container>
      <WebFrame address={url} label={['Interactive platform', 'المنصة التفاعلية']} look="WebViewContainerPlayground" />
    </HeaderLayout>
  );
});
