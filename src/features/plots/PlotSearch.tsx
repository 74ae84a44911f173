/*
 * Collects what somebody knows about a plot and looks it up. One Plot object carries the whole
 * form: the tabs read their flags from it, the fields are bound to it, and find passes it to
 * Plot_ZenmoridaMap. The button below and the text fields share that one find, so a search starts
 * the same way from each of them.
 */
import { ACT_GetCurrentPortalUser } from '../../common/user';
import { Chooser, part, Tabs, Text, TextBox, useNew, useSource } from '../../kit';
import { Card, Entries, Entry, Halves, NextStep, Page } from '../../layouts';
import { say, type Pair } from '../../runtime';
import type { Plot } from './model';
import { Act_GetDummyPlot, ACT_PlotNumber, ACT_TitleDeed, ACT_TolvarNumber, areas, Plot_ZenmoridaMap } from './search';
import { NF_MyMaps } from './sitePlan/mine';

/** Finds a plot of land by its number, by its title deed or by its geo-address. */
export default part(({ title }: { title: Pair }) => {
  // The three tabs work on this one object, so a new field has to be bound to it as well, or the
  // search won't see what was typed.
  const plot = useNew(Act_GetDummyPlot);
  const find = () => Plot_ZenmoridaMap(plot);
  // Without a user the optional chain gives undefined, which is not 'UAEPASS', so a guest doesn't
  // see the card with the site plans.
  const hasIdentity = ACT_GetCurrentPortalUser()?.loginChannel === 'UAEPASS';
  return (
    <Page title={title} next={<NextStep text={['Show on the map', 'عرض على الخريطة']} run={find} />}>
      <Card title={['Which plot?', 'أي قطعة أرض تبحث عنها؟']}>
        <Tabs
          label={['Find a plot by', 'البحث عن قطعة أرض حسب']}
          of={[
            {
              icon: 'land-plot',
              text: ['Plot number', 'رقم قطعة الأرض'],
              isShown: plot.IsPlotNum,
              // The tab itself holds no state: isShown reads IsPlotNum from the plot, and choosing
              // the tab leaves it to this action to update the plot.
              run: () => ACT_PlotNumber(plot),
              // A function and not an element, so the field is built when Tabs asks for it.
              show: () => (
                <TextBox
                  of={plot}
                  at="PlotNumber"
                  keyboard="number"
                  max={20}
                  label={['Plot number', 'رقم قطعة الأرض']}
                  placeholder={['For example 2101830', 'مثلًا 2101830']}
                  submit={find}
                />
              ),
            },
            {
              icon: 'scroll-text',
              text: ['Title deed', 'سند الملكية'],
              isShown: plot.IsTitleDeed,
              run: () => ACT_TitleDeed(plot),
              // A component of its own because it calls useSource: the areas are asked for when
              // this tab is drawn, not by the whole page.
              show: () => <TitleDeed of={plot} find={find} />,
            },
            {
              icon: 'map-pin',
              text: ['Geo-address', 'العنوان الجغرافي'],
              isShown: plot.IsTolvarNum,
              run: () => ACT_TolvarNumber(plot),
              show: () => (
                <>
                  <TextBox
                    of={plot}
                    at="TolvarNumber"
                    keyboard="number"
                    max={20}
                    label={['Geo-address', 'العنوان الجغرافي']}
                    placeholder={['Ten digits', 'عشرة أرقام']}
                    submit={find}
                  />
                  <Text look="note" text={['It stands on the plate beside the door.', 'تجده على اللوحة بجانب الباب.']} />
                </>
              ),
            },
          ]}
        />
      </Card>
      {hasIdentity && (
        <Card>
          <Entries>
            <Entry
              icon="map"
              title={['My site plans', 'خرائطي الموقعية']}
              line={['What you have asked for', 'الخرائط التي طلبتها']}
              run={NF_MyMaps}
            />
          </Entries>
        </Card>
      )}
    </Page>
  );
});

/**
 * The chosen area lands in Plot_Areas_Zenmorida, from where ACT_CopyPlotAttributes later takes the
 * area names. Being a const below its use is fine here, since the page reads TitleDeed when it is
 * drawn, after the module has loaded.
 */
const TitleDeed = part(({ of: plot, find }: { of: Plot; find: () => unknown }) => (
  <>
    <Chooser of={plot} at="Plot_Areas_Zenmorida" from={useSource(areas)} label={['Area', 'المنطقة']} placeholder={['Choose', 'اختر']}>
      {({ AREA_NAME_EN, AREA_NAME_AR }) => say([AREA_NAME_EN, AREA_NAME_AR])}
    </Chooser>
    <Halves>
      <TextBox of={plot} at="TitleDeedNumber" keyboard="number" max={20} label={['Land number', 'رقم الأرض']} submit={find} />
      <TextBox
        of={plot}
        at="SubNumber"
        keyboard="number"
        max={20}
        label={['Sub number', 'الرقم الفرعي']}
        placeholder={['If there is one', 'إن وجد']}
        submit={find}
      />
    </Halves>
  </>
));
