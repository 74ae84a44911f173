import { screen, useSource } from '../../../kit';
import { Card, Coming, Facts, Nothing, Page } from '../../../layouts';
import { ACT_GetLostAndFound } from './lostFound';

export default screen(function LostFoundList() {
  const items = useSource(ACT_GetLostAndFound);
  return (
    <Page title={['Lost & Found', 'البحث']}>
      {!items && (
        <Card>
          <Coming />
        </Card>
      )}
      {items?.length === 0 && (
        <Nothing
          picture="Nothing_found"
          title={['Nothing was reported', 'لا توجد بلاغات']}
          text={['What people lose and find stands here.', 'تظهر هنا المفقودات والمعثورات.']}
        />
      )}
      {items?.map(({ LostAndFoundId, LostAndFoundName, LostAndFoundDescription, LostAndFoundDate, ReceivedBy, Area }) => (
        <Card key={LostAndFoundId}>
          <Facts
            of={[
              [['Item ID:', 'معرف العنصر'], String(LostAndFoundId)],
              [['Item Name:', 'اسم العنصر'], LostAndFoundName],
              [['Item Description:', 'وصف العنصر'], LostAndFoundDescription],
              [['Lost/Found Date:', 'تاريخ الايجاد /الفقد'], LostAndFoundDate],
              [['Received By:', 'استلامه من قبل'], ReceivedBy],
              [['Area:', 'المنطقة'], Area],
            ]}
          />
        </Card>
      ))}
    </Page>
  );
});
