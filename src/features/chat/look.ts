/*
 * Registers the named styles of the chat: its lines, bubbles, replies, notices, input and rating
 * faces. Each entry is a function that builds its style from the theme's helpers. Several hold
 * just what differs from another, as chatBubbleOwn does with its colour, and need that base class
 * beside them.
 */
import { addClasses, blush, crimson, ground, hairline, maroon, quiet, white } from '../../theme';
import { circle, shadow, textButton } from '../../theme/families';
import { space } from '../../theme/scale';
import { box, merge, picture, words } from '../../theme/style';
import { danger } from '../../theme/variables';

const corner = 18;
const own = '#f3d9df';

addClasses({
  chatGround: () => box({ flex: 1, backgroundColor: ground }),
  chatLine: () => box({ alignItems: 'flex-start', gap: space.s, paddingHorizontal: space.m, paddingTop: space.xs }),
  chatLineFirst: () => box({ paddingTop: space.m }),
  chatLineOwn: () => box({ justifyContent: 'flex-end' }),
  chatFace: () => merge(circle(32, { backgroundColor: blush }), { icon: { color: maroon } }),
  // As wide as the circle of chatFace, so that bubbles without a face line up with those that have
  // one.
  chatNoFace: () => box({ width: 32 }),
  // In a line with 400 of inner width, what is said takes at most 336.
  chatSaid: () => box({ flexShrink: 1, maxWidth: '84%', gap: space.xs }),
  chatAtEnd: () => box({ justifyContent: 'flex-end' }),

  // Shrinking lets long text wrap inside the line instead of running out of it.
  chatBubble: () => box({ backgroundColor: white, borderRadius: corner, paddingHorizontal: 14, paddingVertical: space.s, flexShrink: 1 }),
  chatBubbleOwn: () => box({ backgroundColor: own }),
  chatBubblePicture: () => box({ paddingHorizontal: space.xs, paddingVertical: space.xs }),
  chatLink: () => words({ fontSize: 16, color: maroon, textDecorationLine: 'underline' }),
  chatNotice: () => box({ alignItems: 'center', gap: space.s, paddingHorizontal: space.xl, paddingTop: space.m }),
  chatNoticeWords: () => words({ textAlign: 'center' }),
  chatState: () => merge(box({ gap: space.xs, minHeight: 20 }), { icon: { color: quiet } }),
  // Taller than chatState, with 44 as the usual least height for something to tap.
  chatFailed: () =>
    merge(box({ gap: space.xs, minHeight: 44 }), words({ color: danger, fontSize: 14, fontWeight: '600' }), { icon: { color: danger } }),

  chatReplies: () => box({ flexWrap: 'wrap', gap: space.s, paddingVertical: space.xs }),
  // The radius is half the least height, so a reply of one line has fully round ends.
  chatReply: () =>
    merge(
      box({
        minHeight: 44,
        maxWidth: '100%',
        justifyContent: 'center',
        borderRadius: 22,
        borderWidth: 1,
        borderColor: crimson,
        backgroundColor: white,
        paddingHorizontal: space.l,
        paddingVertical: space.xs,
      }),
      words({ fontSize: 16, color: crimson }),
    ),

  chatFile: () => merge(box({ gap: space.m, minHeight: 44 }), { icon: { color: maroon } }),
  // A fixed size keeps the talk from jumping when the picture has loaded. Its radius of 14 stays
  // below the bubble's 18, so the corners fit inside one another.
  chatPicture: () => picture(200, 150, { borderRadius: 14, resizeMode: 'cover' }),

  chatDots: () => box({ gap: 5, height: 40 }),
  chatDot: () => circle(8),
  chatDotInside: () => box({ backgroundColor: quiet }),

  chatBar: () =>
    box({
      backgroundColor: white,
      borderBottomWidth: 1,
      borderColor: hairline,
      paddingHorizontal: space.m,
      paddingVertical: space.xs,
      gap: space.s,
    }),
  chatBarEnd: () => textButton({ marginVertical: 0 }),

  // Lies over what is behind it, so suggestions come and go without moving the talk.
  chatSuggestions: () =>
    box({ position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: white, borderTopWidth: 1, borderColor: hairline }),
  chatSuggestion: () =>
    box({ minHeight: 44, justifyContent: 'center', paddingHorizontal: space.l, borderBottomWidth: 1, borderColor: hairline }),
  // This strip spans the full width; box-none lets touches beside the button through to the talk.
  chatNewest: () => box({ position: 'absolute', left: 0, right: 0, bottom: space.s, alignItems: 'center', pointerEvents: 'box-none' }),
  chatNewestButton: () =>
    merge(
      box({
        minHeight: 44,
        minWidth: 44,
        borderRadius: 22,
        backgroundColor: white,
        paddingHorizontal: space.m,
        justifyContent: 'center',
        ...shadow(2, 0.25, 8),
      }),
      { icon: { color: maroon } },
    ),
  chatNewestLine: () => box({ gap: space.s }),

  // Aligned to the end, the buttons stay at the bottom while the input grows.
  chatComposer: () =>
    box({ backgroundColor: white, borderTopWidth: 1, borderColor: hairline, padding: space.s, gap: space.s, alignItems: 'flex-end' }),
  // Grows with its text from 44 to 130 and scrolls after that. The last two properties are CSS for
  // the browser, which React Native's types do not know, hence the cast.
  chatInput: () => ({
    input: {
      flex: 1,
      borderRadius: 22,
      minHeight: 44,
      maxHeight: 130,
      paddingVertical: 7,
      ...({ fieldSizing: 'content', resize: 'none' } as object),
    },
  }),
  chatInputAr: () => ({ input: { textAlign: 'right', writingDirection: 'rtl' } }),
  chatSend: () => merge(circle(44, { backgroundColor: crimson }), { icon: { color: white } }),
  // Laid over chatSend, it changes the colours and keeps the size.
  chatSendResting: () => merge(box({ backgroundColor: '#e3dfe0' }), { icon: { color: quiet } }),
  chatTools: () => box({ backgroundColor: white, paddingHorizontal: space.s, paddingTop: space.s }),

  chatFaces: () => box({ gap: space.xs, paddingVertical: space.s, alignItems: 'stretch' }),
  // The transparent border already takes its 2 points, so chatMoodHere can colour it without
  // shifting the faces.
  chatMood: () =>
    box({ flex: 1, alignItems: 'center', gap: space.xs, borderRadius: 16, borderWidth: 2, borderColor: 'transparent', padding: space.s }),
  chatMoodHere: () => box({ borderColor: crimson, backgroundColor: blush }),
  chatMoodPicture: () => picture(56),
});
