import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Quoravel.Dictionary_Page': () => import('./WordList'),
  'Quoravel.WordMeanings': () => import('./Meanings'),
  'Quoravel.WordInDB_ImageView': () => import('./WordPicture'),
  'Quoravel.FavoriteItems': () => import('./Favourites'),
  'Quoravel.CreateWord': () => import('./Suggestion'),
  'Quoravel.Response_WordSubmission': () => import('./Suggested'),
};

/** Where the types of each module are declared. */
export const models = {
  Quoravel: [() => import('./model')],
};

/** What it opens for the search, and how people look for it. */
export const doors: Doors = {
  DCT: {
    name: ['Dictionary of the dialect', 'قاموس اللهجة'],
    words:
      'quoravel word meaning mean translate translation arabic grandfather emirati local slang ترجمة كلمة كلمات معنى لهجة محلية إماراتية جدي',
    open: async () => (await import('./words')).ACT_GetRetreiveWordDetailsAllWords(),
  },
};
