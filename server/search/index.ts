import {
  GlobalSearch_NP,
  ImageSearch_JsonObject,
  ImageSearch_Root,
  ImageSearch_Services,
  Search_Global_NP,
} from '../../src/features/search/model';
import * as model from '../../src/features/search/model';
import { create } from '../../src/runtime/objects';
import { seenOn, type Seen } from '../sight';
import { answers } from '../serve';
import { belongings, speaksArabic, type Session } from '../sessions';
import { areWithin, normalizeText } from '../writing';
import { find, hits } from './hits';

/** Among all that is found: where a page of the app fits the words, a service that comes near them isn't meant. */
const findServices = (words: string) => find(words).flatMap(hit => ('service' in hit ? hit.service : []));

const most = { hits: 30, suggestions: 6, kept: 8, letters: 100 };
const isArabic = (text: string) => /\p{Script=Arabic}/u.test(text);

/** The service for what is on a photo; a cup is nothing that the city takes care of. */
const servicesFor: Record<Seen, string[]> = { bin: ['168'], cat: ['186'], cup: [] };

/** What was searched on each device, the latest first, whoever used it. */
const searchedOn = belongings(
  (): string[] => [],
  ({ device }) => device,
);

const asWords = (keyword: string) => create(GlobalSearch_NP, { keyword });
/** Whoever has tapped a suggestion reads it in the language of the app; their own words stay as they are. */
const inTheirs = (session: Session) => (words: string) =>
  hits.find(({ name }) => name.some(own => normalizeText(own) === normalizeText(words)))?.name[speaksArabic(session) ? 1 : 0] ?? words;

export const actions = answers(model, {
  ACT_GetImageSearchRespons_REST({ mediaType, SearchKey = '' }) {
    const seen = mediaType === 'photo' ? seenOn(SearchKey) : undefined;
    if (mediaType === 'photo' && !seen) return undefined;
    const numbers = seen ? servicesFor[seen] : findServices(SearchKey);
    const root = create(ImageSearch_Root);
    const found = create(ImageSearch_Services, { ImageSearch_Services_ImageSearch_Root: root });
    for (const UniqueNumber of numbers.slice(0, most.hits))
      create(ImageSearch_JsonObject, { UniqueNumber, ImageSearch_JsonObject_ImageSearch_Services: found });
    return root;
  },

  GlobalSearchFetch: ({ Key = '' }) =>
    find(Key)
      .slice(0, most.hits)
      .map((hit, i) => {
        const labels = { Label_EN: hit.name[0], Label_AR: hit.name[1], Rank: i + 1 };
        return create(Search_Global_NP, 'id' in hit ? { ...labels, APP_ID: hit.id, App: hit.app } : { ...labels, Service_ID: hit.service });
      }),

  ACT_GETSuggestions({ KeyWord = '' }, session) {
    const half = isArabic(KeyWord) || speaksArabic(session) ? 1 : 0;
    return find(KeyWord)
      .slice(0, most.suggestions)
      .map(({ name }) => asWords(name[half]));
  },

  SaveSearchKeys_Global({ GlobalSearch = '' }, session) {
    if (!areWithin(most.letters, GlobalSearch)) return; // nobody looks for that again
    const words = GlobalSearch.trim();
    const searched = searchedOn(session);
    const before = searched.findIndex(other => normalizeText(other) === normalizeText(words));
    if (before >= 0) searched.splice(before, 1);
    if (words) searched.unshift(words);
    searched.splice(most.kept);
  },
  GET_GlobalSearchList: (_, session) => searchedOn(session).map(inTheirs(session)).map(asWords),
});
