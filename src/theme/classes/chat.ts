/*
 * Styles the chat window, its header, form and buttons. Fixed texts and boxes go through texts and
 * containers, while entries with several parts, such as container, caption and icon, are written
 * out in the last set. The height of chatbotMainCont is worked out once, as the module loads: a
 * column.height of 800 gives 450, and a later change of the column doesn't reach it.
 */
import { Platform } from 'react-native';
import { column } from '../column';
import { circle, softShadow } from '../families';
import { density } from '../presets';
import { containers, merge, picture, texts, type ClassSet, type StyleClass } from '../style';
import { crimson, maroon, white } from '../variables';

/**
 * Read once at load, it picks the line heights that differ by platform, such as 21 or 19 in
 * contactInput. Android and the web both take the second value.
 */
const isIOS = Platform.OS === 'ios';
const red = '#b91f41';

/**
 * The base of both contact inputs, so a change here reaches the AR one as well.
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
export const chat: ClassSet[] = [
  texts({
    firstRowText: { color: red, fontSize: 12, lineHeight: 15, fontWeight: '700' },
    secondRowText: { color: '#535353', fontSize: 12, lineHeight: 15, marginBottom: -20 },
    fillText: { fontSize: 12, lineHeight: 15, marginTop: -10 },
  }),
  containers({
    chatbotContainerInside: { backgroundColor: 'transparent', height: density.chatbotContainerInsideHeight },
    chatbotMainCont: { height: column.height - 350 },
    chatbotBtns: { position: 'absolute', right: 15, zIndex: 10, width: '28%', height: 30 },
    chatbotBtnsCollapse: { position: 'absolute', right: 15, zIndex: 10 },
    avatarContainer: { zIndex: 1 },
    chatboxHeader: {
      borderColor: red,
      borderTopWidth: 3,
      borderLeftWidth: 3,
      borderRightWidth: 3,
      borderBottomWidth: 0,
      borderTopLeftRadius: 25,
      borderTopRightRadius: 25,
      marginTop: 58,
      marginHorizontal: 10,
    },
    headerBorder: { borderBottomWidth: 1, borderColor: '#ccc' },
    liveChatFormContainer: { borderWidth: 3, borderColor: red, borderRadius: 25, padding: '5%' },
    closeIcon: { backgroundColor: white, borderRadius: 30, padding: 15, ...softShadow },
  }),
  {
    liveChatContactInput: contactInput,
    // Merged and not spread: a spread would replace the whole input part and lose its border, font
    // and padding.
    liveChatContactInputAR: () => merge(contactInput, { input: { textAlign: 'right' } }),
    chatbotBtnsDemo: {
      container: { borderRadius: 30, backgroundColor: crimson, borderWidth: 0 },
      caption: { fontSize: 12, lineHeight: isIOS ? 15 : 17, textAlign: 'center' },
    },
    chatbotBtn: () => ({ ...circle(48, { backgroundColor: '#ad1836', marginTop: 15 }), icon: { size: 18, color: white } }),
    chatMinimize: () => ({ ...circle(48, { backgroundColor: white }), icon: { color: maroon } }),
    // The container is written after the spread, so it replaces one that picture may return. The
    // offsets of head, sideHand and topHand are fixed points that don't scale, so resizing one
    // picture means placing the three anew.
    head: () => ({ ...picture(60), container: { position: 'absolute', left: 17, top: 2 } }),
    sideHand: () => ({ ...picture(20), container: { position: 'absolute', left: 4, top: 75 } }),
    topHand: () => ({ ...picture(20), container: { position: 'absolute', left: 83, top: 50 } }),
    headerLogo: { image: { maxWidth: 120, resizeMode: 'contain' } },
    headerBtn: {
      container: { width: 70, height: 25, borderWidth: 1, borderColor: red, borderRadius: 5, backgroundColor: white },
      caption: { color: red, fontSize: 12, fontWeight: '400' },
    },
    submitForm: {
      container: { width: '50%', height: 40, borderWidth: 1, borderColor: red, borderRadius: 5, backgroundColor: 'transparent' },
      caption: { color: red, fontSize: 17, fontWeight: '400', lineHeight: isIOS ? 12 : 21 },
    },
    subpadAR: { caption: { paddingTop: 10 } },
    feedHappyIcon: () => picture(100),
  },
];
