/*
 * Draws a place as a row with its category, distance and star. The caller supplies what tapping
 * does and which star stands beside it; the star's look follows from isKept.
 */
import type { ReactNode } from 'react';
import { IconButton, part, Text, useSource } from '../../kit';
import { Entry } from '../../layouts';
import { session, type Pair, type Screen } from '../../runtime';
import { isKept, markFavourite } from './favourites';
import type { SmartSearch_JsonObject } from './model';

interface Props {
  /**
   * Whatever is missing is left out: 'Park' without an emirate gives 'Park', with no dash, and
   * without a Distance no status is shown.
   */
  of: { Text?: string; Category?: string; Distance?: string };
  emirate?: string;
  run: (here: Screen) => unknown;
  /** A control for it, such as its star. */
  children?: ReactNode;
}

/** A place that was found, opened before or kept. */
export const AddressRow = part(({ of: { Text: name = '', Category, Distance }, emirate, run, children }: Props) => (
  <Entry
    title={name}
    status={Distance && <Text look="note" text={[`${Distance} KM`, `${Distance} كم`]} />}
    line={[Category, emirate].filter(Boolean).join(' - ')}
    beside={session.roles.includes('User') && children}
    run={run}
  />
));

/**
 * The words stay the same for a kept place; filled and pressed tell the difference.
 */
const label: Pair = ['Keep as a favourite', 'إضافة إلى المفضلة'];
/** Guests keep no favourites. */
export const Star = part(({ of, run }: { of: { Rank?: string }; run: () => unknown }) => (
  <IconButton icon="star" filled={isKept(of)} pressed={isKept(of)} label={label} roles={['User']} run={run} />
));

export const StarOfHit = part(({ of, run }: { of: SmartSearch_JsonObject; run: () => unknown }) => {
  // A hook has to run on every render, so guests pass undefined rather than skip the call.
  useSource(markFavourite, session.roles.includes('User') ? of : undefined);
  return <Star of={of} run={run} />;
});
