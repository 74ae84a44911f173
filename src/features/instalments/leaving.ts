import { refresh } from '../../runtime';
import { stack } from '../../runtime/screens/stack';
import { ACT_LoadDashBoard_Modified } from '../dashboard/home/loading';

/** What has been sent or deleted leaves no screen to go back to, and the dashboard counts anew. */
export function leaveRequest() {
  stack.filter(({ name }) => /^Smart_Installments\.|^Main\.Notification_QZ247/.test(name)).forEach(screen => screen.close());
  refresh(ACT_LoadDashBoard_Modified);
}
