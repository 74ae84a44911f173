/*
 * Draws the bar above a live chat from the shared talk, which liveChat.ts keeps up to date: who
 * answers, whether the connection holds, and a button that ends the chat.
 */
import { Button, Container, Icon, part, Row, Text } from '../../../kit';
import { look } from '../../../theme';
import { sayThere, talk } from '../talk/talk';
import { endLiveChat } from './liveChat';

/** With whom the person speaks, and the way out. */
export const LiveBar = part(() => {
  const { chat, isCutOff } = talk;
  if (!chat) return null;
  // Unset until the agent joins; until then the hourglass and the waiting text stand in.
  const name = chat.AgentName;
  // The talk's language can follow the agent's messages, so it may differ from the app's.
  return (
    <Row look="chatBar" role="status" language={talk.language}>
      <Container look="chatFace">
        <Icon name={name ? 'headset' : 'hourglass'} size={18} color={look('chatFace').icon?.color as string} />
      </Container>
      <Container look="fillsLine">
        <Text look="strong" text={name ?? sayThere(['Waiting for an agent', 'بانتظار الموظف'])} />
        {isCutOff && <Text look="note" text={sayThere(['No connection. We keep trying.', 'لا يوجد اتصال. نحاول مرة أخرى.'])} />}
      </Container>
      <Button look="chatBarEnd" text={sayThere(['End Chat', 'انهاء المحادثة'])} run={endLiveChat} />
    </Row>
  );
});
