/*
 * Lists the violations on a plot as entries that fold open to show the fine and whether it is
 * paid. Whether an entry is open is stored on the violation object, not in the component.
 */
import { GroupBox, part, screen } from '../../../kit';
import { Card, Entries, Facts, Page, Status } from '../../../layouts';
import { say } from '../../../runtime';
import { ChangeShowHide, GetSingleViolationList } from './information';
import type { SingleViolation, Violations_Root } from './model';

/** What was built or done on a plot against the rules. */
export default screen(function Violations(answer: Violations_Root) {
  // Nothing is drawn for an empty list, because ACT_GetBuildingViolations opens this screen just
  // for answers with at least one violation.
  return (
    <Page title={['Building Violations', 'مخالفات البناء']}>
      <Card title={[`Plot ${answer.PlotNumber}`, `قطعة الأرض ${answer.PlotNumber}`]}>
        <Entries of={GetSingleViolationList(answer)} empty={null}>
          {violation => <Violation of={violation} />}
        </Entries>
      </Card>
    </Page>
  );
});

const Violation = part(({ of: violation }: { of: SingleViolation }) => {
  const { DESC_E, DESC_A, DATE, FINE_NUMBER, VOUCHER_NO, AMOUNT, IS_PAID, show } = violation;
  // The box follows show and asks ChangeShowHide to flip it, so the two have to stay on the same
  // property. An entry without a description gets an empty title.
  return (
    <GroupBox look="entryFold" icon="triangle-alert" title={say([DESC_E, DESC_A]) ?? ''} open={show} fold={() => ChangeShowHide(violation)}>
      <Facts
        of={[
          [['Date', 'التاريخ'], DATE],
          [['Fine Number', 'رقم المخالفة'], FINE_NUMBER],
          [['Voucher Number', 'رقم سند الدفع'], VOUCHER_NO],
          [['Fine Amount', 'قيمة الغرامة'], AMOUNT, 'amount'],
        ]}
      />
      {IS_PAID ? <Status is="Done" text={['Paid', 'مدفوعة']} /> : <Status is="Waits" text={['Unpaid', 'غير مدفوعة']} />}
    </GroupBox>
  );
});
