/*
 * Draws the row of main places at the bottom of the app and marks the one the person is in. The
 * list of places also serves the app's start, which takes its screens as the root screens and
 * fetches all but the first in advance. A press opens the place's screen in a flow of its own, and
 * the mark follows from the screen stack.
 */
import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import { Icon } from '../kit/Icon';
import { Box } from '../kit/plain';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { open } from '../runtime';
import { useSafeAreaInsets } from '../runtime/device/safeArea';
import { startFlow } from '../runtime/flow';
import { say, type Pair } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import { stack } from '../runtime/screens/stack';
import { followKeyboardState, isKeyboardUp } from '../runtime/screens/keyboardState';
import { look } from '../theme';
import type { IconName } from '../theme/icons';

interface Place {
  /**
   * Compared with the names on the stack and used to load the screen, so it must match both
   * exactly.
   */
  screen:
    | 'Main.Landing_Page'
    | 'QZ_24_7_Main.QZServices_Home'
    | 'Main.DashBoardFooter'
    | 'SmartCommunity.SmartCommunity_Page'
    | 'Main.More_Menu_New';
  text: Pair;
  icon: IconName;
}
/**
 * The order counts: the first entry is home, which the start pairs with the landing screen, and
 * the bar shows them in this order.
 */
export const places: Place[] = [
  { screen: 'Main.Landing_Page', text: ['Home', 'الرئيسية'], icon: 'house' },
  { screen: 'QZ_24_7_Main.QZServices_Home', text: ['Services', 'الخدمات'], icon: 'layout-grid' },
  { screen: 'Main.DashBoardFooter', text: ['Dashboard', 'لوحتي'], icon: 'circle-user-round' },
  { screen: 'SmartCommunity.SmartCommunity_Page', text: ['Media', 'الإعلام'], icon: 'newspaper' },
  { screen: 'Main.More_Menu_New', text: ['More', 'المزيد'], icon: 'ellipsis' },
];

/** Who types needs the room. */
export const BottomBar = part(({ isEmpty }: { isEmpty: boolean }) => {
  useEffect(followKeyboardState, []);
  const { bottom } = useSafeAreaInsets();
  // Comes after the hooks, which React needs in the same order at each drawing. The bar stays
  // mounted while hidden, so it goes on following the keyboard and can return.
  if (isKeyboardUp()) return null;
  const bar = look('navigationStyle');
  // Searches from the end, so a screen opened from a place keeps that place marked: with
  // Landing_Page, SmartCommunity_Page and a detail screen on the stack, Media is marked. With no
  // place on it, nothing is.
  const here = stack.findLast(screen => places.some(place => place.screen === screen.name))?.name;
  return (
    <Box
      role="navigation"
      aria-label={say(['Main menu', 'القائمة الرئيسية'])}
      style={[bar.container, { flexDirection: say(['row', 'row-reverse']), marginBottom: bottom }]}
    >
      {!isEmpty &&
        places.map(({ screen, text, icon }) => {
          const isHere = screen === here;
          return (
            <Touchable
              key={screen}
              role="link"
              aria-current={isHere ? 'page' : undefined}
              style={look('bottomBarItem').container}
              onPress={() => void startFlow(() => open(screen as 'Main.Landing_Page'))}
            >
              <Box style={[bar.icon as ViewStyle, isHere && (bar.selectedIcon as ViewStyle)]}>
                <Icon name={icon} size={22} color={(isHere ? bar.selectedIcon : bar.icon)?.color as string} />
              </Box>
              <Text grows={1.15} look={isHere ? 'bottomBarText bottomBarTextHere' : 'bottomBarText'} text={text} />
            </Touchable>
          );
        })}
    </Box>
  );
});
