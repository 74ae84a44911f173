import './look';
import { ACT_ShowUserDetails, nameOf } from '../common/user';
import { OpenChatbot } from '../features/chat/chat';
import { Show_search_Page } from '../features/search/search';
import { Container, Icon, Image, part, Row, Tap, Text, useHere, useSource } from '../kit';
import type { Pair } from '../runtime';
import { LanguageSwitch } from './LanguageSwitch';

/** The app's own controls, the screen's title, and who is signed in. */
export const Header = part(({ title }: { title?: Pair | string }) => {
  const here = useHere();
  const user = useSource(ACT_ShowUserDetails);
  return (
    <Container look="topBar" role="banner">
      <Row look="topBarLine">
        {!here.isPlace && (
          <Tap look="topBarControl" label={['Back', 'رجوع']} run={() => here.back()}>
            <Icon name="arrow-left" directional />
          </Tap>
        )}
        <Image name="QZLogo_2" look="topBarLogo" />
        <Container look="fillsLine" />
        <Tap look="topBarControl" label={['Search', 'بحث']} run={Show_search_Page}>
          <Icon name="search" />
        </Tap>
        <Tap look="topBarControl" label={['Chat', 'محادثة']} run={OpenChatbot}>
          <Icon name="message-circle" />
        </Tap>
        <LanguageSwitch />
      </Row>
      {(title || user) && (
        <Row look="topBarWords">
          {title && <Text role="heading" level={1} look="TextHeading4 navTextENU topBarTitle" text={title} />}
          {user && <Text look="note topBarUser" text={nameOf(user)} />}
        </Row>
      )}
    </Container>
  );
});
