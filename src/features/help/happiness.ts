/*
 * Notes the visit for analytics and builds the happiness meter's object, whose key comes from a
 * secret setting that has to be awaited.
 */
import { create, secretSetting, setting } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { HappinessMeter } from './model';

export async function Act_HappinessMeter() {
  SUB_SetScreenName_Firebase('Happiness_Meter', 'More_Menu', 'More_Menu');
  return create(HappinessMeter, {
    URL: setting('CommonModule.HAPPINESS_METER'),
    secretKey: await secretSetting('CommonModule.HAPPINESS_METER_SECRETKEY'),
  });
}
