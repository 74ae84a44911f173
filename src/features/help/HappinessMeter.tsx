/*
 * Shows the happiness survey in a widget under the page header. The address and the key come from
 * a source when the page is drawn, while the store links come from the settings and the remaining
 * values are fixed.
 */
import { Container, part, screen, useSource } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { say, setting } from '../../runtime';
import { HappinessMeterPluggableWidget } from '../../widgets/HappinessMeterPluggableWidget';
import { bind } from '../../widgets/widget';
import { Act_HappinessMeter } from './happiness';

/** How happy people are with the city, as the government asks them. */
export default screen(function HappinessMeter() {
  return (
    <HeaderLayout title={['Happiness Meter', 'مؤشر السعادة']} scroll="none">
      <Vote />
    </HeaderLayout>
  );
});

const Vote = part(() => {
  const meter = useSource(Act_HappinessMeter);
  // Until the source gives an address, the space under the header stays empty; the widget is never
  // built without one.
  if (!meter?.URL) return null;
  return (
    <Container look="WebViewContent">
      <HappinessMeterPluggableWidget
        happinessMeterUrl={bind(meter, 'URL')}
        secretKey={bind(meter, 'secretKey')}
        serviceProvider="QZ"
        clientID="qzbeatuser"
        applicationID="QZAPP"
        applicationURL={setting('CommonModule.ANDROID_STORE_URL')}
        applicationURLIOS={setting('CommonModule.IOS_STORE_URL')}
        appLanguage={say(['en', 'ar'])}
        themeColor="E04912"
        errorMessage={say(['Try again, Later', 'يرجى المحاولة لاحقًا'])}
      />
    </Container>
  );
});
