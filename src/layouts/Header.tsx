/*
 * Draws the bar at the top of a screen and, as a separate element, the line with its title. Both
 * are given the same `title`, which decides where the back control stands: in the bar when there
 * is no title, otherwise in the title line, so a screen that renders both shows it once. The chat
 * code is imported only when its control is tapped.
 */
import { ACT_ShowUserDetails, nameOf } from '../common/user';
import { Show_search_Page } from '../features/search/entry';
import { Container, Icon, Image, part, Row, Tap, Text, useScreen, useSource } from '../kit/home';
import type { Pair } from '../runtime';
import { LanguageSwitch } from './LanguageSwitch';

interface Props {
  /**
   * An empty string counts as no title: `TitleLine` then draws nothing and `Header` takes over the
   * back control.
   */
  title?: Pair | string;
}

/** The app's own controls, and who is signed in. */
export const Header = part(({ title }: Props) => {
  const user = useSource(ACT_ShowUserDetails);
  // The search screen itself gets no search control.
  const isSearching = useScreen().name === 'Main.AppSearchGlobal_new';
  return (
    <Row look="topBar" role="banner">
      {!title && <Back />}
      <Image name="QZLogo_2" look="topBarLogo" />
      <Container look="fillsLine">{user && <Text grows={1} look="note" text={nameOf(user)} />}</Container>
      {!isSearching && (
        <Tap look="topBarControl" label={['Search', 'بحث']} run={Show_search_Page}>
          <Icon name="search" />
        </Tap>
      )}
      <Tap look="topBarControl" label={['Chat', 'محادثة']} run={async () => (await import('../features/chat/chat')).OpenChatbot()}>
        <Icon name="message-circle" />
      </Tap>
      <LanguageSwitch />
    </Row>
  );
});

/** Where the person is, and the way back: it stays in sight while the rest scrolls. */
export const TitleLine = part(({ title }: Props) =>
  title ? (
    <Row look="titleLine">
      <Back />
      <Text grows={1.35} role="heading" level={1} look="TextHeading4 navTextENU titleLineWords" text={title} />
    </Row>
  ) : null,
);

const Back = part(() => {
  const here = useScreen();
  if (here.isPlace) return null;
  return (
    <Tap look="topBarControl" label={['Back', 'رجوع']} run={() => here.back()}>
      <Icon name="arrow-left" directional />
    </Tap>
  );
});
