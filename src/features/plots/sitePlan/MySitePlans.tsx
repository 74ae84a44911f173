import { Button, part, screen, useSource } from '../../../kit';
import { Buttons, Card, Cards, Entries, Entry, Facts, Nothing, Page } from '../../../layouts';
import { open } from '../../../runtime';
import { ACT_PayMyMAPSitePlan, NF_getMapsfromResultsObj, NF_retriveAndDisplayPDF, Refresh_MAP, sharePlan } from './mine';
import type { Maps, Mymapresults } from './model';

/** The site plans that a person has asked for, and how each stands. */
export default screen(function MySitePlans(results: Mymapresults) {
  return (
    <Page title={['My site plans', 'خرائطي الموقعية']}>
      <Cards
        of={useSource(NF_getMapsfromResultsObj, results)}
        empty={
          <Nothing
            picture="Nothing_here"
            title={['No site plans yet', 'لا توجد خرائط موقعية']}
            text={['Find your plot, and ask for its site plan there.', 'ابحث عن قطعة أرضك واطلب خارطتها الموقعية.']}
          />
        }
      >
        {request => <Request of={request} />}
      </Cards>
      <Card>
        <Entries>
          <Entry icon="search" title={['Find by the plot number', 'البحث برقم قطعة الأرض']} run={() => open('Zenmorida.PG_FindSitePlan')} />
          <Entry icon="refresh-cw" title={['Update the list', 'تحديث القائمة']} run={Refresh_MAP} />
        </Entries>
      </Card>
    </Page>
  );
});

const Request = part(({ of: request }: { of: Maps }) => {
  const isPending = request.Payment_status === 'Pending';
  return (
    <Card title={['Site plan', 'الخارطة الموقعية']}>
      <Facts
        of={[
          [['Plot Number', 'رقم قطعة الأرض'], request.Parcel_id?.toFixed()],
          [['SPS#', 'معرف الطلب'], request.Request_id],
          [
            ['Request Status', 'حالة الطلب'],
            [request.Request_status ?? '', request.Request_status_ar ?? ''],
          ],
          [['Date/Time', 'التاريخ / الوقت'], request.Req_created_date],
        ]}
      />
      <Buttons>
        <Button look="btnSecondary" icon="file-text" text={['Open', 'فتح']} run={() => NF_retriveAndDisplayPDF(request)} />
        {isPending ? (
          <Button look="btnSecondary" icon="credit-card" text={['Pay', 'دفع']} run={() => ACT_PayMyMAPSitePlan(request)} />
        ) : (
          <Button look="btnSecondary" icon="share-2" text={['Share', 'مشاركة']} run={() => sharePlan(request)} />
        )}
      </Buttons>
    </Card>
  );
});
