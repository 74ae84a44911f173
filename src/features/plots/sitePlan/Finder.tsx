/*
 * Takes a plot number and hands it, with this screen, to NF_SearchSitePlan, from the button and
 * from the keyboard alike. The screen is closed only once there are results; after a failure or a
 * message it stays open with what was typed.
 */
import { screen, TextBox, useNew } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { NF_getSearchObject, NF_SearchSitePlan } from './mine';

/** Finds the site plans that somebody has asked for on one plot. */
export default screen(function Finder() {
  const search = useNew(NF_getSearchObject);
  return (
    <Page
      title={['Find Site Plan', 'البحث عن الخارطة الموقعية']}
      next={<NextStep text={['Search', 'بحث']} run={here => NF_SearchSitePlan(search, here)} />}
    >
      <Card>
        <TextBox
          autoFocus
          of={search}
          at="PlotNumber"
          keyboard="number"
          max={20}
          label={['Plot number', 'رقم قطعة الأرض']}
          submit={here => NF_SearchSitePlan(search, here)}
        />
      </Card>
    </Page>
  );
});
