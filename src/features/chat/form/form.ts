/*
 * Provides the form behind the chat and starts or resumes the talk that belongs to it. CreateForm
 * takes the form in memory, then the stored one, then a fresh one; the first two resume through
 * comeBackTo, while a fresh one waits for ShowChatBot to check the contact details. Both ways
 * claim the talk for the current user and note the app's language in lastLanguage.
 */
import { DSS_CreateLanguageContext, getlanguagEenORar } from '../../../common/language';
import { asEmail, asMobile, isEmail } from '../../../common/patterns';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import { create, log, showFieldError, withProgress } from '../../../runtime';
import type { Help } from '../../help/model';
import { introduce } from '../assistant/answers';
import { isOwnTalk, ownTalk } from '../chat';
import { Chatbot, ChatbotForm, Get_ChatUrl, Get_Live_ChatUrl, JsonEdit } from '../model';
import { readForm, store } from '../talk/history';
import { beginTalk, forgetTalk, recall, talk } from '../talk/talk';

/** The form of the talk that goes on, or a new one with what is known of the person. */
export async function CreateForm(): Promise<ChatbotForm> {
  // A form left in memory by another user must go first, or the next line would hand it to this
  // one.
  if (talk.form && !isOwnTalk()) forgetTalk();
  const kept = talk.form ?? (await readForm());
  const form = kept ?? fillIn();
  form.FeedBack = false;
  // Not awaited, so the form opens without waiting for the server; failures are caught inside.
  void findServices(form);
  if (kept) comeBackTo(kept);
  return form;
}
function fillIn() {
  // Without a user the contact fields stay empty. Commas in a name become spaces: "Ann,Lee" is
  // filled in as "Ann Lee".
  const { FullName, Email, MobileNo } = ACT_GetCurrentPortalUser() ?? {};
  return create(ChatbotForm, {
    Name: FullName?.replaceAll(',', ' '),
    Email,
    PhoneNo: MobileNo,
    Language: getlanguagEenORar(),
    ChatBotNew: '[]',
  });
}

/** Until the server has told where its services are, and when it can't, the usual ones are asked. */
async function findServices(form: ChatbotForm) {
  try {
    // Both addresses or neither: if one call fails, the form keeps what it had.
    const [chatUrl, liveChatUrl] = await Promise.all([Get_ChatUrl(), Get_Live_ChatUrl()]);
    Object.assign(form, { chatUrl, liveChatUrl });
  } catch (error) {
    log.warning('The usual chat services are asked', error);
  }
}

let lastLanguage: string | undefined;

/** The talk stands there at once as this device has it; what the server knows of it comes behind. */
function comeBackTo(form: ChatbotForm) {
  if (!talk.form) beginTalk(form);
  ownTalk();
  const language = getlanguagEenORar();
  // After a start of the app lastLanguage is empty, so the first return leaves the talk's language
  // alone. Later, a switch from "en" to "ar" introduces the person again, in Arabic.
  if (lastLanguage && language !== lastLanguage) {
    talk.language = language;
    introduce();
  }
  lastLanguage = language;
  recall(form.ChatBotHistoryFull);
  const { Name } = DSS_CreateLanguageContext();
  Chatbot({ ChatHistory: form.ChatBotHistoryFull, LanguageName: Name, UserDetails: form.UserDetails }).then(
    known => {
      // Without an answer the talk recalled above stays.
      if (!known) return;
      form.UserDetails = known.UserJson;
      recall(known.HistoryJson);
    },
    error => log.warning('The talk is shown as it was kept', error),
  );
}

/** Begins the talk, once it is known with whom. */
export function ShowChatBot(Form: ChatbotForm, Help: Help) {
  // Written back before the checks, which therefore see the tidied values. The replace turns "+44
  // 20 7946-0958" into "442079460958"; letters survive it and fail the digit check below.
  Object.assign(Form, { Email: asEmail(Form.Email), PhoneNo: asMobile(Form.PhoneNo).replace(/[\s+()-]/g, '') }); // of any country
  const { Name, Email, PhoneNo } = Form;
  if (!Name) return showFieldError(Form, 'Name', ['Please enter Name', 'الاسم مطلوب']);
  if (!Email) return showFieldError(Form, 'Email', ['Please enter Email', 'الرجاء إدخال  بريد إلكتروني صحيح!']);
  if (!isEmail(Email)) return showFieldError(Form, 'Email', ['Please Enter the Valid Email', 'الرجاء إدخال  بريد إلكتروني صحيح!']);
  if (!PhoneNo) return showFieldError(Form, 'PhoneNo', ['Please enter Phone Number', 'الرجاء إدخال رقم الهاتف المحمول']);
  if (!/^[0-9]+$/.test(PhoneNo))
    return showFieldError(Form, 'PhoneNo', ['Please Enter the Valid Phone Number', 'يرجى إدخال رقم هاتف صحيح']);
  return withProgress(async () => {
    // Nothing of the talk is touched until the server has answered, so a failure here leaves the
    // person on the contact form.
    const begun = await JsonEdit({ ChatbotForm: Form });
    if (!begun) throw new Error('The talk could not begin');
    Object.assign(Form, { WidgetVisible: true, ChatBotHistoryFull: begun.HistoryJson, UserDetails: begun.UserJson });
    ownTalk();
    // Noted here so that coming back in the same language does not introduce the person a second
    // time.
    lastLanguage = getlanguagEenORar();
    beginTalk(Form);
    recall(begun.HistoryJson);
    await store(Form);
    introduce();
    Help.widgetVisible = true;
  });
}
