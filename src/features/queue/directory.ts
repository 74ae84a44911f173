/*
 * Loads the lookup data and the person's tickets into one PZOptions, opens the directory on it,
 * and picks from it the services to list for each body. Ds_Services reads both the root and the
 * keyword from that same object, so a new keyword needs no new call, just a refresh of the
 * options. The root has to be in place before the directory opens.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { child, create, language, log, message, open, refresh, withProgress } from '../../runtime';
import { bodies, type BodyCode } from './bodies';
import { Act_GetLookUpData, MyTickets, PZOptions, Services2, type Service } from './model';

export const tellDown = () => message(['Service is down, please try again', 'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى']);

/** Opens the directory of all services for which people take a number. */
export const Nav_to_Parvolo = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('ParvoloBook', 'Services', 'Parvolo');
    const options = create(PZOptions, { Services: 'All' });
    // Both calls run side by side. The catch covers the tickets alone: without them the directory
    // still opens, while an empty root ends in the message that the service is down.
    const [root] = await Promise.all([
      Act_GetLookUpData(),
      findTickets(options).catch(error => log.warning('The person’s tickets are missing', error)),
    ]);
    if (!root) return tellDown();
    options.PZOptions_Root = root;
    open('ParvoloModule.Parvolo_All', options);
  });

export async function findTickets(options: PZOptions) {
  const tickets = await MyTickets();
  // An empty list counts as known. No list at all throws before the assignment, so AreTicketsKnown
  // isn't set.
  if (!tickets) throw new Error('The tickets did not come');
  Object.assign(options, { PZOptions_IssuedTicket: tickets, AreTicketsKnown: true });
}

/** The services of a body whose names hold the keyword; of several with one name the first. */
export function Ds_Services({ SearchKey: keyword = '', PZOptions_Root }: PZOptions, body: BodyCode) {
  SUB_SetScreenName_Firebase(`PZ_${body}values`, 'Parvolo', 'Home');
  const all = bodies[body].servicesIn(child(PZOptions_Root, Services2));
  const isMeant = ({ Name = '', ArabicName = '' }: Service) =>
    language.code === 'ar' ? ArabicName.includes(keyword) : Name.toUpperCase().includes(keyword.toUpperCase());
  // Twins are found by the English name in the whole list, before the keyword counts and in Arabic
  // too. With the names A, B, A the third has place 2 but findIndex gives 0, so it drops out.
  return all.filter((each, place) => all.findIndex(({ Name }) => Name === each.Name) === place && isMeant(each));
}
/** Narrows all lists down. */
export const Act_SearchForKeyword = (options: PZOptions) => refresh(options);
