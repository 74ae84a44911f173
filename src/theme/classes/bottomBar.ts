/*
 * Styles the tab bar in two forms that share their colours and label: navigationStyle for a whole
 * bar, and the bottomBar classes for single items.
 */
import { box, type ClassSet } from '../style';

const red = '#ae1e37';
/**
 * Shared, so that both forms write their captions alike.
 */
const label = {
  color: '#000',
  fontWeight: 'normal',
  fontSize: 12,
  lineHeight: 16,
  textAlign: 'center',
  marginHorizontal: 'auto',
  position: 'relative',
} as const;

/** The bar at the foot of every screen; the selected tab's icon sits on a light pink disc. */
export const bottomBar: ClassSet = {
  navigationStyle: () => ({
    container: {
      height: 65,
      backgroundColor: '#fff',
      borderTopWidth: 0.5,
      borderColor: '#e6e6e6',
      paddingTop: 2,
      paddingBottom: 8,
      marginBottom: -2,
      alignItems: 'center',
      flexDirection: 'row',
    },
    icon: { color: '#000', alignSelf: 'center', padding: 6 },
    selectedIcon: { color: red, backgroundColor: '#efdfe3', borderRadius: 50 },
    label,
    selectedLabel: { color: red },
  }),
  // Fits the bar: 65 less 0.5 border and 2 + 8 padding leaves 54.5.
  bottomBarItem: () => box({ flex: 1, minHeight: 54, alignItems: 'center', justifyContent: 'flex-end' }),
  bottomBarText: () => ({ text: label }),
  // Sets the colour only; the rest comes from bottomBarText.
  bottomBarTextHere: () => ({ text: { color: red } }),
};
