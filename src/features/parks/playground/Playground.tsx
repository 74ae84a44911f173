/*
 * Shows the address held by the WebView object inside a site page with fixed titles. CreateWebView
 * puts that address together beforehand.
 */
import { screen } from '../../../kit';
import { SitePage } from '../../../layouts/SitePage';
import type { WebView } from './model';

/** The booking site. */
export default screen(function Playground({ URL }: WebView) {
  return (
    <SitePage title={['Leisure, Park & Tour', 'الترفيه ، الحديقة والجولة']} label={['Playground booking', 'حجز ملعب']} address={URL} />
  );
});
