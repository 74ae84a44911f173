/*
 * Chooses how a message is shown: a file, a place on the map, or text with links in it. A file
 * goes before any text, and a text that is a map link goes before ordinary words. Taps on places
 * and links go through go, those on files through showFile.
 */
import { Container, Icon, Image, Link, part, Row, Tap, Text } from '../../../kit';
import { message as tellPerson, type Pair } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { look } from '../../../theme';
import type { IconName } from '../../../theme/icons';
import { showFile } from '../agents/files';
import type { ChatMessage } from '../model';
import { piecesOf } from './links';
import { languageOf } from './rules';

/** What a message says: a text, a place or a file. */
export const MessageContent = part(({ of: message }: { of: ChatMessage }) => {
  const { text, file } = message;
  if (file) return <File of={message} />;
  // The pattern is tied to the end of the untrimmed text, so a link with words after it is drawn
  // as text.
  if (place.test(text)) {
    return (
      <Tap role="link" look="chatFile" run={() => go(text)}>
        <Labelled icon="map-pin" name={['Location', 'الموقع']} />
      </Tap>
    );
  }
  // "Call 800123" becomes the plain words "Call " and a link to tel:800123. Pieces without an
  // address go in as bare strings.
  return (
    <Text selectable look="body" language={languageOf(text)}>
      {piecesOf(text.trim()).map(({ words, address }, i) =>
        address ? <Link key={i} look="chatLink" text={words} run={() => go(address)} /> : words,
      )}
    </Text>
  );
});
/** The link that the location picker makes. */
const place = /\/maps\/@[\d.-]+,[\d.-]+,15z$/;

async function go(address: string) {
  // The person is told when openAddress gives no success, as a tap without effect would puzzle.
  if (!(await openAddress(address))) await tellPerson([`Don't know how to open this URL: ${address}`, `تعذر فتح هذا الرابط: ${address}`]);
}

/** A photo is seen at once when it is on this device. */
export const isPicture = ({ file }: ChatMessage) => !!file?.address && file.type.startsWith('image/');

/**
 * Needs message.file, which MessageContent has checked before.
 */
const File = part(({ of: message }: { of: ChatMessage }) => {
  const { name, type, address } = message.file!;
  // This goes by the type alone, while isPicture also wants an address. A photo without one gets
  // the image icon, its name and the word "Photo".
  const isPhoto = type.startsWith('image/');
  return (
    <Tap label={[`Open ${name}`, `فتح ${name}`]} run={() => showFile(message)}>
      {isPicture(message) ? (
        <Image source={address} look="chatPicture" />
      ) : (
        <Labelled icon={isPhoto ? 'image' : 'file-text'} name={name} line={isPhoto ? ['Photo', 'صورة'] : ['Document', 'مستند']} />
      )}
    </Tap>
  );
});

const Labelled = ({ icon, name, line }: { icon: IconName; name: Pair | string; line?: Pair }) => (
  <Row look="chatFile">
    <Icon name={icon} color={look('chatFile').icon?.color as string} />
    <Container look="chatSaid">
      <Text look="strong" text={name} />
      {line && <Text look="note" text={line} />}
    </Container>
  </Row>
);
