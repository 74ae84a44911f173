/*
 * Styles the amounts, fields and tables on a gold, red or white ground. Both input variants start
 * from one lined style and one label, so they differ only in their side margin.
 */
import { fill, softShadow } from '../families';
import { bottomLine, box, picture, words, type ClassSet, type Style } from '../style';
import { white } from '../variables';

const gold = '#b49b65';
/**
 * Keys written after the spread win over the same keys from bottomLine.
 */
const lined: Style = {
  color: '#000000',
  placeholderTextColor: '#9e9e9e',
  ...bottomLine('#CCC'),
  paddingHorizontal: 0,
  fontSize: 15,
  lineHeight: 20,
  width: '98%',
  marginBottom: 8,
};
const label: Style = { color: '#000000', fontWeight: 'bold', fontSize: 14, lineHeight: 20 };

/** Amounts, fields and tables of the instalment requests. */
export const instalmentFields: ClassSet = {
  'amtbg amtbg1': () => fill(gold),
  amtbgg1: () => box({ backgroundColor: gold, borderRadius: 10, margin: '1%', ...softShadow }),
  amtbgred: () => fill('#980928'),
  amtbgwhite: () => words({ color: white }),
  bgwhite: () => fill(white),
  attachmenticon: () => picture(30, 30, { alignSelf: 'center' }),
  SISinfo: () => picture(15, 15, { alignSelf: 'center' }),
  // Spreads lined into a new object, so the margin does not reach SISinputfield1.
  SISinputfield: () => ({ label, input: { ...lined, marginHorizontal: 5 } }),
  SISinputfield1: () => ({ label, input: lined }),
  SIStitle: () => ({ container: { flex: 10 }, text: { textAlign: 'center', fontSize: 18, fontWeight: '700', lineHeight: 27, marginLeft: -15 } }),
  // The more specific paddingTop wins: 15 above, 5 on the other sides.
  Sistable: () => box({ backgroundColor: white, padding: 5, paddingTop: 15 }),
};
