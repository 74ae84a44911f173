/*
 * Fetches the categories of rumours, sorts and filters the rumours in them, and folds them open or
 * shut. One request brings the categories with their rumours; after that everything is read from
 * the objects, from root to category to rumour.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import type { Language } from '../../common/model';
import { writeByMessenger } from '../../common/messenger';
import { children, open, say, setting, withProgress } from '../../runtime';
import { Category_NP, GET_AuthenticNews, Rumors_NP, type SmartCommunityRoot } from './model';

/** They come once for each opening of the media centre. */
export const GET_Categories = (SmartCommunityRoot: SmartCommunityRoot, { Name }: Language) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('GetCategories', 'Media_Center', 'Authentic_News');
    const held = children(SmartCommunityRoot, Category_NP);
    // Categories already on the root are used again without a request, highest code first, so 1389
    // stands before 1387.
    if (held.length) return held.sort((one, other) => other.Code! - one.Code!);
    // The root goes along because the categories are to hang on it; that is what the check above
    // finds next time.
    const categories = await GET_AuthenticNews({ Lang: Name === 'English' ? 'en' : 'ar', Category_NPList: [], SmartCommunityRoot });
    if (!categories) throw new Error('The categories did not come');
    return categories;
  });
export const GoTo_Category = (Category: Category_NP) => void open('SmartCommunity.ShowCategory_Rumour', Category, ['Rumors', 'Rumors']);

/**
 * Newest first. A rumour without a date counts as 0, the start of 1970, and so falls behind those
 * with later dates.
 */
export const Get_Rumors = (Category: Category_NP) =>
  children(Category, Rumors_NP).sort((one, other) => Number(other.RumorDate ?? 0) - Number(one.RumorDate ?? 0));
/**
 * The text must be longer than this after trimming: four characters are too few, five will do.
 * English measures the short text and Arabic the full one, but a full text must exist in both
 * cases. A picture address that is not blank is enough by itself.
 */
const shortest = 4;
/** What is nothing but a few letters tells nobody anything. */
export const isTold = ({ RumorBody, RumorBodySubStr, RumorImage }: Rumors_NP) =>
  (!!RumorBody && (say([RumorBodySubStr, RumorBody])?.trim().length ?? 0) > shortest) || !!RumorImage?.trim();
export function ACT_PopulateIsFullRumors(Rumors_P: Rumors_NP) {
  // Changes the shared object, so a rumour stays unfolded for as long as that object is kept.
  Rumors_P.IsFull = !Rumors_P.IsFull;
  return Rumors_P;
}

/** Hands the person over to the team that checks rumours. */
export const ACT_OpenWhatsApp = () => writeByMessenger(setting('SmartCommunity.VERIFICATION_NUMBER'));
