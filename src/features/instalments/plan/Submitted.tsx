/*
 * Thanks for a submitted request, new or modified; sending sets its Req_No before opening the
 * screen.
 */
import { screen } from '../../../kit';
import type { Installment_Request } from '../model';
import { Thanks } from './Thanks';

export default screen(function Submitted(request: Installment_Request) {
  return <Thanks of={request} text={['Your request has been submitted successfully', 'تم تقديم طلبك بنجاح']} />;
});
