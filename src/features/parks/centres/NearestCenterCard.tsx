/*
 * Explains the search and starts it from the page's button. The search begins empty;
 * ACT_NearestCenter_FindLocation fills it and opens the map with the same object, so the position
 * is not asked for before the button is pressed.
 */
import { part, Text, useNew } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { ACT_NearestCenter_FindLocation, DSS_NearestCenter_CreateContext } from './nearest';

/** Finds the service centres around a person. */
export default part(({ title }: { title: Pair }) => {
  // Passed as a factory, not called here. Address and position are still unset when the page
  // appears.
  const search = useNew(DSS_NearestCenter_CreateContext);
  return (
    <Page
      title={title}
      next={<NextStep text={['Show them on the map', 'عرضها على الخريطة']} run={() => ACT_NearestCenter_FindLocation(search)} />}
    >
      <Card title={['Service centres near you', 'مراكز الخدمة القريبة منك']}>
        <Text
          look="body"
          text={[
            'Your phone tells where you are, and the map shows how far each centre is. Tap one, and we lead you there.',
            'يحدد هاتفك موقعك، وتعرض الخريطة المسافة إلى كل مركز. اضغط على أي مركز لنرشدك إليه.',
          ]}
        />
      </Card>
    </Page>
  );
});
