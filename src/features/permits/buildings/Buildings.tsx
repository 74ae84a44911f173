/*
 * Shows a card for each building that was found, with tabs for its floors, finishing and services.
 * Floors wraps one request function for each tab and hands it on as ask; Stages or Table reads it
 * with useSource and shows Loading while there is no value. Table serves two tabs, since
 * finishingOf and servicesOf return the same shape: names in items and floors in of.
 */
import { memoizePerUser } from '../../../common/memoizePerUser';
import { List, part, screen, Tabs, Text, useNew, useSource } from '../../../kit';
import { Card, Cards, EmptyState, Fact, Loading, Page } from '../../../layouts';
import { Ticks } from '../../../layouts/Ticks';
import type { Pair } from '../../../runtime';
import { building as title } from '../titles';
import { ACT_getFloorDetails, DS_GetBuidingStatusDeatils, finishingOf, servicesOf } from './buildings';
import type { Building, Building_JsonObject } from './model';

/** The buildings of a plot or a project, and how far each of their floors is. */
export default screen(function Buildings(found: Building) {
  const buildings = useSource(DS_GetBuidingStatusDeatils, found);
  return (
    <Page title={title} headline={['What is finished on each floor', 'ما تم إنجازه في كل طابق']}>
      <Cards of={buildings} page={10} empty={<NoBuildings />}>
        {building => <Floors of={building} />}
      </Cards>
    </Page>
  );
});

/** Each view asks when it is looked at first, and never again. */
const Floors = screen(function Floors(building: Building_JsonObject) {
  // The wrapped functions have to be the same ones at each drawing, because a newly wrapped one
  // would know no earlier answer and ask again. Nothing is requested here yet; that happens when
  // ask is called.
  const [stages, finishing, services] = useNew(() => [
    memoizePerUser(() => ACT_getFloorDetails(building)),
    memoizePerUser(() => finishingOf(building)),
    memoizePerUser(() => servicesOf(building)),
  ]);
  return (
    <Card title={building.BuildingName}>
      <Tabs
        label={['What do you want to see?', 'ما الذي تريد عرضه؟']}
        of={[
          { text: ['Floors', 'الطوابق'], show: () => <Stages ask={stages} /> },
          { text: ['Finishing', 'التشطيب'], show: () => <Table ask={finishing} /> },
          { text: ['Services', 'الخدمات'], show: () => <Table ask={services} /> },
        ]}
      />
    </Card>
  );
});

const none: Pair = ['Nothing has been reported yet.', 'لا توجد بيانات بعد.'];

/**
 * Undefined means that no answer is there yet, while an empty list is an answer without floors.
 * The count is turned into a boolean because React would draw a bare 0 as text.
 */
const Stages = part(({ ask }: { ask: () => ReturnType<typeof ACT_getFloorDetails> }) => {
  const floors = useSource(ask);
  if (!floors) return <Loading />;
  return (
    <>
      {!!floors.length && <Text look="note" text={['Current status', 'الحالة الحالية']} />}
      <List of={floors} page={100} empty={none}>
        {({ FloorName = '', StatusName }) => <Fact label={[FloorName, FloorName]} value={StatusName} />}
      </List>
    </>
  );
});

/**
 * The test looks at the floors in of, not at the names in items: a table with column names but no
 * floors shows the note as well.
 */
const Table = part(({ ask }: { ask: () => ReturnType<typeof finishingOf | typeof servicesOf> }) => {
  const table = useSource(ask);
  if (!table) return <Loading />;
  return table.of.length ? <Ticks {...table} /> : <Text look="body" text={none} />;
});

const NoBuildings = () => (
  <EmptyState
    picture="Nothing_found"
    title={['No buildings yet', 'لا توجد مبانٍ']}
    text={['They stand here when work has begun.', 'ستظهر هنا بعد بدء العمل.']}
  />
);
