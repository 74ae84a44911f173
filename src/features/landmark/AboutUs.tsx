/*
 * Presents the landmark as three illustrated sections: an introduction, a list of qualities, and a
 * fold for each floor. The texts of the last two live in constants above the screen, which only
 * lays them out, so an entry can be added or moved without touching the markup. Nothing is fetched
 * and no state is kept here.
 */
import { GroupBox, screen, Text } from '../../kit';
import { BulletList, Entries, Page, PageHero } from '../../layouts';
import { say, type Pair } from '../../runtime';

/**
 * Each pair holds the English text first and the Arabic second, and the order here is the order of
 * the bullets.
 */
const qualities: readonly Pair[] = [
  ['Old town on one side, new city on the other', 'المدينة القديمة من جهة والحديثة من الجهة الأخرى'],
  ['A floor of glass, high above the lawn', 'أرضية زجاجية عالية فوق الحديقة'],
  ['Open to everyone: lifts lead to every floor', 'مهيأ للجميع، والمصاعد تصل إلى كل الطوابق'],
];
/**
 * Every floor is a name and a description, each in both languages. The English name also serves as
 * the key of its fold, so two floors must not share one.
 */
const floors: readonly (readonly [name: Pair, about: Pair])[] = [
  [
    ['Museum', 'المتحف'],
    [
      'Where it begins: how a fishing village became a city, told with pictures, voices and scents.',
      'بداية الزيارة: كيف تحولت قرية صيادين إلى مدينة، بالصور والأصوات والروائح.',
    ],
  ],
  [
    ['Sky deck', 'منصة المشاهدة'],
    [
      'The lift takes a minute. On a clear day you see as far as the desert. Come an hour before sunset for the best light.',
      'يصل بك المصعد في دقيقة، وفي الأيام الصافية ترى الصحراء. أجمل الأوقات قبل الغروب بساعة.',
    ],
  ],
  [
    ['Shop', 'المتجر'],
    [
      'Small frames, maps of the old town and dates from the city’s gardens, on the way out.',
      'براويز صغيرة وخرائط للمدينة القديمة وتمور من حدائقها، عند المخرج.',
    ],
  ],
];

/** What the landmark is, and what awaits its visitors. */
export default screen(function AboutUs() {
  // The two lists reach the screen differently. The qualities go through say while drawing, so
  // BulletList gets single texts and the constant keeps both languages; the floors hand their
  // pairs on whole, as the titles do.
  return (
    <Page title={['About Us', 'معلومات عن البرواز']}>
      <PageHero
        picture="Frame_about"
        title={['The city in one picture', 'المدينة في صورة واحدة']}
        text={[
          'Varno Frame stands where the old town meets the new one. Whoever looks through it sees both.',
          'يقف برواز فارنو حيث تلتقي المدينة القديمة بالحديثة، ومن ينظر من خلاله يرى الاثنتين معًا.',
        ]}
      />
      <PageHero picture="Frame_qualities" title={['What makes it special', 'ما يميز البرواز']}>
        <BulletList of={qualities.map(say)} />
      </PageHero>
      <PageHero picture="Frame_experience" title={['What awaits you', 'ما ينتظرك في الداخل']}>
        <Entries>
          {floors.map(([name, about]) => (
            <GroupBox key={name[0]} look="entryFold" title={name}>
              <Text look="body" text={about} />
            </GroupBox>
          ))}
        </Entries>
      </PageHero>
    </Page>
  );
});
