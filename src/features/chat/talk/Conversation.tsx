/*
 * Puts the whole talk together: the live bar, the messages, suggestions, the attachment button,
 * the composer and the rating. Backlog gets talk.messages and calls draw for each message it
 * shows, with the neighbours on both sides, from which draw decides on day lines and groups.
 * Suggestions lie within the ground of the messages and send a question at one tap.
 */
import '../look';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Button, Container, part, Row, Tap, Text } from '../../../kit';
import { Show_Attachment } from '../agents/files';
import { LiveBar } from '../agents/LiveBar';
import { Rating } from '../agents/Rating';
import type { ChatbotForm, ChatMessage } from '../model';
import { Backlog } from './Backlog';
import { Bubble, DayLine } from './Bubble';
import { Composer, keepsKeyboard } from './Composer';
import { languageOf } from './rules';
import { sayThere, talk } from './talk';
import { tell } from './telling';
import { TypingSign } from './TypingSign';

/**
 * Five minutes in milliseconds. The gap must be shorter: messages at 10:00 and 10:04 form one
 * group, those at 10:00 and 10:05 don't. A missing date gives NaN, which is never shorter, so such
 * a message stands alone.
 */
const pause = 5 * 60_000;
/** Messages of one person that follow one another closely belong together. */
const belong = (one?: ChatMessage, other?: ChatMessage) =>
  !!one && !!other && one.from === other.from && !one.system && !other.system && Number(other.createdAt) - Number(one.createdAt) < pause;

/**
 * Being outside the component, this stays the same function at every drawing and gives no page a
 * changed prop. The very first message has nothing before it and so gets no day line.
 */
const draw = (message: ChatMessage, before?: ChatMessage, after?: ChatMessage) => (
  <Fragment key={message._id}>
    {before && before.createdAt?.toDateString() !== message.createdAt?.toDateString() && <DayLine of={message} />}
    <Bubble of={message} isFirst={!belong(before, message)} isLast={!belong(message, after)} />
  </Fragment>
);

/** The talk with the assistant, and with an agent. */
export const Conversation = part(({ of: form }: { of: ChatbotForm }) => (
  <>
    <LiveBar />
    <Container look="chatGround">
      <Backlog of={talk.messages} draw={draw} below={<TypingSign />} />
      <Suggestions />
    </Container>
    {talk.chat?.mayAttach && (
      <Row look="chatTools" language={talk.language}>
        <Button icon="paperclip" look="btnSecondary" text={sayThere(['Attachment', 'مرفق'])} run={() => Show_Attachment(form)} />
      </Row>
    )}
    <Composer />
    <Rating of={form} />
  </>
));

/** Questions that the assistant knows, over the end of the talk while the person types. */
const Suggestions = part(
  () =>
    !!talk.suggestions.length && (
      <View {...keepsKeyboard}>
        <Container look="chatSuggestions">
          {talk.suggestions.map(suggested => (
            <Tap key={suggested} look="chatSuggestion" run={() => suggestedIs(suggested)}>
              <Text look="body" text={suggested} language={languageOf(suggested)} />
            </Tap>
          ))}
        </Container>
      </View>
    ),
);
function suggestedIs(text: string) {
  // What was typed halfway is dropped, not sent. The new draft also makes Composer cancel a timer
  // still waiting with the old one.
  Object.assign(talk, { draft: '', suggestions: [] });
  tell({ text });
}
