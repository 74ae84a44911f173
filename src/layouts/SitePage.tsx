import { part, useScreen, WebFrame } from '../kit';
import type { Pair } from '../runtime';
import { hasGivenUpLoading } from '../runtime/screens/source';
import { HeaderLayout } from './HeaderLayout';

interface Props {
  title: Pair;
  /** What the site is for. */
  label: Pair;
  address?: string;
  look?: string;
}

/** An outside site that fills the screen between the header and the bottom bar. */
export const SitePage = ({ title, ...site }: Props) => (
  <HeaderLayout title={title} scroll="none">
    <Site {...site} />
  </HeaderLayout>
);

const Site = part(({ look = '', ...site }: Omit<Props, 'title'>) =>
  hasGivenUpLoading(useScreen()) ? null : <WebFrame look={`flexMain ${look}`} {...site} />,
);
