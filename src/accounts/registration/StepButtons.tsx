/*
 * Draws the row with Back and Next that the registration steps share.
 */
import { Button, part, Row } from '../../kit';
import type { Pair, Screen } from '../../runtime';

interface Props {
  back(): unknown;
  next(here: Screen): unknown;
  caption?: Pair;
}
/**
 * Without a caption the second button says Next; a last step can name its own action.
 */
export const StepButtons = part(({ back, next, caption = ['Next', 'التالي'] }: Props) => (
  <Row look="accountButtons">
    <Button look="btnSecondary accountButton" text={['Back', 'السابق']} run={back} />
    <Button look="ActionButton accountButton" text={caption} run={next} />
  </Row>
));
