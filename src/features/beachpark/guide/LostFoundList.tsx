/*
 * Shows the reports of lost and found things as cards, in the order that ACT_GetLostAndFound gives
 * them.
 */
import { screen, useSource } from '../../../kit';
import { Card, Cards, EmptyState, Facts, Page } from '../../../layouts';
import { ACT_GetLostAndFound } from './lostFound';

const none = (
  <EmptyState
    picture="Nothing_found"
    title={['Nothing was reported', 'لا توجد بلاغات']}
    text={['What people lose and find stands here.', 'تظهر هنا المفقودات والمعثورات.']}
  />
);

/** What people have lost and found in the park; who reports something describes it, and may give it no name. */
export default screen(function LostFoundList() {
  // Without a name the description becomes the card's title, and its own line gets false so that
  // it isn't said twice. A report named "Keys" and described as "three on a ring" has both, while
  // one without a name has "three on a ring" as its title.
  return (
    <Page title={['Lost & Found', 'المفقودات']}>
      <Cards of={useSource(ACT_GetLostAndFound)} empty={none}>
        {({ LostAndFoundId, LostAndFoundName, LostAndFoundDescription, LostAndFoundDate, ReceivedBy, Area }) => (
          <Card title={LostAndFoundName || LostAndFoundDescription}>
            <Facts
              of={[
                [['Item Description:', 'وصف العنصر'], !!LostAndFoundName && LostAndFoundDescription],
                [['Lost/Found Date:', 'تاريخ الايجاد /الفقد'], LostAndFoundDate],
                [['Area:', 'المنطقة'], Area],
                [['Received By:', 'استلامه من قبل'], ReceivedBy],
                [['Item ID:', 'معرف العنصر'], String(LostAndFoundId)],
              ]}
            />
          </Card>
        )}
      </Cards>
    </Page>
  );
});
