/*
 * Shows a booking form for tickets and, on a valid POST, a confirmation with a number and the
 * amount due. site reads language, day and counts, checks them against the days on sale, and shows
 * the form again with a message when a POST doesn't pass. The settings lead to the same page in
 * either language.
 */
import { clock } from '../../src/runtime/clock';
import dayjs from 'dayjs';
import { aed } from '../../src/common/amounts';
import { formatTime, inDays } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';
import { idempotent, page, sayIn } from '../page';
import type { Feature, Page } from '../serve';
import { hours, tickets } from './facts';

// Stands for the site that sells the landmark's tickets.

const title: Pair = ['Varno Frame tickets', 'تذاكر برواز فارنو'];
/**
 * Holds for each kind of ticket, not for the booking as a whole.
 */
const most = 20;
const daysAhead = 90;
/** The first and the last day for which there are tickets: today, as long as the landmark is open. */
function daysOnSale() {
  // Compares times as text, which works while both are written alike with leading zeros. The
  // closing minute itself counts as over, and sales then start tomorrow.
  const isOver = formatTime(clock.now()) >= hours[1];
  return [isOver ? 1 : 0, daysAhead].map(inDays) as [string, string];
}
/**
 * Kept in memory, so numbering starts here again after a restart.
 */
let next = 20418;

const site: Page = ({ query, form, method }) => {
  const say = sayIn(query.get('lang'));
  // A missing or empty field gives 0; text that isn't a number gives NaN, which isInteger refuses
  // below.
  const wanted = tickets.map((_, i) => Number(form.get(`count${i}`)));
  const day = form.get('day') ?? '';
  const [first, last] = daysOnSale();
  // Formatting the day again refuses what isn't a real date: 31 February comes back as a day in
  // March. In this form dates also compare correctly as text.
  const isOnSale = dayjs(day).format('YYYY-MM-DD') === day && day >= first && day <= last;
  const isPossible = wanted.every(count => Number.isInteger(count) && count >= 0 && count <= most) && isOnSale;
  const total = tickets.reduce((sum, { price }, i) => sum + price * wanted[i]!, 0);
  if (method === 'POST' && isPossible && total) {
    return page(
      say,
      title,
      `<h1>${say(['See you soon', 'نراك قريبًا'])}</h1><p>${day.split('-').reverse().join('/')}</p>
      <p>${say(['Your booking', 'رقم الحجز'])}: <code>VF-${next++}</code></p><p>${say(['To pay at the entrance', 'المبلغ المستحق عند المدخل'])}: ${say(aed(total))}</p>`,
    );
  }
  const wrong: Pair = isOnSale
    ? ['Please choose how many tickets you need.', 'يرجى اختيار عدد التذاكر.']
    : [`Please choose one of the next ${daysAhead} days.`, `يرجى اختيار أحد الأيام الـ ${daysAhead} القادمة.`];
  return page(
    say,
    title,
    `<h1>${say(title)}</h1>${method === 'POST' ? `<p class="wrong" role="alert">${say(wrong)}</p>` : ''}
    <form method="post">
      <label for="day">${say(['Day', 'يوم الزيارة'])}</label><input id="day" name="day" type="date" min="${first}" max="${last}" value="${isOnSale ? day : first}" required>
      ${tickets.map(({ kind, price }, i) => `<label for="count${i}">${say(kind)}${say([',', '،'])} ${say(aed(price))}</label><input id="count${i}" name="count${i}" type="number" inputmode="numeric" min="0" max="${most}" value="${wanted[i] || 0}" required>`).join('')}
      <button>${say(['Book', 'احجز'])}</button>
    </form>`,
  );
};

export const pages: Feature['pages'] = { '/sites/frame/tickets': idempotent(site) };
export const settings = {
  'CommonModule.BookTicket_Eng': '/sites/frame/tickets?lang=en',
  'CommonModule.BookTicket_Ar': '/sites/frame/tickets?lang=ar',
};
