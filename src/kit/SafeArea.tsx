import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from '../runtime/device/safeArea';
import { look } from '../theme';
import { Box } from './plain';

interface Props {
  look?: string;
  /** The lower edge too, for what lies over the bottom bar. */
  bottom?: boolean;
  children?: ReactNode;
}

/** Keeps its content clear of the status bar and of what is cut out of the display; one inside another adds nothing. */
export function SafeArea({ look: classes = '', bottom, children }: Props) {
  const edges = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext value={{ ...edges, top: 0, bottom: bottom ? 0 : edges.bottom }}>
      <Box style={[look(`SafeAreaView ${classes}`).container, { paddingTop: edges.top, paddingBottom: bottom ? edges.bottom : 0 }]}>
        {children}
      </Box>
    </SafeAreaInsetsContext>
  );
}
