/*
 * Gives column widths as shares of a row, made by a loop, beside a few fixed row styles.
 */
import { containers, texts, type ClassSet } from '../style';

const columns = Array.from({ length: 12 }, (_, at) => at + 1);
/**
 * Rounds down to two decimals, so columns that add up to twelve stay within the row: six of 2 take
 * 16.66% each, 99.96% together, where 16.67% would exceed 100% and could wrap.
 */
const width = (twelfths: number) => `${Math.floor((twelfths * 10000) / 12) / 100}%` as const;

/** A row of twelve columns. */
export const grid: ClassSet[] = [
  texts({
    emiratesCardSeperator: { marginTop: 22 },
  }),
  containers({
    colWidth1Sm: { width: '3%' },
    colWidth11Xs: { width: '97%' },
    customRow: { marginLeft: -11, marginRight: -11 },
    imageScrollerMap: { width: '100%', overflow: 'scroll' },
    myMapButtonContainer: { paddingVertical: 20, backgroundColor: '#eeeeee', borderRadius: 10 },
  }),
  containers(Object.fromEntries(columns.map(count => [`colWidth${count}`, { width: width(count) }]))),
];
