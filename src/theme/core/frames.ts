import { box, each, words, type ClassSet } from '../style';
import { ink, white } from '../variables';

/** Whole screens, their headings, and the plain boxes that hold everything else. */
export const frames: ClassSet = {
  Layout: box({ flex: 1 }),
  MainContainerIcons: box({ backgroundColor: '#fbf8f8' }),
  Page: box({ width: '100%' }),
  ...each('Container DataView ListItem SafeAreaView', {}),
  ...each('ListView Carousel', box({ width: '100%' })),
  ScrollContainer: box({ flexGrow: 1 }),
  Image: { image: { resizeMode: 'contain' } },
  ImageViewer: { image: { resizeMode: 'contain', width: '100%' } },
  WebView: box({ width: '100%', backgroundColor: white }),
  navTextENU: words({ fontSize: 18, lineHeight: 27, fontWeight: '600', color: ink }),
};
