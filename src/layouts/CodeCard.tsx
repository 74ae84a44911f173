import type { ComponentProps, ReactNode } from 'react';
import { Button, part, TextBox } from '../kit';
import type { Domain, Pair } from '../runtime';
import { isInField } from '../runtime/screens/field';
import { Card } from './Card';

interface Props<Of extends Domain> extends Omit<ComponentProps<typeof TextBox<Of>>, 'label' | 'keyboard'> {
  /** Where the code has gone. */
  note?: Pair;
  label?: Pair;
  /** Sends another one. */
  onResend: () => unknown;
  resendText?: Pair;
  /** The button that checks the code, where the page's `NextStep` does something else. */
  children?: ReactNode;
}
const fromMessage: Pair = ['The code from our message', 'الرمز الوارد في رسالتنا'];
const sendAgain: Pair = ['Send again', 'إعادة الإرسال'];

/** The code that has come by message. The keyboard's own button checks it too: `submit`. */
export const CodeCard = part(<Of extends Domain>({ note, onResend, resendText = sendAgain, autoFocus, children, ...field }: Props<Of>) => (
  <Card title={['Your code', 'الرمز']} note={note} more={<Button look="cardControl" text={resendText} run={onResend} />}>
    {/* On a slow line it comes when the person types elsewhere already. */}
    <TextBox label={fromMessage} max={10} {...field} autoFocus={autoFocus && !isInField()} keyboard="code" />
    {children}
  </Card>
)) as <Of extends Domain>(props: Props<Of>) => ReactNode;
