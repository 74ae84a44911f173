import type { ReactNode } from 'react';
import { NextStep, Page, ThankYou } from '../../../layouts';
import { open } from '../../../runtime';

/** The request has become a ticket, with a number to follow it by. */
export const SentPage = ({ number, children }: { number?: string; children?: ReactNode }) => (
  <Page
    title={['Thank You', 'شكرا']}
    next={<NextStep text={['Go To Dashboard', 'الذهاب الى لوحة البيانات']} run={() => open('Main.DashBoardFooter')} />}
  >
    <ThankYou
      title={['Thank You!', 'شكرًا لك!']}
      text={['Your request has been submitted successfully', 'تم تقديم طلبك بنجاح']}
      label={['INCIDENT ID', 'رقم الطلب']}
      number={number}
    >
      {children}
    </ThankYou>
  </Page>
);
