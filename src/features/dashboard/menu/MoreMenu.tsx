/*
 * Lays out the menu as cards: the person's own pages, the settings, help and the app itself, with
 * the way in at the top and the way out at the bottom. Most entries hand their flow straight to
 * run and need nothing from this screen. Favourites and notifications work on the menu's
 * dashboard, so they pass it on when tapped. The first import is there for its effect, as it
 * registers the classes.
 */
import '../look';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { Button, screen, useNew, useSource } from '../../../kit';
import { Card, Entries, Entry, Page } from '../../../layouts';
import { session } from '../../../runtime';
import { ProfileModification } from '../../accounts/profile/profile';
import { DSS_CreateGluuLoginContext } from '../../accounts/signin/entry';
import { ACT_SignoutGluu } from '../../accounts/signin/signOut';
import { OpenChatbot } from '../../chat/chat';
import { DS_Chat_More_Menu, DS_Support_More_Menu, FAQ } from '../../help/centre';
import { IVK_NewContactUS } from '../../help/contact';
import { ACT_OpenPolicy, ACT_OpenTermsConditions } from '../../help/policies';
import { GET_UserBasedPaymentHistory } from '../../payments/history/history';
import { ACT_RateTheApp, ACT_ShareApp } from '../introduction/storePage';
import { ACT_OpenWalkthrough } from '../introduction/walkthrough';
import { ACT_LoadMoreMenu_BackUp, NF_GetFavourite_Details_Modified, showNotifications } from './menu';
import { Settings } from './Settings';

export default screen(function MoreMenu() {
  // While there is no dashboard, the two entries that need it still stand in their places, but a
  // tap on them does nothing. The bell is plain then, and gets its dot only when IsNotify is set.
  const dashboard = useSource(ACT_LoadMoreMenu_BackUp);
  // Used by the favourites entry alone, which passes it on together with the dashboard.
  const language = useNew(DSS_CreateLanguageContext);
  // Decides on the profile, the sign-out button and what Settings is told. One Anonymous among the
  // roles is enough to count as a guest.
  const isSignedIn = !session.roles.includes('Anonymous');
  // The sign-in button goes by its own roles and not by isSignedIn, so both must keep to the same
  // role name. Payment history has no such condition: guests see it too, as they do on the
  // dashboard.
  return (
    <Page scroll="all" title={['Menu', 'القائمة']}>
      <Button roles={['Anonymous']} text={['Sign in', 'تسجيل الدخول']} run={() => DSS_CreateGluuLoginContext()} />
      <Card title={['For you', 'لك']}>
        <Entries>
          {isSignedIn && <Entry icon="user-round" title={['My profile', 'ملفي الشخصي']} run={ProfileModification} />}
          <Entry
            icon="heart"
            title={['Favourite services', 'الخدمات المفضلة']}
            run={() => dashboard && NF_GetFavourite_Details_Modified(language, dashboard)}
          />
          <Entry
            icon={dashboard?.IsNotify ? 'bell-dot' : 'bell'}
            title={['Notifications', 'إشعارات']}
            run={() => dashboard && showNotifications(dashboard)}
          />
          <Entry icon="history" title={['Payment history', 'سجل المدفوعات']} run={GET_UserBasedPaymentHistory} />
        </Entries>
      </Card>
      <Settings isSignedIn={isSignedIn} />
      <Card title={['Help', 'المساعدة']}>
        <Entries>
          <Entry icon="message-circle" title={['Chat with us', 'تحدث معنا']} run={OpenChatbot} />
          <Entry icon="circle-question-mark" title={['Questions and answers', 'الأسئلة الشائعة']} run={FAQ} />
          <Entry icon="wrench" title={['Support', 'الدعم الفني']} run={DS_Support_More_Menu} />
          <Entry icon="smile" title={['Feedback', 'ملاحظاتك']} run={DS_Chat_More_Menu} />
          <Entry icon="phone" title={['Contact us', 'اتصل بنا']} run={IVK_NewContactUS} />
        </Entries>
      </Card>
      <Card title={['The app', 'التطبيق']}>
        <Entries>
          <Entry icon="images" title={['App walkthrough', 'استعراض التطبيق']} run={ACT_OpenWalkthrough} />
          <Entry icon="share-2" title={['Share the app', 'شارك التطبيق']} run={ACT_ShareApp} />
          <Entry icon="star" title={['Rate the app', 'قيّم التطبيق']} run={ACT_RateTheApp} />
          <Entry icon="scroll-text" title={['Terms and conditions', 'الشروط والأحكام']} run={ACT_OpenTermsConditions} />
          <Entry icon="shield-check" title={['Privacy policy', 'سياسة الخصوصية']} run={ACT_OpenPolicy} />
        </Entries>
      </Card>
      {isSignedIn && <Button look="btnSecondary" icon="log-out" text={['Sign out', 'تسجيل الخروج']} run={ACT_SignoutGluu} />}
    </Page>
  );
});
