/*
 * Frames the page at LandReg_URL, taken from the configuration that the screen is opened with,
 * under bilingual titles.
 */
import { screen } from '../../kit';
import { SitePage } from '../../layouts/SitePage';
import type { ZenmoridaConfiguration } from './model';

/** The land register's own site. */
export default screen(function LandRegistration(site: ZenmoridaConfiguration) {
  return <SitePage title={['Land Registration', 'تسجيل الأرض']} label={['Land register', 'السجل العقاري']} address={site.LandReg_URL} />;
});
