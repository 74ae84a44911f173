/*
 * Opens and closes the rating of an agent chat, notes which of three faces was tapped, and sends
 * the result. The choice lives in three flags on the form, which SubmitFeedback turns into a
 * score. It is sent for the chat held in talk.toRate, and that is cleared after success alone, so
 * a failed rating can be sent again.
 */
import { message } from '../../../runtime';
import type { ChatbotForm } from '../model';
import { notice, sayThere, talk } from '../talk/talk';
import { rateAgent } from './service';

export function ShowFeedBackPopUp(ChatbotForm: ChatbotForm) {
  ChatbotForm.FeedBack = true;
}
export function CloseFeedBackPopUp(ChatbotForm: ChatbotForm) {
  ChatbotForm.FeedBack = false;
}

type Face = 'SadFace' | 'NeutralFace' | 'HappyFace';
const choosing = (chosen: Face) => (ChatbotForm: ChatbotForm) => {
  for (const face of ['SadFace', 'NeutralFace', 'HappyFace'] as const) ChatbotForm[face] = face === chosen;
};
export const ACT_SadFace = choosing('SadFace');
export const ACT_NeutralFace = choosing('NeutralFace');
export const ACT_HappyFace = choosing('HappyFace');

/** Sends what the person thinks of the last chat with an agent. It is asked for once. */
export async function SubmitFeedback(ChatbotForm: ChatbotForm) {
  const { HappyFace, NeutralFace, Comments: comment = '' } = ChatbotForm;
  const score = HappyFace ? '10' : NeutralFace ? '5' : '0';
  ChatbotForm.ratingResponse = JSON.stringify({ index: 1, score, comment });
  ChatbotForm.FeedBack = false;
  const rated = talk.toRate;
  if (!rated) return;
  try {
    await rateAgent(rated, score, comment);
  } catch {
    return message(['Your rating could not be sent. Please try again.', 'تعذر إرسال تقييمك. يرجى المحاولة مرة أخرى.'], 'warning');
  }
  // Another chat may have taken this place while the rating was on its way; that one still waits
  // to be rated.
  if (talk.toRate === rated) talk.toRate = undefined;
  notice(sayThere(['Thank you for your rating.', 'شكرًا على تقييمك.']));
}
