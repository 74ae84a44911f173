/*
 * Styles the number in a round badge and the two small lines of text that go with it. Names with
 * Ar put the badge at the opposite side.
 */
import { circle } from '../families';
import { texts, type ClassSet, type StyleClass } from '../style';

const red = '#a12b37';
/**
 * Returns a function, so the badge is built when called. The radius of 30 exceeds half of 50,
 * which keeps it round.
 */
const counter = (alignSelf: 'flex-start' | 'flex-end') => (): StyleClass => ({
  ...circle(50, { borderRadius: 30, backgroundColor: '#e4e9ef', alignSelf }),
  text: { fontSize: 18, lineHeight: 35, fontWeight: 'bold', color: red, textAlign: 'center' },
});

/** The counters of a person's requests. */
export const dashboard: ClassSet[] = [
  { 'notifyBigNumber notifyBigNumberAlt': counter('flex-end'), 'notifyBigNumberAr notifyBigNumberArAlt': counter('flex-start') },
  texts({
    notifyBigNumberAltfont1: { fontSize: 12, lineHeight: 22, fontWeight: 'bold', color: red, marginTop: 7 },
    notifyBigNumberAltfont2: { fontSize: 11, lineHeight: 18, color: red, marginTop: -10 },
  }),
];
