/*
 * Shows what the app is for and which build is running. The description is fixed text in two
 * languages, drawn paragraph by paragraph in one card. The build details come from a source of
 * their own, so the text doesn't wait for them.
 */
import './look';
import { part, screen, Text, useSource } from '../../kit';
import { Card, Facts, Page } from '../../layouts';
import { ACT_Get_BuildDetails } from '../../common/version';
import type { Pair } from '../../runtime';

/**
 * English stands first and Arabic second in each pair. The English text also serves as the React
 * key of its paragraph, so no two paragraphs may share it.
 */
const description: Pair[] = [
  [
    'The app of Varno Municipality brings the services of the city to residents, visitors and businesses: what is on, what is new, and everything that the city does for you, in one place.',
    'يجمع تطبيق بلدية فارنو خدمات المدينة للمقيمين والزوار والشركات في مكان واحد: الفعاليات والأخبار وكل ما تقدمه البلدية لك.',
  ],
  ['What you can do with it:', 'ما يمكنك فعله به:'],
  ['Read about life in the city, with events and photographs.', 'الاطلاع على الحياة في المدينة وفعالياتها وصورها.'],
  [
    'See your services on a dashboard of your own: add documents, pay, and keep them for later.',
    'متابعة خدماتك في لوحة بيانات خاصة بك: إرفاق المستندات والدفع وحفظ الخدمات لوقت لاحق.',
  ],
  ['Follow each request, step by step.', 'متابعة كل طلب خطوة بخطوة.'],
  ['Use the city’s other services without leaving the app.', 'استخدام خدمات البلدية الأخرى دون مغادرة التطبيق.'],
  ['Have a look round: the city is in your hand.', 'ابدأ جولتك، فالمدينة بين يديك.'],
];

export default screen(function About() {
  return (
    <Page title={['About the Varno Municipality App', 'حول التطبيق']}>
      <Card>
        {description.map(paragraph => (
          <Text key={paragraph[0]} look="body helpParagraph" text={paragraph} />
        ))}
      </Card>
      <Version />
    </Page>
  );
});

/**
 * Without build details there is no card at all, rather than one with empty values.
 */
const Version = part(() => {
  const build = useSource(ACT_Get_BuildDetails);
  return (
    build && (
      <Card>
        <Facts
          of={[
            [['Version Number : ', ' رقم الإصدار  : '], build.first],
            [['Last Update : ', 'اخر تحديث : '], build.ReleaseDate],
          ]}
        />
      </Card>
    )
  );
});
