/*
 * Lists the park's facilities as tiles, with one card for each chapter of the loaded content.
 * Pressing a tile hands that facility to ACT_NAV_to_map_Ficilities, which looks for a place on the
 * plan with the same title and otherwise falls back to the administration office.
 */
import { screen } from '../../kit';
import { Card, Page, PageHero } from '../../layouts';
import { chapters, facilitiesOf } from './content';
import type { LumericParkRoot } from './model';
import { ACT_NAV_to_map_Ficilities } from './plan';
import { Tiles } from './Tiles';

/** What there is to use in the park; each leads to its place on the plan. */
export default screen(function Facilities(root: LumericParkRoot) {
  return (
    <Page title={['Facilities', 'المرافق العامة ']}>
      <PageHero
        picture="Lumeric_facilities"
        title={['Facilities', 'المرافق العامة ']}
        text={['Top class facilities are provided with in the\r\nLumeric Park.', 'يتم توفير مرافق من الدرجة الأولى في\r\nحديقة لوميريك.']}
      />
      {chapters(root).map((chapter, i) => (
        <Card key={i}>
          <Tiles of={facilitiesOf(chapter)} run={ACT_NAV_to_map_Ficilities} />
        </Card>
      ))}
    </Page>
  );
});
