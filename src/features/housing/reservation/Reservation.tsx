/*
 * Shows a reserved plot and hands the reservation to the actions of existing.ts. The next step and
 * the download each open an address, while a change or a cancellation first asks for a yes and
 * then for a one-time code.
 */
import { screen } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page } from '../../../layouts';
import type { DownloadDetails } from '../model';
import { Act_Cancel, Act_ChangeParcel, Nav_DownloadDetails, Nav_WhatNext } from './existing';
import { PlotStory } from './PlotStory';

/** The plot that an applicant has, and all that can be done about it. */
export default screen(function Reservation(reservation: DownloadDetails) {
  // The actions share this one object: between them they read its reference number, token and plot
  // number, and a change or a cancellation writes IsCancel and OTP into it, for the page that
  // takes the code.
  return (
    <Page
      title={['Applicant’s Details', 'بيانات مقدم الطلب']}
      headline={['Your reserved plot', 'قطعة أرضك المحجوزة']}
      next={<NextStep text={['What happens next', 'الخطوات التالية']} run={() => Nav_WhatNext(reservation)} />}
    >
      <PlotStory of={reservation} />
      <Card>
        <Entries>
          <Entry
            icon="file-text"
            title={['Download the document', 'تنزيل المستند']}
            line={['Your reservation, with the site map', 'حجزك مع الخارطة الموقعية']}
            run={() => Nav_DownloadDetails(reservation)}
          />
          <Entry
            icon="map"
            title={['Choose another plot', 'اختيار أرض أخرى']}
            line={['This one stays yours until you have reserved the new one.', 'تبقى هذه لك حتى تحجز القطعة الجديدة.']}
            run={() => Act_ChangeParcel(reservation)}
          />
          <Entry icon="circle-x" title={['Cancel the reservation', 'إلغاء الحجز']} run={() => Act_Cancel(reservation)} />
        </Entries>
      </Card>
    </Page>
  );
});
