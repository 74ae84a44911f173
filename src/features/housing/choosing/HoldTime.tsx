/*
 * Runs the countdown for a held plot or for a reservation in the making, and hands over to
 * Act_CancelParcelOnTimeout at zero.
 */
import { screen, useOnReturn, useScreen } from '../../../kit';
import { TimeLeft } from '../../../layouts/TimeLeft';
import { startFlow } from '../../../runtime';
import { toAction, bind } from '../../../widgets/widget';
import { Parcel } from '../model';
import { Act_CancelParcelOnTimeout, isOver, type Holding } from './held';

/** Counts down how long a plot is still the applicant's to decide about. */
export const HoldTime = screen(function HoldTime(holding: Holding) {
  const here = useScreen();
  const end = () => Act_CancelParcelOnTimeout(holding, here);
  // If time ran out under another page, the hold was marked over but not released; coming back
  // runs the ending again.
  useOnReturn(async () => void (isOver(holding) && startFlow(end)));
  const left = holding instanceof Parcel ? bind(holding, 'BlockedTime') : bind(holding, 'BlockTime');
  return <TimeLeft totalDuration={left} redAlert={bind(holding as Parcel, 'AlertTime')} timerCompleted={toAction(end)} />;
});
