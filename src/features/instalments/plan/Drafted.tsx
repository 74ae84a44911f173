/*
 * Thanks for a saved draft; sending sets the Req_No shown here before it opens the screen.
 */
import { screen } from '../../../kit';
import type { Installment_Request } from '../model';
import { Thanks } from './Thanks';

export default screen(function Drafted(request: Installment_Request) {
  return <Thanks of={request} text={['Your request has been Drafted successfully', 'تم حفظ طلبك كمسودة']} />;
});
