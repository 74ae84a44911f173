import { domain, flag, moment, number, one, serverAction, some, text } from '../../runtime/objects';

/** The media centre, as somebody has opened it: its cards hang on it, and the categories of rumours once they have come. */
export class SmartCommunityRoot extends domain('SmartCommunity.SmartCommunityRoot') {}
/** What the media centre offers: the social cards show their content themselves, the others lead to it. */
export class communityCards extends domain('SmartCommunity.communityCards') {
  CardTitle = text;
  CardTitle_Ar = text;
  CardDescription = text;
  CardDescription_AR = text;
  CardType = text as 'Rumours' | 'Quoravel' | 'NewsEvents' | 'follow' | undefined;
  isSocial = flag;
  communityCards_SmartCommunityRoot = one(() => SmartCommunityRoot);
}

/** What the city has posted in the social network. */
export class NewsEvents_NP extends domain('SmartCommunity.NewsEvents_NP') {
  NewsEventID = text;
  twitterUrl = text;
  /** The picture's address. */
  NewEvents_URL = text;
  NewsEvent_Brief = text;
  NewsEventsDateString = text;
  /** The picture says it all. */
  isFull = flag;
}
export const GetTwitter_NewsEvents = serverAction(
  'SmartCommunity.GetTwitter_NewsEvents',
  { Lang: text, NewsEvents_NPList: some(() => NewsEvents_NP) },
  some(() => NewsEvents_NP),
);

/** What rumours are about. */
export class Category_NP extends domain('SmartCommunity.Category_NP') {
  Code = number;
  CategoryName = text;
  Category_NP_SmartCommunityRoot = one(() => SmartCommunityRoot);
}
/** A rumour, and what is true of it: in short, and once it is unfolded in full. */
export class Rumors_NP extends domain('SmartCommunity.Rumors_NP') {
  RumorTitle = text;
  RumorDate = moment;
  RumorBody = text;
  RumorBodySubStr = text;
  RumorImage = text;
  IsFull = flag;
  Rumors_NP_Category_NP = one(() => Category_NP);
}
/** The categories come hanging on the root, each with its rumours. */
export const GET_AuthenticNews = serverAction(
  'SmartCommunity.GET_AuthenticNews',
  { Lang: text, Category_NPList: some(() => Category_NP), SmartCommunityRoot: one(() => SmartCommunityRoot) },
  some(() => Category_NP),
);
