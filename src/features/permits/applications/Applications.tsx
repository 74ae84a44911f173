/*
 * Lists the applications that GetSearchedApplication brings for a search, each with its type,
 * status and dates. The search object goes to every entry too, because opening a timeline needs
 * both the tapped application and what it was found among.
 */
import { formatDate } from '../../../common/days';
import { part, screen, Text, useSource } from '../../../kit';
import { Entries, Entry, Page, PageHero, Status } from '../../../layouts';
import { overview } from '../titles';
import { ACT_GetDisplayAppID, ACT_ShowApplicationTimelineWrapper, GetSearchedApplication } from './applications';
import type { App_AllInfo, App_Application } from './model';

/** The application with a number, or all of a project's phase. */
export default screen(function Applications(found: App_Application) {
  return (
    <Page title={overview}>
      <PageHero picture="Building_project_status" title={['Applications', 'طلبات الترخيص']}>
        <Entries of={useSource(GetSearchedApplication, found)} empty={['No applications', 'لا توجد طلبات']}>
          {application => <Application of={application} among={found} />}
        </Entries>
      </PageHero>
    </Page>
  );
});

const Application = part(({ of: application, among }: { of: App_AllInfo; among: App_Application }) => {
  const { AppId, AppType, AppStatus, WaitsForApplicant, ApprovalDate, SubmissionDate } = application;
  // An approval date outweighs everything else: an application that has one is 'Done' even if
  // WaitsForApplicant is still set. The status text joins the server's words and the approval
  // date, and filter(Boolean) drops an empty part so that no stray space is left. SubmissionDate
  // is shown as it stands, without formatDate.
  return (
    <Entry
      title={ACT_GetDisplayAppID(AppId)}
      status={
        <Status
          is={ApprovalDate ? 'Done' : WaitsForApplicant ? 'Waits' : 'Runs'}
          text={[AppStatus, formatDate(ApprovalDate)].filter(Boolean).join(' ')}
        />
      }
      line={AppType}
      run={() => ACT_ShowApplicationTimelineWrapper(application, among)}
    >
      {SubmissionDate && <Text look="note" text={[`Submitted date: ${SubmissionDate}`, `تاريخ تقديمه: ${SubmissionDate}`]} />}
    </Entry>
  );
});
