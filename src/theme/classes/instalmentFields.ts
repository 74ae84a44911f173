/*
 * Gathers three class sets: flat text styles, flat container styles, and entries that name their
 * own parts. The two field classes share one label and one underlined input, so a change to either
 * reaches both.
 */
import { softShadow } from '../families';
import { bottomLine, containers, picture, texts, type ClassSet, type Style } from '../style';
import { white } from '../variables';

const gold = '#b49b65';
/**
 * Keys after the bottomLine spread win over any of the same name in it, so the order matters.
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
export const instalmentFields: ClassSet[] = [
  texts({
    amtbgwhite: { color: white },
  }),
  containers({
    'amtbg amtbg1': { backgroundColor: gold },
    amtbgg1: { backgroundColor: gold, borderRadius: 10, margin: '1%', ...softShadow },
    amtbgred: { backgroundColor: '#980928' },
    Sistable: { backgroundColor: white, padding: 5, paddingTop: 15 },
  }),
  {
    // Being a function, it runs picture when called and not while the module loads.
    attachmenticon: () => picture(30, 30, { alignSelf: 'center' }),
    SISinfo: () => picture(15, 15, { alignSelf: 'center' }),
    SISinputfield: { label, input: { ...lined, marginHorizontal: 5 } },
    SISinputfield1: { label, input: lined },
    SIStitle: { container: { flex: 10 }, text: { textAlign: 'center', fontSize: 18, fontWeight: '700', lineHeight: 27, marginLeft: -15 } },
  },
];
