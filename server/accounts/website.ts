/*
 * Serves the terms and the privacy policy as web pages, from the entries that the help section
 * holds. article takes the entries and the titles once, when the module loads, and returns the
 * handler that builds the page. English and Arabic stand on one page, so no language is asked for.
 */
import { escaped, type Feature } from '../serve';
import { policy, terms } from '../help/policies';
import { page, sayIn } from '../page';

/** Two pages of the city's public web site, in both languages. */
const article =
  (entries: typeof terms, [english, arabic]: readonly [string, string]) =>
  () =>
    page(
      sayIn('en'),
      [english, arabic],
      `<h1>${english}</h1>${entries.map(({ HeaderEN, BodyEN }) => `<h2>${escaped(HeaderEN)}</h2><p>${escaped(BodyEN)}</p>`).join('')}
    <div lang="ar" dir="rtl"><h1>${arabic}</h1>${entries.map(({ HeaderAR, BodyAR }) => `<h2>${escaped(HeaderAR)}</h2><p>${escaped(BodyAR)}</p>`).join('')}</div>`,
    );

export const pages: Feature['pages'] = {
  '/website-policies/terms-and-conditions/': article(terms, ['Terms and conditions', 'الشروط والأحكام']),
  '/website-policies/security-privacy/': article(policy, ['Security and privacy', 'الأمن والخصوصية']),
};
export const settings = {
  'UserManagement.Const_WebSite': '',
  'UserManagement.Const_OTP': '1234',
};
