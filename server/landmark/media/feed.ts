/*
 * Serves a page of fixed posts and gives the app its address as a setting. The address is both the
 * key of the page and the value of the setting, so the two can't drift apart.
 */
import type { Pair } from '../../../src/runtime/language';
import { page, sayIn } from '../../page';
import type { Feature } from '../../serve';
import { photo } from './photos';

// Stands for the landmark's page in a social network. Each post is written in both languages.

const address = '/sites/frame/instagram';
const posts: readonly (readonly [string, Pair])[] = [
  [photo('festival', 2), ['Good night, Varno.', 'تصبحين على خير يا فارنو.']],
  [photo('visitors', 1), ['Three generations, one view. Thank you, Hamad.', 'ثلاثة أجيال وإطلالة واحدة. شكرًا يا حمد.']],
  [photo('deck', 4), ['150 metres above the street. Who looks down?', 'على ارتفاع 150 مترًا. من يجرؤ على النظر إلى الأسفل؟']],
  [photo('garden', 0), ['The garden at nine in the morning.', 'الحديقة في التاسعة صباحًا.']],
];

export const pages: Feature['pages'] = {
  [address]: ({ headers }) => {
    // The first two letters of the header decide, such as ar from ar-AE; without a header it is
    // empty text. This affects what say returns, while the posts show both languages regardless.
    const say = sayIn(String(headers['accept-language'] ?? '').slice(0, 2));
    const title: Pair = ['Varno Frame on Instagram', 'برواز فارنو على Instagram'];
    return page(
      say,
      title,
      `<h1>${say(title)}</h1>${posts
        .map(
          ([picture, [english, arabic]]) =>
            `<img src="${picture}" alt="" style="width:100%;border-radius:14px;margin:12px 0 4px"><p lang="en" dir="ltr" style="margin:0">${english}</p><p lang="ar" dir="rtl">${arabic}</p>`,
        )
        .join('')}`,
    );
  },
};
export const settings = { 'CommonModule.KX_Instagram': address };
