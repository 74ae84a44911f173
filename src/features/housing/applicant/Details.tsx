/*
 * Shows whose application was found, with the reference number and contact details, before the
 * person goes on. The button passes the applicant and this screen to `Nav_ConditionScreen`, which
 * closes the screen once the conditions have come.
 */
import { screen } from '../../../kit';
import { Card, Facts, NextStep, Page } from '../../../layouts';
import type { ValidateApplicantParams } from '../model';
import { Nav_ConditionScreen } from './applicant';

/** Whether it is the right person, before they choose. */
export default screen(function Details(applicant: ValidateApplicantParams) {
  // The names get defaults because they are put together as a pair; the other three go to `Facts`
  // as they are.
  const { NAME_E = '', NAME_A = '', REFERENCE_NO, MOBILE, EMAIL } = applicant;
  return (
    <Page
      title={['Applicant’s Details', 'بيانات مقدم الطلب']}
      next={<NextStep text={['Next', 'التالي']} run={here => Nav_ConditionScreen(applicant, here)} />}
    >
      <Card title={['You may choose a plot', 'يمكنك اختيار أرض']}>
        <Facts
          of={[
            [
              ['Applicant', 'مقدم الطلب'],
              [NAME_E, NAME_A],
            ],
            [['Reference number', 'الرقم المرجعي'], REFERENCE_NO],
            [['Mobile number', 'رقم الهاتف المحمول'], MOBILE],
            [['E-mail address', 'البريد الإلكتروني'], EMAIL],
          ]}
        />
      </Card>
    </Page>
  );
});
