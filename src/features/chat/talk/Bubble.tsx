import dayjs from 'dayjs';
import { Button, Container, Icon, Image, Link, part, Row, Tap, Text } from '../../../kit';
import { message as tellPerson, type Pair } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { look } from '../../../theme';
import type { IconName } from '../../../theme/icons';
import { showFile } from '../agents/files';
import { ShowFeedBackPopUp } from '../agents/rating';
import type { ChatMessage } from '../model';
import { piecesOf } from './links';
import { SEPARATOR } from './rules';
import { talk } from './talk';
import { choose, tellAgain } from './telling';

interface Props {
  of: ChatMessage;
  /** Whether somebody else spoke before, or some time ago. */
  isFirst: boolean;
  isLast: boolean;
}

/** One message as it stands in the talk. */
export const Bubble = part(({ of: message, isFirst, isLast }: Props) => {
  if (message.system) return <Notice of={message} />;
  const isOwn = message.from === 'Person';
  const isSilent = message.from === 'Assistant' && message.text.includes(SEPARATOR);
  if (isWayBack(message) && message !== talk.messages.at(-1)) return null; // from where the talk was then
  return (
    <Row look={`chatLine ${isFirst ? 'chatLineFirst' : ''} ${isOwn ? 'chatLineOwn' : ''}`}>
      {!isOwn && (isFirst ? <Face of={message} /> : <Container look="chatNoFace" />)}
      <Container look="chatSaid">
        {!isSilent && (
          <Row look={isOwn ? 'chatAtEnd' : ''}>
            <Container look={isOwn ? 'chatBubble chatBubbleOwn' : 'chatBubble'}>
              {message.file ? <File of={message} /> : <Words text={message.text} />}
            </Container>
          </Row>
        )}
        <Replies of={message} />
        {isOwn ? <State of={message} isLast={isLast} /> : isLast && !isSilent && <Text look="note" text={timeOf(message)} />}
      </Container>
    </Row>
  );
});
/** Nothing to read, but the ways back through the menus. */
export const isWayBack = ({ text }: ChatMessage) => text === `\n${SEPARATOR}`;
const timeOf = ({ createdAt }: ChatMessage) => dayjs(createdAt).format('HH:mm');

const Face = part(({ of: { from } }: { of: ChatMessage }) => (
  <Container look="chatFace">
    <Icon name={from === 'Agent' ? 'headset' : 'bot'} size={18} color={look('chatFace').icon?.color as string} label={from === 'Agent' ? ['Agent', 'الموظف'] : ['Assistant', 'المساعد']} />
  </Container>
));

const place = /\/maps\/@[\d.-]+,[\d.-]+,15z$/;
const arabicFirst = /^[^\p{L}]*\p{Script=Arabic}/u;
const languageOf = (text: string) => (arabicFirst.test(text) ? 'ar' : 'en');

/** Each text runs in its own direction, whatever the app speaks. */
const Words = part(({ text }: { text: string }) => {
  if (place.test(text)) {
    return (
      <Tap role="link" look="chatFile" run={() => go(text)}>
        <Labelled icon="map-pin" name={['Location', 'الموقع']} />
      </Tap>
    );
  }
  return (
    <Text selectable look="body" language={languageOf(text)}>
      {piecesOf(text.trim()).map(({ words, address }, i) => (address ? <Link key={i} look="chatLink" text={words} run={() => go(address)} /> : words))}
    </Text>
  );
});
async function go(address: string) {
  if (!(await openAddress(address))) await tellPerson([`Don't know how to open this URL: ${address}`, `تعذر فتح هذا الرابط: ${address}`]);
}

const Labelled = ({ icon, name, line }: { icon: IconName; name: Pair | string; line?: Pair }) => (
  <Row look="chatFile">
    <Icon name={icon} color={look('chatFile').icon?.color as string} />
    <Container look="chatSaid">
      <Text look="strong" text={name} />
      {line && <Text look="note" text={line} />}
    </Container>
  </Row>
);

const File = part(({ of: message }: { of: ChatMessage }) => {
  const { name, type, address } = message.file!;
  const isPicture = type.startsWith('image/');
  return (
    <Tap label={[`Open ${name}`, `فتح ${name}`]} run={() => showFile(message)}>
      {isPicture && address ? <Image source={address} look="chatPicture" /> : <Labelled icon={isPicture ? 'image' : 'file-text'} name={name} line={isPicture ? ['Photo', 'صورة'] : ['Document', 'مستند']} />}
    </Tap>
  );
});

const Replies = part(({ of: message }: { of: ChatMessage }) => {
  const { quickReplies } = message;
  if (!quickReplies || talk.chat) return null;
  return (
    <Row look="chatReplies">
      {quickReplies.values.map(reply => (
        <Tap key={reply.title} look="chatReply" run={() => choose(reply, message)}>
          <Text look="chatReply" text={reply.title} language={languageOf(reply.title)} />
        </Tap>
      ))}
    </Row>
  );
});

/** What has become of the person's own message. */
const State = part(({ of: message, isLast }: { of: ChatMessage; isLast: boolean }) => {
  if (message.state === 'Failed') {
    return (
      <Tap run={() => tellAgain(message)}>
        <Row look="chatFailed chatAtEnd">
          <Icon name="circle-alert" size={16} color={look('chatFailed').icon?.color as string} />
          <Text look="chatFailed" text={['Not sent. Tap to try again.', 'لم يتم الإرسال. اضغط للمحاولة مرة أخرى.']} />
        </Row>
      </Tap>
    );
  }
  const isSent = message.state === 'Sent';
  return isLast && (
    <Row look="chatState chatAtEnd">
      <Text look="note" text={timeOf(message)} />
      <Icon name={isSent ? 'check' : 'clock'} size={16} color={look('chatState').icon?.color as string} label={isSent ? ['Sent', 'تم الإرسال'] : ['Sending', 'جار الإرسال']} />
    </Row>
  );
});

/** Said by nobody; the one at the end of a live chat offers to rate it. */
const Notice = part(({ of: { text, chat } }: { of: ChatMessage }) => (
  <Container look="chatNotice">
    <Text look="note chatNoticeWords" text={text} language={languageOf(text)} />
    {chat && chat === talk.toRate && <Button look="btnSecondary" text={['Rate this chat', 'تقييم المحادثة']} run={() => ShowFeedBackPopUp(talk.form!)} />}
  </Container>
));
