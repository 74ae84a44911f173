/*
 * Shows the building rules of a plot, where it lies, and the rules that come from the sea or the
 * metro nearby. The first, third and fourth cards are read straight from the answer and left out
 * where their part is missing. The location is a separate question to the server, so it has a
 * component of its own that can load while the rest is already there.
 */
import { metres, squareMetres } from '../../../common/amounts';
import { part, screen, Text, useSource } from '../../../kit';
import { Card, Facts, Loading, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { ACT_GetCostalFromRes, ACT_GetMetroFromRes, ACT_getPlotAreaCommunity, ACT_GetRegulationFromResponse } from './information';
import type { RESPONSE } from './model';

/**
 * A missing text becomes an empty one, so both languages are strings whatever the service leaves
 * out.
 */
const pair = (english = '', arabic = ''): Pair => [english, arabic];
/**
 * Compares with undefined because 0 is a real distance: distance(0) gives metres(0), while a
 * missing length gives false.
 */
const distance = (length?: number) => length !== undefined && metres(length);

/** What may be built on a plot, and what else its owner has to know. */
export default screen(function Regulation(answer: RESPONSE) {
  // One level deeper than the other two: zoning regulations without a REGULATION inside give no
  // card either.
  const zoning = ACT_GetRegulationFromResponse(answer);
  const coast = ACT_GetCostalFromRes(answer);
  const metro = ACT_GetMetroFromRes(answer);
  // A SETBACK of 3 reads "at least 3 m", and 0 reads "none needed".
  return (
    <Page title={['Plot Regulation', 'نظام الأرض']}>
      {zoning && (
        <Card title={['What may be built', 'ما المسموح ببنائه']}>
          <Facts
            of={[
              [['Use', 'الاستخدام'], pair(zoning.LAND_USE_E, zoning.LAND_USE_A)],
              [['Height', 'الارتفاع'], pair(zoning.FLOORS_E, zoning.FLOORS_A)],
              [
                ['Share of the plot', 'نسبة البناء'],
                [`up to ${zoning.COVERAGE}%`, `حتى ${zoning.COVERAGE}%`],
              ],
              [
                ['From the edges', 'البعد عن الحدود'],
                zoning.SETBACK ? [`at least ${zoning.SETBACK} m`, `${zoning.SETBACK} م على الأقل`] : ['none needed', 'غير مطلوب'],
              ],
            ]}
          />
        </Card>
      )}
      <Where of={answer} />
      {coast && (
        <Card title={['By the sea', 'قرب البحر']}>
          <Facts of={[[['To the water', 'المسافة إلى الماء'], distance(coast.DISTANCE)]]} />
          <Text look="body" text={pair(coast.RULE_E, coast.RULE_A)} />
        </Card>
      )}
      {metro && (
        <Card title={['By the metro', 'قرب المترو']}>
          <Facts
            of={[
              [['Station', 'المحطة'], pair(metro.STATION_E, metro.STATION_A)],
              [['Distance', 'المسافة'], distance(metro.DISTANCE)],
            ]}
          />
          <Text look="body" text={pair(metro.RULE_E, metro.RULE_A)} />
        </Card>
      )}
    </Page>
  );
});

const Where = part(({ of: answer }: { of: RESPONSE }) => {
  const area = useSource(ACT_getPlotAreaCommunity, answer);
  // Null and undefined differ here: null means that nobody knows the place and removes the card,
  // while undefined means that the answer is still on its way and shows Loading.
  if (area === null) return null;
  // Unlike a distance, a SIZE of 0 counts as unknown and isn't formatted.
  return (
    <Card title={[`Plot ${answer.PlotNumber}`, `قطعة الأرض ${answer.PlotNumber}`]}>
      {area ? (
        <Facts
          of={[
            [['Community', 'المنطقة'], pair(area.COMMUNITY_E, area.COMMUNITY_A)],
            [['Area', 'المساحة'], !!area.SIZE && squareMetres(area.SIZE)],
            [['Address', 'العنوان'], pair(area.ADDRESS_E, area.ADDRESS_A)],
          ]}
        />
      ) : (
        <Loading />
      )}
    </Card>
  );
});
