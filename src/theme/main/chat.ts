/*
 * Maps class names to functions that return style slots such as container, text, input and image.
 * The table's entries run only when called, so density and column are read at that moment, while
 * the platform check and the contact field are settled once on import. One local red runs through
 * the borders, captions and header, so changing it recolours the form and its buttons together.
 */
import { Platform } from 'react-native';
import { column, down } from '../column';
import { circle, softShadow } from '../families';
import { density } from '../presets';
import { box, merge, picture, words, type ClassSet, type StyleClass } from '../style';
import { crimson, maroon, white } from '../variables';

const isIOS = Platform.OS === 'ios';
const red = '#b91f41';

/**
 * The line height is an absolute size, not a factor: 21 on iOS and 19 elsewhere for the same
 * 15-point text. In React Native placeholderTextColor is a TextInput prop, so it has to be passed
 * on as a prop to take effect.
 */
const contactInput: StyleClass = {
  input: {
    borderWidth: 1,
    borderColor: red,
    borderRadius: 30,
    color: '#000',
    fontSize: 15,
    fontWeight: '400',
    lineHeight: isIOS ? 21 : 19,
    placeholderTextColor: '#000',
    paddingHorizontal: 16,
    minHeight: 48,
  },
};

/** The chat assistant and the hand-over to a live agent. */
export const chat: ClassSet = {
  liveChatContactInput: () => contactInput,
  // Gives merge only the alignment, so a change to contactInput reaches both reading directions.
  liveChatContactInputAR: () => merge(contactInput, { input: { textAlign: 'right' } }),
  ChatImage: () => picture(density.chatBot),
  WebViewContainerChatBot: () => box({ width: '100%', height: down(70) }),
  'QZNuvelIcon QZNuvelIconActive QZNuvelIconActiveWord': () => picture(48),
  AskNuvelTextConatainer: () => box({ alignItems: 'center', paddingVertical: 8 }),
  AskNuvelText: () => words({ fontSize: 14, lineHeight: 21, color: maroon, textAlign: 'center' }),
  chatbotContainerInside: () => box({ backgroundColor: 'transparent', height: density.chatbotContainerInsideHeight }),
  // Takes a fixed 350 off the column's height: a column of 800 leaves 450.
  chatbotMainCont: () => box({ height: column.height - 350 }),
  chatbotBtns: () => box({ position: 'absolute', right: 15, zIndex: 10, width: '28%', height: 30 }),
  // Unlike chatbotBtns it sets no width or height, so the box shrinks to its content instead of
  // holding 28% by 30.
  chatbotBtnsCollapse: () => box({ position: 'absolute', right: 15, zIndex: 10 }),
  chatbotBtnsDemo: () => ({
    container: { borderRadius: 30, backgroundColor: crimson, borderWidth: 0 },
    caption: { fontSize: 12, lineHeight: isIOS ? 15 : 17, textAlign: 'center' },
  }),
  chatbotBtn: () => merge(circle(48, { backgroundColor: '#ad1836', marginTop: 15 }), { icon: { size: 18, color: white } }),
  chatMinimize: () => merge(circle(48, { backgroundColor: white }), { icon: { color: maroon } }),
  avatarContainer: () => box({ zIndex: 1 }),
  // The container comes after the spread and so replaces any container that picture returns. The
  // offsets count from the parent, so the head and both hands need the same parent to keep their
  // places.
  head: () => ({ ...picture(60), container: { position: 'absolute', left: 17, top: 2 } }),
  sideHand: () => ({ ...picture(20), container: { position: 'absolute', left: 4, top: 75 } }),
  topHand: () => ({ ...picture(20), container: { position: 'absolute', left: 83, top: 50 } }),
  // With no bottom border the frame stays open below, and only the top corners are rounded.
  chatboxHeader: () =>
    box({
      borderColor: red,
      borderTopWidth: 3,
      borderLeftWidth: 3,
      borderRightWidth: 3,
      borderBottomWidth: 0,
      borderTopLeftRadius: 25,
      borderTopRightRadius: 25,
      marginTop: 58,
      marginHorizontal: 10,
    }),
  firstRowText: () => words({ color: red, fontSize: 12, lineHeight: 15, fontWeight: '700' }),
  // The negative bottom margin pulls whatever follows up by 20.
  secondRowText: () => words({ color: '#535353', fontSize: 12, lineHeight: 15, marginBottom: -20 }),
  headerBorder: () => box({ borderBottomWidth: 1, borderColor: '#ccc' }),
  headerLogo: () => ({ image: { maxWidth: 120, resizeMode: 'contain' } }),
  headerBtn: () => ({
    container: { width: 70, height: 25, borderWidth: 1, borderColor: red, borderRadius: 5, backgroundColor: white },
    caption: { color: red, fontSize: 12, fontWeight: '400' },
  }),
  // The padding is a share of the parent's width: 360 gives 18 on each side.
  liveChatFormContainer: () => box({ borderWidth: 3, borderColor: red, borderRadius: 25, padding: '5%' }),
  fillText: () => words({ fontSize: 12, lineHeight: 15, marginTop: -10 }),
  submitForm: () => ({
    container: { width: '50%', height: 40, borderWidth: 1, borderColor: red, borderRadius: 5, backgroundColor: 'transparent' },
    caption: { color: red, fontSize: 17, fontWeight: '400', lineHeight: isIOS ? 12 : 21 },
  }),
  subpadAR: () => ({ caption: { paddingTop: 10 } }),
  closeIcon: () => box({ backgroundColor: white, borderRadius: 30, padding: 15, ...softShadow }),
  feedHappyIcon: () => picture(100),
};
