import { domain, flag, one, secret, serverAction, text } from '../../runtime/objects';

/** Who chats, and what the parts of the chat hand to one another. */
export class ChatbotForm extends domain('Main.ChatbotForm') {
  Name = text;
  Email = text;
  PhoneNo = text;
  /** "en" or "ar": the app's language when the form was made. */
  Language = text;
  chatUrl = text;
  liveChatUrl = text;
  /** Messages as JSON, like the next two: the newest, and the whole talk. */
  ChatBotNew = text;
  ChatBotHistoryFull = text;
  UserDetails = text;
  WidgetVisible = flag;
  /** Whether the rating is open, and what was chosen there. */
  FeedBack = flag;
  SadFace = flag;
  NeutralFace = flag;
  HappyFace = flag;
  Comments = text;
  ratingResponse = text;
  GoogleMapAPIkey = secret(text);
  Latitude = text;
  Longitude = text;
  GoogleMapURL = text;
  Attachment_MetaData = text;
}

/** What the server makes of a talk. */
export class ChatHistory extends domain('Main.ChatHistory') {
  HistoryJson = text;
  UserJson = text;
}

export const Get_ChatUrl = serverAction('CommonModule.Get_ChatUrl', {}, text);
export const Get_Live_ChatUrl = serverAction('CommonModule.Get_Live_ChatUrl', {}, text);
/** The talk as it is shown to somebody who comes back to it. */
export const Chatbot = serverAction('Main.Chatbot', { ChatHistory: text, LanguageName: text, UserDetails: text }, one(() => ChatHistory));
/** Joins new messages to a talk; for a form without any it begins one. */
export const JsonEdit = serverAction('Main.JsonEdit', { NewJsonHistory: text, OldJsonHistory: text, ChatbotForm: one(() => ChatbotForm) }, one(() => ChatHistory));
