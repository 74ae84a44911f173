import { useState } from 'react';
import { WebFrame } from '../kit';
import type { Pair } from '../runtime';
import { HeaderLayout } from './HeaderLayout';
import { Failed } from './Nothing';

interface Props {
  title: Pair;
  /** What the site is for. */
  label: Pair;
  address?: string;
}

/** An outside site that fills the screen between the header and the bottom bar. */
export const SitePage = ({ title, label, address }: Props) => {
  const [isAway, tell] = useState(false);
  return (
    <HeaderLayout title={title} scroll="none">
      {isAway ? <Failed again={() => tell(false)} /> : address && <WebFrame look="flexMain" label={label} address={address} failed={() => tell(true)} />}
    </HeaderLayout>
  );
};
