import { part } from '../../../kit';
import { NextStep, Page, ThankYou } from '../../../layouts';
import type { Pair } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_close_ResponseBody } from './sending';

/** The request has arrived, under its number. */
export const Thanks = part(({ of, text }: { of: Installment_Request; text: Pair }) => (
  <Page
    title={['Thank You', 'شكرا']}
    next={<NextStep text={['View My Requests', 'عرض طلباتي']} run={here => ACT_close_ResponseBody(of, here)} />}
  >
    <ThankYou title={['Thank You!', 'شكرًا لك!']} text={text} label={['Service Installment ID', 'رقم الطلب']} number={of.Req_No} />
  </Page>
));
