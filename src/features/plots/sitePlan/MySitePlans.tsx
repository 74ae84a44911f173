/*
 * Lists requests for site plans and offers to pay, open or share each by its payment status.
 * NF_getMapsfromResultsObj uses results that have just arrived once as they are; a later load asks
 * the server again, repeating the search if the list came from one.
 */
import { Button, part, screen, useSource } from '../../../kit';
import { Buttons, Card, Cards, EmptyState, Entries, Entry, Facts, Page, Status } from '../../../layouts';
import { open } from '../../../runtime';
import { ACT_PayMyMAPSitePlan, NF_getMapsfromResultsObj, NF_retriveAndDisplayPDF, Refresh_MAP, sharePlan } from './mine';
import type { Maps, Mymapresults } from './model';

/** The site plans that a person has asked for, and how each stands. */
export default screen(function MySitePlans(results: Mymapresults) {
  // Refresh_MAP receives this screen, closes it and opens a new list in its place. It asks for the
  // person's own list without a search, so a list found by plot number gives way to that one.
  return (
    <Page title={['My site plans', 'خرائطي الموقعية']}>
      <Cards
        of={useSource(NF_getMapsfromResultsObj, results)}
        empty={
          <EmptyState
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
  const { Parcel_id, Request_id, Request_status = '', Request_status_ar = '', Req_created_date, Payment_status } = request;
  const isPending = Payment_status === 'Pending';
  const number = Parcel_id?.toFixed();
  // Pending looks like Waits, Paid like Done, and anything else, a missing status included, like
  // Ended. The look follows the payment, while the words come from the status of the request.
  const status = (
    <Status is={isPending ? 'Waits' : Payment_status === 'Paid' ? 'Done' : 'Ended'} text={[Request_status, Request_status_ar]} />
  );
  // This hides the imported open within the part. On a pending request it stands behind "Already
  // paid?": if the paper comes, the voucher was paid elsewhere and the list is refreshed; if the
  // answer carries a message, that is shown instead.
  const open = () => NF_retriveAndDisplayPDF(request);
  // Sharing needs the paper, so a pending request offers payment in its place.
  return (
    <Card title={[`Plot ${number}`, `قطعة الأرض ${number}`]}>
      <Facts
        of={[
          [['Request Status', 'حالة الطلب'], status],
          [['SPS#', 'معرف الطلب'], Request_id],
          [['Date/Time', 'التاريخ / الوقت'], Req_created_date],
        ]}
      />
      {isPending ? (
        <Buttons>
          <Button look="btnSecondary" icon="credit-card" text={['Pay', 'دفع']} run={() => ACT_PayMyMAPSitePlan(request)} />
          <Button look="btnText" text={['Already paid?', 'هل تم الدفع؟']} run={open} />
        </Buttons>
      ) : (
        <Buttons>
          <Button look="btnSecondary" icon="file-text" text={['Open', 'فتح']} run={open} />
          <Button look="btnSecondary" icon="share-2" text={['Share', 'مشاركة']} run={() => sharePlan(request)} />
        </Buttons>
      )}
    </Card>
  );
});
