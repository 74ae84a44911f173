/*
 * Explains, in either language, how to have a doubtful story checked, and leads on to the
 * messenger. There is no form and no state: the rumour is written in the messenger, not here, and
 * ACT_OpenWhatsApp does the handing over. The next step names the three roles it is meant for.
 */
import { screen, Text } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import { ACT_OpenWhatsApp } from './rumours';

/** Hands a rumour over to those who check it. */
export default screen(function ReportRumour() {
  // The blank line inside each text parts the explanation from the invitation, so keep it in both
  // languages.
  return (
    <Page
      title={['Add Rumor', 'أضف شائعة']}
      next={<NextStep text={['Check News', 'تحقق من الخبر']} roles={['User', 'Anonymous', 'QuoravelAdmin']} run={ACT_OpenWhatsApp} />}
    >
      <Card title={['Is it true?', 'هل الخبر صحيح؟']}>
        <Text
          look="body"
          text={[
            'Varno Municipality wants you to have reliable news about the safety and validity of every product and material in the city, so that rumours and false news don’t spread.\n\nHave you heard something that you doubt? Send it to our team with WhatsApp: they check it and answer you.',
            'تحرص بلدية فارنو على تقديم أخبار موثوقة عن سلامة وصلاحية كل منتج ومادة في المدينة، حتى لا تنتشر الشائعات والأخبار الكاذبة.\n\nهل سمعت خبرًا تشك في صحته؟ أرسله إلى فريقنا المختص عبر WhatsApp ليتحقق منه ويرد عليك.',
          ]}
        />
      </Card>
    </Page>
  );
});
