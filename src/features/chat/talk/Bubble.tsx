/*
 * Draws one message of the talk. Bubble sorts it first: a system message becomes a Notice, while
 * the rest get a line with a face or a gap, the content, answers to tap, and a time or a state.
 * Its caller works out isFirst and isLast from the neighbours, so nothing here looks at another
 * message except to learn whether this one is the newest. Taps leave through choose for an offered
 * answer, tellAgain for a failed message and ShowFeedBackPopUp for a rating. Whether an agent's
 * chat is open, as talk.chat tells, changes what is offered.
 */
import { View } from 'react-native';
import { dayInWords, formatTime } from '../../../common/days';
import { Button, Container, Icon, part, Row, Tap, Text } from '../../../kit';
import type { Pair } from '../../../runtime';
import { look } from '../../../theme';
import { ShowFeedBackPopUp } from '../agents/rating';
import type { ChatMessage, QuickReplies } from '../model';
import { isPicture, MessageContent } from './MessageContent';
import { keepsKeyboard } from './Composer';
import { languageOf, SEPARATOR } from './rules';
import { talk } from './talk';
import { choose, tellAgain } from './telling';

interface Props {
  of: ChatMessage;
  /** Whether somebody else spoke before, or some time ago. */
  isFirst: boolean;
  /**
   * True when the next message doesn't belong to this one, or there is none. A group of messages
   * thus shows its time once, below the last of them.
   */
  isLast: boolean;
}

/** One message as it stands in the talk. */
export const Bubble = part(({ of: message, isFirst, isLast }: Props) => {
  // This comes before all else, because a notice has no side, no face and no state of sending.
  if (message.system) return <Notice of={message} />;
  const isOwn = message.from === 'Person';
  // The separator stands for a message with nothing to read. Its bubble is left out and only the
  // answers below remain. The trim matters: processPlainText can put a line break before the
  // separator.
  const isSilent = message.from === 'Assistant' && message.text.trim() === SEPARATOR;
  // Quick replies go away while an agent's chat is open, as they answer the assistant. The ways
  // back stand only under the newest message and vanish as soon as another one follows.
  return (
    <Row look={`chatLine ${isFirst ? 'chatLineFirst' : ''} ${isOwn ? 'chatLineOwn' : ''}`}>
      {!isOwn && (isFirst ? <Face of={message} /> : <Container look="chatNoFace" />)}
      <Container look="chatSaid">
        {!isSilent && (
          <Row look={isOwn ? 'chatAtEnd' : ''}>
            <Container look={`chatBubble ${isOwn ? 'chatBubbleOwn' : ''} ${isPicture(message) ? 'chatBubblePicture' : ''}`}>
              <MessageContent of={message} />
            </Container>
          </Row>
        )}
        {message.quickReplies && !talk.chat && <Replies of={message} to={message.quickReplies} />}
        {message.waysBack && message === talk.messages.at(-1) && <Replies of={message} to={message.waysBack} />}
        {isOwn ? <State of={message} isLast={isLast} /> : isLast && <Text look="note" text={formatTime(message.createdAt)} />}
      </Container>
    </Row>
  );
});

/** Stands above the first message of a day. */
export const DayLine = part(({ of: { createdAt } }: { of: ChatMessage }) => (
  <Container look="chatNotice">
    <Text look="note chatNoticeWords" text={dayInWords(createdAt!)} />
  </Container>
));

/**
 * Drawn for the first message of a group only; the others get an empty container in its place.
 * Whoever isn't an agent gets the robot.
 */
const Face = part(({ of: { from } }: { of: ChatMessage }) => (
  <Container look="chatFace">
    <Icon
      name={from === 'Agent' ? 'headset' : 'bot'}
      size={18}
      color={look('chatFace').icon?.color as string}
      label={from === 'Agent' ? ['Agent', 'الموظف'] : ['Assistant', 'المساعد']}
    />
  </Container>
));

/** The answers that the assistant offers. */
const Replies = part(({ of: message, to: { values } }: { of: ChatMessage; to: QuickReplies }) => (
  <View {...keepsKeyboard}>
    <Row look="chatReplies">
      {values.map(reply => (
        <Tap key={reply.title} look="chatReply" run={() => choose(reply, message)}>
          <Text look="chatReply" text={reply.title} language={languageOf(reply.title)} />
        </Tap>
      ))}
    </Row>
  </View>
));

/** What has become of the person's own message. */
const State = part(({ of: message, isLast }: { of: ChatMessage; isLast: boolean }) => {
  // A refused file can't be tapped: the same file would be refused again.
  if (message.state === 'Refused')
    return <Failed text={['Not sent. The file is too large, or of another kind.', 'لم يتم الإرسال. الملف كبير جدًا أو نوعه غير مقبول.']} />;
  if (message.state === 'Failed') {
    // Without an open chat nobody can take the file, so no second try is offered. Once talk.chat
    // is there, the same message falls through to the line that can be tapped.
    if (message.file && !talk.chat)
      return <Failed text={['Not sent. Only an agent can receive files.', 'لم يتم الإرسال. يمكن للموظف فقط استلام الملفات.']} />;
    return (
      <Tap run={() => tellAgain(message)}>
        <Failed text={['Not sent. Tap to try again.', 'لم يتم الإرسال. اضغط للمحاولة مرة أخرى.']} />
      </Tap>
    );
  }
  const isSent = message.state === 'Sent';
  // A file on its way keeps its clock even when later messages stand below it. A text that isn't
  // the last of its group shows nothing, sent or not.
  const isUnderWay = !!message.file && !isSent; // words may overtake it
  return (
    (isLast || isUnderWay) && (
      <Row look="chatState chatAtEnd">
        <Text look="note" text={formatTime(message.createdAt)} />
        <Icon
          name={isSent ? 'check' : 'clock'}
          size={16}
          color={look('chatState').icon?.color as string}
          label={isSent ? ['Sent', 'تم الإرسال'] : ['Sending', 'جار الإرسال']}
        />
      </Row>
    )
  );
});

/**
 * It can't be tapped by itself; State wraps it in a Tap where another try makes sense.
 */
const Failed = ({ text }: { text: Pair }) => (
  <Row look="chatFailed chatAtEnd">
    <Icon name="circle-alert" size={16} color={look('chatFailed').icon?.color as string} />
    <Text look="chatFailed" text={text} />
  </Row>
);

/** Said by nobody; the one at the end of a live chat offers to rate it. */
const Notice = part(({ of: { text, chat } }: { of: ChatMessage }) => (
  <Container look="chatNotice">
    <Text look="note chatNoticeWords" text={text} language={languageOf(text)} />
    {chat && chat === talk.toRate && (
      <Button look="btnSecondary" text={['Rate this chat', 'تقييم المحادثة']} run={() => ShowFeedBackPopUp(talk.form!)} />
    )}
  </Container>
));
