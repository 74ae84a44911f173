import { domain, flag, moment, one, secret, serverAction, text } from '../../runtime/objects';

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

/** A chat with one of the city's agents. */
export class LiveChat extends domain('Main.LiveChat') {
  chatId = secret(text);
  /** Comes a moment after the chat has begun. */
  tokenId = secret(text);
  /** Nobody while the person waits for their turn. */
  AgentName = text;
  /** The agent has asked for a file. */
  mayAttach = flag;
}

/** An answer that a person can tap instead of typing it. */
export interface Reply {
  title: string;
  value: string;
  /** It begins a chat with an agent about this. */
  categoryType?: string;
  /** It says nothing by itself: the person chooses a place. */
  opensMap?: boolean;
}
export interface QuickReplies {
  type: 'radio';
  /** They stay when one of them was tapped. */
  keepIt: boolean;
  values: readonly Reply[];
}
export interface SentFile {
  name: string;
  type: string;
  /** On this device. */
  address?: string;
  /** With the agent's service, by its id. */
  id?: string;
}

export class ChatMessage extends domain('Main.ChatMessage') {
  _id = 0;
  text = '';
  createdAt = moment;
  from = 'Assistant' as 'Person' | 'Assistant' | 'Agent';
  /** A notice, said by nobody. */
  system = flag;
  quickReplies = undefined as QuickReplies | undefined;
  /** The ways back through the assistant's menus, while this is the newest message. */
  waysBack = undefined as QuickReplies | undefined;
  file = undefined as SentFile | undefined;
  /** The live chat that it belongs to. */
  chat = one(() => LiveChat);
  /** The agent's service has told that it has got it. */
  isHeard = flag;
  /** The subject with which it asks for an agent. */
  category = text;
  /** What was refused would be refused again. */
  state = 'Sent' as 'Sending' | 'Sent' | 'Failed' | 'Refused';
}

/** All that was said on this device, by the person, the assistant and the agents. It goes on while no screen shows it. */
export class Talk extends domain('Main.Talk') {
  form = one(() => ChatbotForm);
  messages = [] as readonly ChatMessage[];
  /** The one in which the assistant speaks just now. */
  language = 'en' as 'en' | 'ar';
  isTyping = flag;
  /** The agent's service can't be reached; it is asked again and again. */
  isCutOff = flag;
  /** What the person has typed and not sent yet, and what it may become. */
  draft = '';
  suggestions = [] as readonly string[];
  chat = one(() => LiveChat);
  /** The last live chat, until it is rated. */
  toRate = one(() => LiveChat);
}

/** What the server makes of a talk. It may be long, and nobody else is to read it. */
export class ChatHistory extends domain('Main.ChatHistory') {
  HistoryJson = secret(text);
  UserJson = text;
}

export const Get_ChatUrl = serverAction('CommonModule.Get_ChatUrl', {}, text);
export const Get_Live_ChatUrl = serverAction('CommonModule.Get_Live_ChatUrl', {}, text);
/** The talk as it is shown to somebody who comes back to it. */
export const Chatbot = serverAction(
  'Main.Chatbot',
  { ChatHistory: secret(text), LanguageName: text, UserDetails: text },
  one(() => ChatHistory),
);
/** Joins new messages to a talk; for a form without any it begins one. */
export const JsonEdit = serverAction(
  'Main.JsonEdit',
  { NewJsonHistory: secret(text), OldJsonHistory: secret(text), ChatbotForm: one(() => ChatbotForm) },
  one(() => ChatHistory),
);
