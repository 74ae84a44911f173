import { screen } from '../../../kit';
import type { Response_Body } from './model';
import { SentPage } from './SentPage';

export default screen(({ ExternalTranasactionId }: Response_Body) => <SentPage number={ExternalTranasactionId} />);
