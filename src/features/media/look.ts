/*
 * Registers the styles of the media screens under their names. It exports nothing, so a screen
 * that uses them imports it for that effect alone.
 */
import { addClasses, blush, maroon } from '../../theme';
import { circle } from '../../theme/families';
import { box, merge, picture } from '../../theme/style';

addClasses({
  mediaAvatar: () => picture(26),
  mediaChannels: () => box({ flexWrap: 'wrap', justifyContent: 'center' }),
  // Three of these fit in a row, since 3 × 33% is 99%; the fourth wraps.
  mediaChannel: () => box({ width: '33%' }),
  // The icon colour is stored beside the box style because FollowUs reads it from here.
  mediaChannelDisc: () => merge(circle(48, { backgroundColor: blush }), { icon: { color: maroon } }),
});
