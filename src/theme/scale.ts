import type { Style } from './style';
import { ink, maroon, quiet } from './variables';

/** The only steps of room: between the lines of one thing, its parts, two things, a card and its edge, two groups, and round what stands alone. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

/** The only kinds of writing on a page, each a style class too: `<Text look="note" ...>`. */
export const kindsOfText = {
  /** The one number or amount that a page is about. */
  figure: { fontSize: 28, fontWeight: 'bold', color: maroon },
  /** What a page says, where its header doesn't. */
  headline: { fontSize: 22, fontWeight: 'bold', color: ink },
  heading: { fontSize: 18, fontWeight: 'bold', color: maroon },
  amount: { fontSize: 18, fontWeight: 'bold', color: ink },
  strong: { fontSize: 16, fontWeight: '600', color: ink },
  body: { fontSize: 16, color: ink },
  /** Beside or below something more important; never alone, and never smaller. */
  note: { fontSize: 14, color: quiet },
} as const satisfies Record<string, Style>;
