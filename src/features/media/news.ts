/*
 * Loads the city's posts and opens them in the network. Three actions come from one helper, lead,
 * and differ in the name they record and in how the address is made.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import type { Language } from '../../common/model';
import { setting } from '../../runtime';
import { openPage } from '../../runtime/device/addresses';
import { GetTwitter_NewsEvents, type NewsEvents_NP } from './model';

export async function Get_NewsEvents({ Name }: Language) {
  SUB_SetScreenName_Firebase('GetTwitterFeeds', 'Media_Center', 'MediaFeeds');
  // Any language but English is asked for as Arabic.
  const news = await GetTwitter_NewsEvents({ Lang: Name === 'English' ? 'en' : 'ar', NewsEvents_NPList: [] });
  // Only a missing answer is an error; an empty list goes through and the screen says there is no
  // news.
  if (!news) throw new Error('The news did not come');
  return news;
}

/** Opens a post, or the network's own page on which to like or repost it. */
const lead = (name: string, addressOf: (news: NewsEvents_NP) => string | undefined) => async (NewsEvents_P: NewsEvents_NP) => {
  SUB_SetScreenName_Firebase(name, 'Media_Center', 'Social_Media_Feeds');
  // A post without its own address opens nothing, and this holds for like and share too, though
  // their address is built from the id.
  if (NewsEvents_P.twitterUrl) await openPage(addressOf(NewsEvents_P));
};
/**
 * Builds the address from kind and id: favorite with id 12 ends in favorite?tweet_id=12. The id is
 * encoded so that special characters cannot break the query.
 */
const intent =
  (kind: 'favorite' | 'retweet') =>
  ({ NewsEventID = '' }: NewsEvents_NP) =>
    `${setting('SmartCommunity.NETWORK_URL')}/intent/${kind}?tweet_id=${encodeURIComponent(NewsEventID)}`;
export const TwitterLink = lead('Social_Media_Feeds', news => news.twitterUrl);
export const TwitterLink_Like = lead('Like_Media_Feeds', intent('favorite'));
export const TwitterLink_share = lead('Share_Media_Feeds', intent('retweet'));
