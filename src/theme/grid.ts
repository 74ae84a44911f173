/*
 * Builds the column classes of the grid from a count of twelfths and adds a few fixed layout
 * classes beside them. The column styles are made once, as the module loads; the others are
 * functions.
 */
import { box, words, type ClassSet } from './style';

const columns = Array.from({ length: 12 }, (_, at) => at + 1);
/**
 * Rounds down to two decimals, so that columns adding up to twelve never pass 100% and wrap: 5
 * gives 41.66% and 7 gives 58.33%, together 99.99%. Twelve gives exactly 100%.
 */
const width = (twelfths: number) => `${Math.floor((twelfths * 10000) / 12) / 100}%` as const;

/** A row of twelve columns. */
export const grid: ClassSet = {
  ...Object.fromEntries(columns.map(count => [`colWidth${count}`, box({ width: width(count) })])),
  // Pairs with the 97% of colWidth11Xs to fill a row, in place of the even twelfths.
  colWidth1Sm: () => box({ width: '3%' }),
  colWidth11Xs: () => box({ width: '97%' }),
  customRow: () => box({ marginLeft: -11, marginRight: -11 }),
  imageScrollerMap: () => box({ width: '100%', overflow: 'scroll' }),
  emiratesCardSeperator: () => words({ marginTop: 22 }),
  myMapButtonContainer: () => box({ paddingVertical: 20, backgroundColor: '#eeeeee', borderRadius: 10 }),
};
