import type { Pair } from '../runtime/language';
import { Text } from './Text';

const required: Pair = ['This field is required.', 'هذه الخانة مطلوبه.'];

/** Says under a field what is wrong with it, while it is. */
export const FieldMessage = ({ when, text = required }: { when: unknown; text?: Pair }) =>
  when ? <Text look="fieldMessage" role="alert" text={text} /> : null;
