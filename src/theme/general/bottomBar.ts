import type { ClassSet } from '../style';

const red = '#ae1e37';

/** The bar at the foot of every screen; the selected tab's icon sits on a light pink disc. */
export const bottomBar: ClassSet = {
  navigationStyle: {
    container: { height: 65, backgroundColor: '#fff', borderTopWidth: 0.5, borderColor: '#e6e6e6', paddingTop: 2, paddingBottom: 8, marginBottom: -2, alignItems: 'center' },
    icon: { color: '#000', alignSelf: 'center' },
    selectedIcon: { color: red, backgroundColor: '#efdfe3', borderRadius: 50 },
    label: { color: '#000', fontWeight: 'normal', fontSize: 12, lineHeight: 16, textAlign: 'center', marginHorizontal: 'auto', position: 'relative' },
    selectedLabel: { color: red },
  },
};
