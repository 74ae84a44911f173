/*
 * Shows the form for a class visit and ties its boxes straight to one Public_Park object, so
 * nothing has to be copied back before sending. The mobile number and the e-mail address are also
 * put through asMobile and asEmail when they change, so the later checks and the mail see the
 * converted values. Apart from the limits on the boxes, checking is left to
 * ACT_ReservePark_SaveAndSendMail_2_en, which gets the same object when Send is pressed.
 */
import { inDays } from '../../../common/days';
import { asEmail, asMobile } from '../../../common/forms';
import { CheckBox, DateBox, RadioRow, screen, TextBox, TimeBox } from '../../../kit';
import { Card, Halves, NextStep, Page } from '../../../layouts';
import type { Public_Park } from './model';
import { ACT_ReservePark_SaveAndSendMail_2_en } from './reservation';

/** A school class visits a public park. */
export default screen(function Reservation(visit: Public_Park) {
  // The earliest day on offer, in step with wrongDay, which refuses today: on the 10th the first
  // choice is the 11th. The check on sending is still needed, as a form left open past midnight
  // can hold the 11th when that has become today.
  const tomorrow = inDays(1);
  return (
    <Page
      title={['Reserve Public Park', 'حجز حديقة عامة']}
      next={
        <NextStep
          label={['We answer', 'الرد']}
          value={['by e-mail', 'عبر البريد الإلكتروني']}
          text={['Send', 'إرسال']}
          run={() => ACT_ReservePark_SaveAndSendMail_2_en(visit)}
        />
      }
    >
      <Card title={['Who comes?', 'من سيزورنا؟']}>
        <TextBox of={visit} at="SchoolName" max={120} label={['School', 'المدرسة']} />
        <TextBox of={visit} at="Class_Student" max={60} label={['Class', 'الصف']} placeholder={['For example 4B', 'مثلًا الرابع ب']} />
        <RadioRow of={visit} at="Gender" chips label={['Boys or girls', 'بنين أو بنات']} />
        <Halves>
          <TextBox of={visit} at="Number_of_Students" keyboard="number" max={4} label={['Students', 'عدد الطلاب']} />
          <TextBox of={visit} at="Number_of_Supervisors" keyboard="number" max={4} label={['Supervisors', 'عدد المشرفين']} />
        </Halves>
      </Card>
      <Card title={['When?', 'متى؟']}>
        <Halves>
          <DateBox of={visit} at="Visit_Date" min={tomorrow} label={['Day', 'يوم الزيارة']} />
          <TimeBox of={visit} at="Visit_Time" label={['Time', 'الوقت']} />
        </Halves>
      </Card>
      <Card title={['Who leads the visit?', 'من يشرف على الزيارة؟']}>
        <TextBox of={visit} at="Visit_Supervisor_Name" keyboard="name" max={100} label={['Name', 'الاسم']} />
        <TextBox
          of={visit}
          at="Supervisor_Contact_Number"
          keyboard="phone"
          max={20}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          placeholder={['971501234567', '971501234567']}
          onChange={() => void (visit.Supervisor_Contact_Number = asMobile(visit.Supervisor_Contact_Number))}
        />
        <TextBox
          of={visit}
          at="Supervisor_Email"
          keyboard="email"
          max={200}
          label={['E-mail address', 'البريد الإلكتروني']}
          onChange={() => void (visit.Supervisor_Email = asEmail(visit.Supervisor_Email))}
        />
        <CheckBox of={visit} at="Accept_Terms" label={['I accept the terms and conditions', 'أوافق على الشروط والأحكام']} />
      </Card>
    </Page>
  );
});
