/*
 * Opens with a fixed introduction in both languages and then gives each chapter of the park's
 * content a card with its attractions as tiles. The tiles get ACT_GotoAttractions to run, so this
 * screen holds no navigation of its own.
 */
import { screen } from '../../kit';
import { Card, Page, PageHero } from '../../layouts';
import { attractionsOf, chapters } from './content';
import type { LumericParkRoot } from './model';
import { ACT_GotoAttractions } from './attraction';
import { Tiles } from './Tiles';

/** What there is to see in the park. */
export default screen(function Attractions(root: LumericParkRoot) {
  // The introduction doesn't depend on the root: without any chapters it stands alone on the page.
  return (
    <Page title={['Attractions', 'معالم الحديقة']}>
      <PageHero
        picture="Lumeric_attractions"
        title={['Attractions', 'معالم الحديقة']}
        text={[
          'The park covers 60 hectares. Its two main attractions, The Glass House and the Cave of Miracles, tell what all of it is about.',
          'تبلغ مساحة الحديقة 60 هكتارًا، وفيها معلمان رئيسيان هما البيت الزجاجي وكهف المعجزات، وهما يرويان فكرة الحديقة.',
        ]}
      />
      {chapters(root).map((chapter, i) => (
        <Card key={i}>
          <Tiles of={attractionsOf(chapter)} run={ACT_GotoAttractions} />
        </Card>
      ))}
    </Page>
  );
});
