/*
 * Shows three dots that breathe one after another while talk.isTyping is set, and nothing
 * otherwise; the status role lets a screen reader announce who is writing, the agent in an open
 * chat or else the assistant.
 */
import { Container, part, Row } from '../../../kit';
import { Breathing } from '../../../kit/Breathing';
import { talk } from './talk';

/** The other side is writing. */
export const TypingSign = part(() => {
  if (!talk.isTyping) return null;
  return (
    <Row
      look="chatLine chatLineFirst"
      role="status"
      label={talk.chat ? ['The agent is typing', 'الموظف يكتب الآن'] : ['The assistant is typing', 'المساعد يكتب الآن']}
    >
      <Container look="chatNoFace" />
      <Row look="chatBubble chatDots">
        {[0, 200, 400].map(after => (
          <Container key={after} look="chatDot">
            <Breathing times={-1} least={0.4} after={after}>
              <Container look="chatDot chatDotInside" />
            </Breathing>
          </Container>
        ))}
      </Row>
    </Row>
  );
});
