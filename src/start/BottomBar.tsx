import { open } from '../runtime';
import type { Pair } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import { stack } from '../runtime/screens/stack';
import type { IconName } from '../theme/icons';
import { Pressable, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { say } from '../runtime/language';
import { start } from '../runtime/flow';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { look } from '../theme';

interface Place {
  screen: 'Main.Landing_Page' | 'QZ_24_7_Main.QZServices_Home' | 'Main.DashBoardFooter' | 'SmartCommunity.SmartCommunity_Page' | 'Main.More_Menu_New';
  text: Pair;
  icon: IconName;
}
export const places: Place[] = [
  { screen: 'Main.Landing_Page', text: ['Home', 'الرئيسية'], icon: 'house' },
  { screen: 'QZ_24_7_Main.QZServices_Home', text: ['Services', 'الخدمات'], icon: 'layout-grid' },
  { screen: 'Main.DashBoardFooter', text: ['Dashboard', 'لوحتي'], icon: 'circle-user-round' },
  { screen: 'SmartCommunity.SmartCommunity_Page', text: ['Media', 'الإعلام'], icon: 'newspaper' },
  { screen: 'Main.More_Menu_New', text: ['More', 'المزيد'], icon: 'ellipsis' },
];

export const BottomBar = part(() => {
  const bar = look('navigationStyle');
  const here = stack.findLast(screen => places.some(place => place.screen === screen.name))?.name;
  const shown = say([places, [...places].reverse()]);
  return (
    <View role="navigation" aria-label={say(['Main menu', 'القائمة الرئيسية'])} style={[bar.container, { marginBottom: useSafeAreaInsets().bottom }]}>
      {shown.map(({ screen, text, icon }) => {
        const isHere = screen === here;
        return (
          <Pressable key={screen} role="link" aria-current={isHere ? 'page' : undefined} style={look('bottomBarItem').container} onPress={() => void start(() => open(screen as 'Main.Landing_Page'))}>
            <View style={[bar.icon as ViewStyle, isHere && (bar.selectedIcon as ViewStyle)]}>
              <Icon name={icon} size={22} color={(isHere ? bar.selectedIcon : bar.icon)?.color as string} />
            </View>
            <Text grows={1.15} look={isHere ? 'bottomBarText bottomBarTextHere' : 'bottomBarText'} text={text} />
          </Pressable>
        );
      })}
    </View>
  );
});
