import type { ReactNode } from 'react';
import { Container, Icon, part, Row, Tap, Text } from '../../../kit';
import type { Pair } from '../../../runtime';
import { look } from '../../../theme';
import type { ChatMessage } from '../model';

export interface BacklogProps {
  of: readonly ChatMessage[];
  draw(message: ChatMessage, before?: ChatMessage, after?: ChatMessage): ReactNode;
  /** Stands after the newest message. */
  below: ReactNode;
}
export const spoken: Pair = ['Messages', 'الرسائل'];

/** Leads whoever reads further up back to the end, and tells how much has come there. */
export const NewestBelow = part(({ count, go }: { count: number; go(): void }) => (
  <Container look="chatNewest">
    <Tap
      look="chatNewestButton"
      label={count ? [`New messages: ${count}`, `رسائل جديدة: ${count}`] : ['To the newest message', 'إلى أحدث رسالة']}
      run={go}
    >
      <Row look="chatNewestLine">
        <Icon name="arrow-down" size={20} color={look('chatNewestButton').icon?.color as string} />
        {count > 0 && <Text look="strong" text={String(count)} />}
      </Row>
    </Tap>
  </Container>
));
