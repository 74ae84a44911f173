/*
 * Shows one attraction that is taken out of the wrapper the screen was opened with. The
 * descriptions and plants are read from it once and decide which parts appear: an empty list
 * leaves out its bullets or its card. Whether a plant is unfolded is kept on the plant itself, in
 * isHidden, and a tap on its heading goes through ACT_showHidePlant. The button at the end hands
 * the same attraction on to the map.
 */
import './look';
import { GroupBox, Image, Row, screen, Text } from '../../kit';
import { BulletList, Card, Entries, NextStep, Page, PageHero } from '../../layouts';
import { ACT_showHidePlant } from './attraction';
import { attractionIn, descriptionsOf, plantsOf } from './content';
import type { atractionWrapper } from './model';
import { ACT_NAV_to_mapAttractions } from './plan';

/** One attraction of the park, with what grows there. */
export default screen(function AttractionDetail(wrapper: atractionWrapper) {
  const attraction = attractionIn(wrapper);
  // With no attraction in the wrapper the page has only its title, and no button, because there
  // would be nothing to lead to. The readers below need an attraction, so this stands before them.
  if (!attraction) return <Page title={['Lumeric Park', 'حديقة لوميريك']}>{null}</Page>;
  const [lines, plants] = [descriptionsOf(attraction), plantsOf(attraction)];
  return (
    <Page
      title={['Lumeric Park', 'حديقة لوميريك']}
      next={<NextStep text={['TAKE ME THERE', 'انتقل إلى الحديقة']} run={() => ACT_NAV_to_mapAttractions(attraction)} />}
    >
      <PageHero picture={{ address: attraction.Banner }} title={attraction.Title} text={attraction.Summary}>
        {lines.length > 0 && <BulletList mark="dot" of={lines} />}
      </PageHero>
      {plants.length > 0 && (
        <Card title={['What grows here', 'ما ينمو هنا']}>
          <Entries>
            {plants.map((plant, i) => (
              <GroupBox key={i} look="entryFold" title={plant.Title ?? ''} open={!plant.isHidden} fold={() => ACT_showHidePlant(plant)}>
                <Row look="lumericPlantLine">
                  <Image source={plant.Image} look="lumericPlant" />
                  <Text look="body textFills" text={plant.Description} />
                </Row>
              </GroupBox>
            ))}
          </Entries>
        </Card>
      )}
    </Page>
  );
});
