/*
 * Lists the inspection reports that belong to the results object the page is opened with, in the
 * order NF_RetrieveReportsList gives them. hasDocument is asked twice for a row, once for the icon
 * and once for the tap, so the download icon stands exactly where tapping opens LastReport. When
 * say gives nothing for the two names, the title is empty.
 */
import { formatDate } from '../../../common/days';
import { Icon, screen } from '../../../kit';
import { Card, Entries, Entry, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { GradeMark } from '../GradeMark';
import type { InspectionReportsResults } from './model';
import { hasDocument, NF_OpenInspection_Url, NF_RetrieveReportsList } from './reports';

/** What inspections have found in a person's own establishments. */
export default screen(function InspectionReports(results: InspectionReportsResults) {
  return (
    <Page title={['My Inspection Reports', 'تقاريري التفتيشية']}>
      <Card>
        <Entries of={NF_RetrieveReportsList(results)} empty={['No reports yet', 'لا توجد تقارير']}>
          {report => (
            <Entry
              picture={<GradeMark of={report.Grade} />}
              title={say([report.BusinessName, report.BusinessName_Ar]) ?? ''}
              line={formatDate(report.InspectionDate)}
              end={hasDocument(report) && <Icon name="download" />}
              run={hasDocument(report) ? () => NF_OpenInspection_Url(report) : undefined}
            />
          )}
        </Entries>
      </Card>
    </Page>
  );
});
