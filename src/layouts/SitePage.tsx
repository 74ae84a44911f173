import { useState } from 'react';
import { WebFrame } from '../kit';
import type { Pair } from '../runtime';
import { isWebPage } from '../runtime/device/addresses';
import { HeaderLayout } from './HeaderLayout';
import { Failed } from './Nothing';

interface Props {
  title: Pair;
  /** What the site is for. */
  label: Pair;
  address?: string;
  look?: string;
}

/** An outside site that fills the screen between the header and the bottom bar. */
export const SitePage = ({ title, label, address, look = '' }: Props) => {
  const [isAway, tell] = useState(false);
  return (
    <HeaderLayout title={title} scroll="none">
      {isAway ? (
        <Failed again={() => tell(false)} />
      ) : (
        isWebPage(address) && <WebFrame look={`flexMain ${look}`} label={label} address={address} failed={() => tell(true)} />
      )}
    </HeaderLayout>
  );
};
