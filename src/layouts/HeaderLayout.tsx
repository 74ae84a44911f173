import { Container, Icon, part, Row, Scroll, Tap, Text } from '../kit';
import type { ReactNode } from 'react';
import type { Pair } from '../runtime';

/** The general layout: the header, the screen's title, and the content that scrolls. */
export const HeaderLayout = part(({ title, children }: { title?: Pair | string; children?: ReactNode }) => (
  <Container look="Page">
    <Row look="header">
      <Tap look="headerControl" label={['Back', 'رجوع']} run={here => here.close()}>
        <Icon name="arrow-left" directional />
      </Tap>
      {title && <Text role="heading" level={1} look="TextHeading4 navTextENU" text={title} />}
    </Row>
    <Scroll>{children}</Scroll>
  </Container>
));
