/*
 * Builds the media centre's content in the app itself and opens what its cards lead to.
 * Load_SmartCommnuity_Modified makes a root and four cards that point to it; the two GET functions
 * then split those cards by isSocial. The root travels on to the rumours screen, where the
 * categories gather on it. Coming from the search, openRumours makes a bare root without cards,
 * which is enough there.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { children, create, open } from '../../runtime';
import { ACT_GetRetreiveWordDetailsAllWords } from '../dictionary/words';
import { communityCards, SmartCommunityRoot } from './model';

export function Load_SmartCommnuity_Modified() {
  SUB_SetScreenName_Firebase('Media_Center', 'Media_Center', 'Media_Center');
  // The constant bears the name of the reference on the card, so the shorthand below sets that
  // reference. Without it a card would belong to no root and cardsOf would not find it.
  const communityCards_SmartCommunityRoot = create(SmartCommunityRoot);
  // CardType is what the screen goes by when it chooses picture, action and component; the titles
  // are for display only.
  create(communityCards, {
    CardType: 'Rumours',
    CardTitle: 'Authentic news',
    CardTitle_Ar: 'الخبر اليقين',
    CardDescription: 'Consumables,food and safety',
    CardDescription_AR: 'السلامة والغذاء والمواد الإستهلاكية',
    communityCards_SmartCommunityRoot,
  });
  create(communityCards, {
    CardType: 'Quoravel',
    CardTitle: 'Quoravel',
    CardTitle_Ar: 'Quoravel',
    CardDescription: 'UAE local dictionary',
    CardDescription_AR: 'القاموس المحلي الإماراتي',
    communityCards_SmartCommunityRoot,
  });
  // The social cards have no description, because they are drawn as whole sections and not as
  // entries in the list.
  create(communityCards, {
    CardType: 'NewsEvents',
    CardTitle: 'News and Events',
    CardTitle_Ar: 'الأخبار والفعاليات',
    isSocial: true,
    communityCards_SmartCommunityRoot,
  });
  create(communityCards, {
    CardType: 'follow',
    CardTitle: 'Follow US',
    CardTitle_Ar: 'تابعنا',
    isSocial: true,
    communityCards_SmartCommunityRoot,
  });
  return communityCards_SmartCommunityRoot;
}

/**
 * The comparison is strict: a card is in the first group only if its flag is false, not undefined.
 * The first two cards do not set it and rely on the value a flag starts with.
 */
const cardsOf = (root: SmartCommunityRoot, isSocial: boolean) => children(root, communityCards).filter(card => card.isSocial === isSocial);
export const GET_CommunityCards_RR = (root: SmartCommunityRoot) => cardsOf(root, false);
export const GET_CommunityCards = (root: SmartCommunityRoot) => cardsOf(root, true);

export function RumorInner(root: SmartCommunityRoot) {
  SUB_SetScreenName_Firebase('Authentic_News', 'Media_Center', 'Authentic_News');
  open('SmartCommunity.Rumors_inner', root);
}
/** For whoever comes from the search, past the media centre. */
export const openRumours = () => RumorInner(create(SmartCommunityRoot));
export async function ACT_OpenQuoravel() {
  SUB_SetScreenName_Firebase('Quoravel', 'Media_Center', 'Quoravel');
  await ACT_GetRetreiveWordDetailsAllWords();
}
