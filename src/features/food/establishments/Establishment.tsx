/*
 * Shows the grade, name, date of inspection and address of one establishment. The record comes
 * complete from ACT_CreateDetails, which opens this screen from the map, so nothing is fetched
 * here; closing leads back to the map.
 */
import { formatDate } from '../../../common/days';
import { screen, Text } from '../../../kit';
import { Card, Facts, NextStep, Page, ResultMessage } from '../../../layouts';
import { say, type Screen } from '../../../runtime';
import { GradeMark } from '../GradeMark';
import { gradeInWords } from '../grades';
import type { Import_FEINew } from './model';

const ClosePage = (here: Screen) => here.close();

/** What the last inspection of an establishment has found. */
export default screen(function Establishment(establishment: Import_FEINew) {
  const { BusinessName, BusinessName_Ar, Grade, InspectionDate, LocationDetails, LocationDetails_Ar } = establishment;
  // Without a grade the result is left out and the card begins with the name. An Arabic address
  // that is null or undefined gives way to the other one, but an empty string doesn't.
  return (
    <Page
      title={['Food Establishment Inquiry', 'استعلام عن مؤسسة أغذية']}
      next={<NextStep text={['Back to the map', 'العودة إلى الخريطة']} run={ClosePage} />}
    >
      <Card>
        {Grade && <ResultMessage is={<GradeMark of={Grade} />} title={gradeInWords(Grade)} />}
        <Text role="heading" look="heading" text={say([BusinessName, BusinessName_Ar])} />
        <Facts
          of={[
            [['Inspected on', 'تاريخ التفتيش'], formatDate(InspectionDate)],
            [['Address', 'العنوان'], say([LocationDetails, LocationDetails_Ar ?? LocationDetails])],
          ]}
        />
      </Card>
    </Page>
  );
});
