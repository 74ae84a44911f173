/*
 * Collects who takes a ticket, proves the phone number with a code, and then issues the ticket.
 * All state sits on the one RequestTicket: the fields write into it, their change handlers get it
 * to react to edits, and its OTPSent and VerifyOTP flags decide which parts show and what the
 * button at the bottom does. IsLater switches between a ticket for now and one for a time later
 * today.
 */
import { timeRange } from '../../common/days';
import { screen, TextBox, TimeBox } from '../../kit';
import { Card, Facts, Halves, NextStep, Page, Status } from '../../layouts';
import { CodeCard } from '../../layouts/CodeCard';
import { IdentityFields } from '../../layouts/IdentityFields';
import { ActvalidateOtp, changeCard, changeNumber, checkAgain, OCH_validateEmirates, Send_OTP } from './customer';
import { laterHours, offeredTimes } from './hours';
import type { RequestTicket } from './model';
import { ACT_IssueTicket } from './tickets';

/**
 * Worked out once as the module loads, since the hours are fixed. It is a pair: the first text
 * goes into the English label, the second into the Arabic one.
 */
const laterToday = timeRange(laterHours.from, laterHours.until);

/** Who takes the ticket, and when they come, if that isn't now. */
export default screen(function CustomerDetails(request: RequestTicket) {
  // IsLater changes two things on the card: the time field appears, and the number of people
  // waiting is withheld, because that count speaks of now and not of the chosen time.
  const { IsLater, OTPSent, VerifyOTP, RequestTicket_Branch: centre } = request;
  // These are the names of the service, which were put on the root when its centres were opened;
  // they head the card. A ticket without a centre or root gets empty names instead of failing.
  const { Name = '', NameArabic = '' } = centre?.Branch_BranchRoot ?? {};
  return (
    <Page title={['Customer Details / Information', 'معلومات العميل']} next={<Next of={request} />}>
      <Card title={[Name, NameArabic]}>
        <Facts
          of={[
            [
              ['Service centre', 'مركز الخدمة'],
              [centre?.Branchname ?? '', centre?.Branchnamearabic ?? ''],
            ],
            [['Opening hours', 'ساعات العمل'], timeRange(centre?.OpenTime ?? '', centre?.CloseTime ?? '')],
            [['People waiting', 'عدد المنتظرين'], !IsLater && String(centre?.Customerswaiting)],
          ]}
        />
        {IsLater && (
          <TimeBox
            of={request}
            at="FutureTime"
            label={[`Time today, from ${laterToday[0]}`, `الوقت اليوم، ${laterToday[1]}`]}
            {...offeredTimes()}
          />
        )}
      </Card>
      <IdentityFields
        of={request}
        note={['No identity card? Take your number at the centre.', 'ليست لديك بطاقة هوية؟ احصل على رقمك في المركز.']}
        onCardChange={() => changeCard(request)}
        onChange={() => OCH_validateEmirates(request)}
      />
      <Card title={['Your name and number', 'الاسم ورقم الهاتف']}>
        <Halves>
          <TextBox
            of={request}
            at="FirstName"
            max={60}
            label={['First name', 'الاسم الأول']}
            onChange={() => checkAgain(request, 'FirstName')}
          />
          <TextBox
            of={request}
            at="LastName"
            max={60}
            label={['Last name', 'اسم العائلة']}
            onChange={() => checkAgain(request, 'LastName')}
          />
        </Halves>
        <TextBox
          of={request}
          at="PhoneNumber"
          keyboard="phone"
          max={20}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          placeholder={['971501234567', '971501234567']}
          onChange={() => changeNumber(request)}
        />
        {VerifyOTP && <Status is="Done" text={['Your number is verified', 'تم التحقق من رقمك']} />}
      </Card>
      {OTPSent && (
        <CodeCard autoFocus of={request} at="EnteredOTP" onResend={() => Send_OTP(request)} submit={() => ActvalidateOtp(request)} />
      )}
    </Page>
  );
});

/** The one thing to do next: get the code, type it, take the number. */
const Next = screen(function Next(request: RequestTicket) {
  // Has to be asked first: with both flags set, a verified number must lead to the ticket and not
  // back to "Verify". Only this step hands over the screen, as issuing the ticket gets it along
  // with the request.
  if (request.VerifyOTP) return <NextStep text={['Take my number', 'احجز التذكرة']} run={here => ACT_IssueTicket(request, here)} />;
  // The same check that the code card runs on submit, so typing the code and pressing either one
  // leads to the same result.
  if (request.OTPSent) return <NextStep text={['Verify', 'تحقق']} run={() => ActvalidateOtp(request)} />;
  // Neither flag is set here. Whatever clears both of them, brings the person back to this step.
  return <NextStep text={['Send me a code', 'أرسل الرمز']} run={() => Send_OTP(request)} />;
});
