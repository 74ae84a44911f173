/*
 * Fetches the news in either edition and opens a piece of it. Each loader checks the answer before
 * walking down to the items, so no answer throws while an answer without news can still give an
 * empty list.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { child, children, open } from '../../../runtime';
import { requireAnswer } from '../requireAnswer';
import { JsonObject, MF_CallRest_News_Ar, Microflow, News_JsonObject_Ar, News_Results_Ar, Results, type Value } from './model';

/** The two editions tell the same of a piece of news. */
export type News = JsonObject | News_JsonObject_Ar;

export function Nanoflow_3() {
  SUB_SetScreenName_Firebase('Media', 'Varno_Frame', 'Services');
  return Microflow();
}
export const Nanoflow = (root: Value | undefined): News[] => children(child(root, Results), JsonObject);

export const newsInEnglish = async () => Nanoflow(requireAnswer(await Nanoflow_3()));
export const ACT_NewsResult_Ar_CallMF = async (): Promise<News[]> =>
  children(child(requireAnswer(await MF_CallRest_News_Ar()), News_Results_Ar), News_JsonObject_Ar);

/**
 * Chosen by the class of the piece, so the page fits the edition it was loaded from.
 */
export const readMore = (news: News) =>
  open(news instanceof JsonObject ? 'Varno_Frame.NewsDetail_Page_Eng' : 'Varno_Frame.NewsDetail_Page_Eng_2', news);
