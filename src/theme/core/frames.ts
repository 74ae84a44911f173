/*
 * Each name maps to a function that returns styles per widget part, such as container, text or
 * image; a key with spaces lists several names for one function.
 */
import { box, words, type ClassSet } from '../style';
import { ink, maroon, white } from '../variables';

/** Whole screens, their headings, and the plain boxes that hold everything else. */
export const frames: ClassSet = {
  Layout: () => box({ flex: 1 }),
  MainContainerIcons: () => box({ backgroundColor: '#fbf8f8' }),
  Page: () => box({ width: '100%' }),
  'Container DataView ListItem SafeAreaView': () => ({}),
  'ListView Carousel': () => box({ width: '100%' }),
  ScrollContainer: () => box({ flexGrow: 1 }),
  Image: () => ({ image: { resizeMode: 'contain' } }),
  ImageViewer: () => ({ image: { resizeMode: 'contain', width: '100%' } }),
  WebView: () => box({ width: '100%', backgroundColor: white }),
  // A card from below, with things to choose from.
  sheetGround: () => box({ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'flex-end' }),
  sheet: () => box({ backgroundColor: white, borderTopLeftRadius: 24, borderTopRightRadius: 24, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 16, gap: 4 }),
  // The side margin of 8 and the sheet's padding of 16 start the title 24 from the edge, level
  // with the choices, which pad themselves by 8.
  sheetTitle: () => words({ fontSize: 18, lineHeight: 27, fontWeight: '600', color: ink, marginBottom: 8, marginHorizontal: 8 }),
  // `flexShrink` lets a long text give way and wrap inside the line instead of running past its
  // end.
  sheetChoice: () => ({ container: { borderRadius: 12, paddingHorizontal: 8 }, text: { fontSize: 16, lineHeight: 24, color: ink, flexShrink: 1 }, icon: { color: maroon } }),
  sheetChoiceLine: () => box({ minHeight: 52, gap: 14 }),
  navTextENU: () => words({ fontSize: 18, fontWeight: 'bold', color: ink }),
};
