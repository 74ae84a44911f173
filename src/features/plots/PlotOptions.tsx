/*
 * Lists what can be done with one plot, in two cards of entries. The entries of the first card
 * pass the plot to an action that asks the server, and that opens a screen of its own or explains
 * in a message why there is nothing to show. In the second card the plot goes to the request for a
 * site plan alone; the other two entries work without it. The screen keeps no state and changes
 * nothing on the plot.
 */
import { screen } from '../../kit';
import { Card, Entries, Entry, Page, PageHero } from '../../layouts';
import { say, type Pair } from '../../runtime';
import { ACT_GetLandActivityData } from './activities/activities';
import { ACT_GetBuildingViolations, ACT_GetRegulationData } from './land/information';
import type { Plot } from './model';
import { serviceName } from './name';
import { ACT_LandReg_AR, ACT_LandReg_EN } from './registration';
import { NAV_GoToSitePlan } from './sitePlan/beginning';
import { NF_MyMaps } from './sitePlan/mine';

/** Everything that the city does for one plot. */
export default screen(function PlotOptions(plot: Plot) {
  // A plot found by its title deed or geo-address may lack a number; the default keeps the word
  // "undefined" out of the title. With 2101830 the title is "Plot 2101830", without a number just
  // "Plot ".
  const { PlotNumber = '' } = plot;
  const name: Pair = [`Plot ${PlotNumber}`, `قطعة الأرض ${PlotNumber}`];
  // For land registration, say chooses between two functions instead of two texts. The choice
  // falls while the screen is drawn, and the chosen function is passed on uncalled.
  return (
    <Page title={serviceName}>
      <PageHero picture="Zenmorida" title={name} />
      <Card title={['About this plot', 'معلومات قطعة الأرض']}>
        <Entries>
          <Entry
            icon="ruler"
            title={['Plot regulation', 'نظام الأرض']}
            line={['What may be built here', 'ما المسموح ببنائه هنا']}
            run={() => ACT_GetRegulationData(plot)}
          />
          <Entry
            icon="triangle-alert"
            title={['Building violations', 'مخالفات البناء']}
            line={['What was fined here', 'المخالفات المسجلة هنا']}
            run={() => ACT_GetBuildingViolations(plot)}
          />
          <Entry
            icon="store"
            title={['Land activities', 'أنشطة الأرض']}
            line={['Which trades are allowed here', 'الأنشطة المسموح بها هنا']}
            run={() => ACT_GetLandActivityData(plot)}
          />
        </Entries>
      </Card>
      <Card title={['With your digital identity', 'باستخدام هويتك الرقمية']}>
        <Entries>
          <Entry
            icon="map"
            title={['Ask for the site plan', 'طلب الخارطة الموقعية']}
            line={['The official plan of this plot', 'المخطط الرسمي لقطعة الأرض']}
            run={() => NAV_GoToSitePlan(plot)}
          />
          <Entry
            icon="clipboard-list"
            title={['My site plans', 'خرائطي الموقعية']}
            line={['What you have asked for', 'الخرائط التي طلبتها']}
            run={NF_MyMaps}
          />
          <Entry
            icon="landmark"
            title={['Land registration', 'تسجيل الأرض']}
            line={['For new owners', 'للملاك الجدد']}
            run={say([ACT_LandReg_EN, ACT_LandReg_AR])}
          />
        </Entries>
      </Card>
    </Page>
  );
});
