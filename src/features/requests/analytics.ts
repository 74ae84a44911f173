import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import type { Root } from './model';

/** Records under the service's heading what a person does with a request for it. */
export function logStep(ScreenName: string, { Service_Header_En = '' }: Root) {
  const label = Service_Header_En.trim().replaceAll(' ', '_').slice(0, 32);
  SUB_SetScreenName_Firebase(ScreenName, label, label);
}
