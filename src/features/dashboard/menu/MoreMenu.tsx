import '../look';
import { ProfileModification } from '../../accounts/profile/profile';
import { DSS_CreateGluuLoginContext } from '../../accounts/signin/entry';
import { ACT_SignoutGluu } from '../../accounts/signin/signOut';
import { OpenChatbot } from '../../chat/chat';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { DS_Chat_More_Menu, DS_Support_More_Menu, FAQ } from '../../help/centre';
import { IVK_NewContactUS } from '../../help/contact';
import { ACT_OpenPolicy, ACT_OpenTermsConditions } from '../../help/policies';
import { Button, Container, screen, useNew, useSource } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { session } from '../../../runtime';
import { GET_UserBasedPaymentHistory } from '../../payments/history';
import { Entry } from '../Entry';
import { ACT_RateTheApp, ACT_ShareApp } from '../introduction/storePage';
import { ACT_OpenWalkthrough } from '../introduction/walkthrough';
import { NF_Notifications } from '../requests/notifications';
import { Section } from '../Section';
import { ACT_LoadMoreMenu_BackUp, NF_GetFavourite_Details_Modified } from './menu';
import { Settings } from './Settings';

export default screen(function MoreMenu() {
  const dashboard = useSource(ACT_LoadMoreMenu_BackUp);
  const language = useNew(DSS_CreateLanguageContext);
  const isSignedIn = !session.roles.includes('Anonymous');
  return (
    <HeaderLayout scroll="all" title={['Menu', 'القائمة']}>
      <Container look="personalPage">
        <Button roles={['Anonymous']} text={['Sign in', 'تسجيل الدخول']} run={DSS_CreateGluuLoginContext} />
        <Section title={['For you', 'لك']}>
          {isSignedIn && <Entry icon="circle-user-round" text={['My profile', 'ملفي الشخصي']} run={ProfileModification} />}
          <Entry icon="heart" text={['Favourite services', 'الخدمات المفضلة']} run={() => dashboard && NF_GetFavourite_Details_Modified(language, dashboard)} />
          <Entry icon={dashboard?.IsNotify ? 'bell-dot' : 'bell'} text={['Notifications', 'إشعارات']} run={() => dashboard && NF_Notifications(dashboard)} />
          <Entry icon="arrow-left-right" text={['Payment history', 'سجل المدفوعات']} run={GET_UserBasedPaymentHistory} />
        </Section>
        <Settings isSignedIn={isSignedIn} />
        <Section title={['Help', 'المساعدة']}>
          <Entry icon="message-circle" text={['Chat with us', 'تحدث معنا']} run={OpenChatbot} />
          <Entry icon="circle-question-mark" text={['Questions and answers', 'الأسئلة الشائعة']} run={FAQ} />
          <Entry icon="wrench" text={['Support', 'الدعم الفني']} run={DS_Support_More_Menu} />
          <Entry icon="smile" text={['Feedback', 'ملاحظاتك']} run={DS_Chat_More_Menu} />
          <Entry icon="phone" text={['Contact us', 'اتصل بنا']} run={IVK_NewContactUS} />
        </Section>
        <Section title={['The app', 'التطبيق']}>
          <Entry icon="images" text={['App walkthrough', 'استعراض التطبيق']} run={ACT_OpenWalkthrough} />
          <Entry icon="share-2" text={['Share the app', 'شارك التطبيق']} run={ACT_ShareApp} />
          <Entry icon="star" text={['Rate the app', 'قيّم التطبيق']} run={ACT_RateTheApp} />
          <Entry icon="scroll-text" text={['Terms and conditions', 'الشروط والأحكام']} run={ACT_OpenTermsConditions} />
          <Entry icon="shield-check" text={['Privacy policy', 'سياسة الخصوصية']} run={ACT_OpenPolicy} />
        </Section>
        {isSignedIn && <Button look="menuEnd" text={['Sign out', 'تسجيل الخروج']} run={ACT_SignoutGluu} />}
      </Container>
    </HeaderLayout>
  );
});
