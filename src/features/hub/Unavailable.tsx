import { part } from '../../kit';
import { Nothing, Page } from '../../layouts';
import type { Pair } from '../../runtime';

/** Stands for a service that the app doesn't know. */
export default part(({ title = ['Services', 'الخدمات'] }: { title?: Pair; of?: any }) => (
  <Page title={title}>
    <Nothing
      picture="Nothing_found"
      title={['This service is not available in the app yet.', 'هذه الخدمة غير متوفرة في التطبيق بعد.']}
      text={['You find all other services under “Services”.', 'تجد بقية الخدمات في صفحة «الخدمات».']}
    />
  </Page>
));
