import { View } from 'react-native';
import { look } from '../theme';
import { WebPage } from './WebPage';

const never = () => {};

/** A picture that a server sends as the content of a small page. It takes no touches, and the words beside it say what it shows. */
export const PagePicture = ({ html, look: classes }: { html: string; look: string }) => (
  <View aria-hidden style={[look(classes).container, { pointerEvents: 'none' }]}>
    <WebPage html={html} label={['Picture', 'صورة']} onLoad={never} onError={never} />
  </View>
);
