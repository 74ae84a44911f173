import { screen, useSource } from '../../../kit';
import { Card, Coming, Fact, Nothing, Page } from '../../../layouts';
import { ACT_GetLostAndFound } from './lostFound';

export default screen(function LostFoundList() {
  const items = useSource(ACT_GetLostAndFound);
  return (
    <Page title={['Lost & Found', 'البحث']}>
      {!items && <Card><Coming /></Card>}
      {items?.length === 0 && <Nothing picture="Nothing_found" title={['Nothing was reported', 'لا توجد بلاغات']} text={['What people lose and find stands here.', 'تظهر هنا المفقودات والمعثورات.']} />}
      {items?.map(({ LostAndFoundId, LostAndFoundName, LostAndFoundDescription, LostAndFoundDate, ReceivedBy, Area }) => (
        <Card key={LostAndFoundId}>
          <Fact label={['Item ID:', 'معرف العنصر']} value={String(LostAndFoundId)} />
          <Fact label={['Item Name:', 'اسم العنصر']} value={LostAndFoundName} />
          <Fact label={['Item Description:', 'وصف العنصر']} value={LostAndFoundDescription} />
          <Fact label={['Lost/Found Date:', 'تاريخ الايجاد /الفقد']} value={LostAndFoundDate} />
          <Fact label={['Received By:', 'استلامه من قبل']} value={ReceivedBy} />
          <Fact label={['Area:', 'المنطقة']} value={Area} />
        </Card>
      ))}
    </Page>
  );
});
