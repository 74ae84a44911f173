import type { ReactNode } from 'react';
import { OpenChatbot } from '../features/chat/chat';
import { ACT_ChangeLanguage_ToAr, ACT_ChangeLanguage_ToEn } from '../common/languageSwitch';
import { ACT_ShowUserDetails, nameOf } from '../common/user';
import { Button, Container, Icon, Image, part, Row, SafeArea, Scroll, Tap, Text, useHere, useSource } from '../kit';
import { say, type Pair } from '../runtime';
import { hasFailed, loadAgain } from '../runtime/screens/source';
import { Show_search_Page } from '../features/search/search';

interface Props {
  title?: Pair | string;
  /** The content scrolls beneath the header; or with it; or it fills the screen and scrolls in itself, or not at all. */
  scroll?: 'beneath' | 'all' | 'none';
  children?: ReactNode;
}

/** The frame of nearly every screen: the header with the app's controls, and the screen's title. */
export const HeaderLayout = part(({ title, scroll = 'beneath', children }: Props) => {
  const header = <Header title={title} />;
  if (scroll === 'all') {
    return (
      <SafeArea look="page">
        <Scroll>
          {header}
          {children}
        </Scroll>
      </SafeArea>
    );
  }
  return (
    <SafeArea look="page">
      {header}
      {scroll === 'none' ? <Container look="pageContent">{children}</Container> : <Scroll>{children}</Scroll>}
    </SafeArea>
  );
});

const Header = part(({ title }: Pick<Props, 'title'>) => {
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
        <Row>
          <Container look="topBarTitle">{title && <Text role="heading" level={1} look="TextHeading4 navTextENU" text={title} />}</Container>
          {user && (
            <Row look="topBarUser">
              <Icon name="circle-user-round" size={18} color="#9a102a" />
              <Text look="topBarUser" lines={1} text={nameOf(user)} />
            </Row>
          )}
        </Row>
      )}
      {hasFailed(here) && <Button look="btnOutlined" text={['This page can’t be shown in full just now. Try again', 'لا يمكن عرض هذه الصفحة كاملة الآن. حاول مرة أخرى']} run={() => loadAgain(here)} />}
    </Container>
  );
});

/** Offers the language that the app isn't in, in that language. */
export const LanguageSwitch = part(() => (
  <Tap
    look="topBarLanguage"
    run={() => say([ACT_ChangeLanguage_ToAr, ACT_ChangeLanguage_ToEn])()}
  >
    <Text look="topBarLanguage" text={['العربية', 'English']} />
  </Tap>
));
