import { observable, runInAction } from 'mobx';
import type { Pair } from '../language';

type Kind = 'information' | 'warning' | 'error' | 'question';
export interface Question {
  readonly kind: Kind;
  readonly title?: Pair;
  readonly text: Pair;
  readonly buttons: readonly Pair[];
  answer(button: number): void;
}

/** What waits for an answer, the first one on screen. It belongs to the app, not to a screen. */
export const questions = observable.array<Question>([], { deep: false });

/** Waits until the person has pressed one of the buttons, and tells which. */
export const pose = (question: Omit<Question, 'answer'>) =>
  new Promise<number>(answered => {
    const waiting: Question = {
      ...question,
      answer(button) {
        if (runInAction(() => questions.remove(waiting))) answered(button);
      },
    };
    runInAction(() => questions.push(waiting));
  });

const OK: Pair = ['OK', 'حسنا'];

/** Returns when the person has read it. */
export async function message(text: Pair, kind: Kind = 'information', title?: Pair) {
  await pose({ kind, title, text, buttons: [OK] });
}
export const ask = async (text: Pair, yes: Pair = ['OK', 'موافق'], no: Pair = ['Cancel', 'إلغاء'], title?: Pair) =>
  (await pose({ kind: 'question', title, text, buttons: [no, yes] })) === 1;
