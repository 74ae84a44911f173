/*
 * Builds the requests to the assistant's service: one introduces the person, one puts a question,
 * one fetches suggestions. They go to the form's chatUrl or, while that is empty, to the
 * configured default.
 */
import { setting } from '../../../runtime';
import type { ChatbotForm } from '../model';
import { ask, sending } from '../service';
import { talk } from '../talk/talk';

// The assistant's web service knows the person by a cookie.

const at = (path: string) => `${talk.form?.chatUrl || setting('CommonModule.DEFAULT_CHAT_URL')}${path}`;

/**
 * Each value is named param, so their order tells them apart; a missing one goes empty to hold its
 * place.
 */
export const createSession = ({ Name, PhoneNo, Email }: ChatbotForm) =>
  ask(
    'createSession',
    at(`/events/NEWUSER?${[talk.language, Name, PhoneNo, Email].map((value = '') => `param=${encodeURIComponent(value)}`).join('&')}`),
    { method: 'POST', patience: 5000 },
  );

export const postAsk = (text: string): Promise<{ response?: string }> => ask('postAsk', at('/ask'), sending({ text }));

export async function getSuggestions(text: string): Promise<string[]> {
  // Two letters give an empty list without a request; three are sent.
  return text.length < 3 ? [] : ask('getSuggestions', at(`/suggestions?agent=Agent&search=${encodeURIComponent(text)}`));
}
