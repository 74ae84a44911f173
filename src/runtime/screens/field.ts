import { observable, runInAction } from 'mobx';
import type { Pair } from '../language';
import { internals, type Domain } from '../objects/types';
import { message } from './messages';
import { watchPresses, whenReleased } from './press';

/** The field that a person is in. */
interface Entered {
  of: Domain;
  at: string;
  /** Its screen, where somebody would miss what they have typed. */
  on?: { readonly isOpen: boolean; readonly hasStepBefore: boolean };
  before: unknown;
  /** The change flow: it ends before the flow of a button starts. */
  onChange?: () => Promise<void>;
}
let field: Entered | undefined;
let leaving: Promise<void> = Promise.resolve();

/** What a button shall wait for before its flow starts, though no field is left: words that are still being recognised. */
export const finishFirst = (work: Promise<unknown>) => void (leaving = Promise.all([leaving, work]).then(() => {}));

const isTouched = ({ of, at, before }: Entered) => of[at as never] !== before;
/** Whether a person is in any field. */
export const isInField = () => !!field;
export const isTyping = (of: object, at: string) => field?.of === of && field.at === at && isTouched(field);

export function enterField(entered: Entered) {
  if (field?.of === entered.of && field.at === entered.at) return;
  void leaveField();
  field = entered;
  watchPresses();
  typed = typed.filter(isOpen);
  if (!typed.some(({ of, at }) => of === entered.of && at === entered.at)) typed.push(entered);
}
export function leaveField(): Promise<void> {
  const left = field;
  field = undefined;
  if (left?.onChange && isTouched(left)) {
    const isGone = !shown.has(fieldId(left.of, left.at));
    leaving = leaving.then(whenReleased).then(isGone ? () => withoutFieldErrors(left.of, left.onChange!) : left.onChange);
  }
  return leaving;
}

/** Forms whose field went with its screen, as by the phone's back gesture: nobody is there any more to mend what is wrong. */
const gone = new Set<Domain>();
async function withoutFieldErrors(of: Domain, onChange: () => Promise<void>) {
  gone.add(of);
  await onChange();
  gone.delete(of);
}

/** The text fields of the open screens that a person has been in, and what stood there before. */
let typed: Entered[] = [];
const isOpen = ({ on }: Entered) => !!on?.isOpen;
/** Whether something would be lost if the app began anew; what has gone from a screen that isn't a form in steps has been sent. */
export const hasTyped = () =>
  typed
    .filter(isOpen)
    .some(({ of, at, on, before }) => (shown.has(fieldId(of, at)) || on?.hasStepBefore) && (of[at as never] || '') !== (before || ''));

// The text under a field: gone when the person changes the field, a message where no screen shows the field.

const fieldErrors = observable.map<string, Pair>({}, { deep: false });
const shown = new Map<string, number>();
/** Also the id of the text that says what is wrong with it. */
export const fieldId = (of: Domain, at: string) => `${of[internals].id}-${at}`;

export async function showFieldError<T extends Domain>(of: T, at: keyof T & string, text: Pair) {
  if (shown.has(fieldId(of, at))) runInAction(() => fieldErrors.set(fieldId(of, at), [...text])); // said again, it is shown again
  else if (!gone.has(of)) await message(text);
}
/** What most fields say that a person must fill in. */
export const required: Pair = ['This field is required.', 'هذا الحقل مطلوب'];
export const fieldError = (of: Domain, at: string) => fieldErrors.get(fieldId(of, at));
export const clearFieldError = (of: Domain, at: string) => runInAction(() => void fieldErrors.delete(fieldId(of, at)));

/** Says that a screen shows this field, until the returned function is called. */
export function showField(of: Domain, at: string) {
  const here = fieldId(of, at);
  shown.set(here, (shown.get(here) ?? 0) + 1);
  return () => {
    const others = shown.get(here)! - 1;
    if (others) shown.set(here, others);
    else {
      shown.delete(here);
      clearFieldError(of, at);
      if (field?.of === of && field.at === at) void leaveField();
    }
  };
}
