import { part, Slider } from '../kit';
import type { AttributeOf } from '../kit/bound';
import type { Domain } from '../runtime';
import { Card } from './Card';

interface Props<Of extends Domain> {
  of: Of;
  at: AttributeOf<Of, number | undefined>;
  /** The number to slide to: one of 10, 20, ... 100. */
  target?: number;
}

/** Whoever can slide to a number is a person, not a machine; `wrongSlide` says when they haven't. */
export const PersonCheck = part(<Of extends Domain>({ of, at, target }: Props<Of>) => (
  <Card title={['Are you a person?', 'تحقق سريع']}>
    <Slider of={of} at={at} to={100} step={10} label={[`Slide to ${target}`, `حرك المؤشر إلى ${target}`]} />
  </Card>
)) as <Of extends Domain>(props: Props<Of>) => React.ReactNode;
