import './look.more';
import type { ComponentProps } from 'react';
import { look } from '../theme';
import { QzTimerWidget } from '../widgets/QzTimerWidget';

/** How long something is still held for the person: the `value` of a `NextStep`. */
export const TimeLeft = (timer: ComponentProps<typeof QzTimerWidget>) => <QzTimerWidget {...timer} style={[look('timeLeft')]} />;
