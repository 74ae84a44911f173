/*
 * Lists the phases of one project, with two ways from each to its applications. The phases are
 * read out of the timeline that the screen was opened with, and the timeline goes along to each
 * Phase because the requests need its projectId beside the PhaseId.
 */
import { part, screen, Text, useSource } from '../../../kit';
import { Card, Cards, Entries, Entry, Facts, Page } from '../../../layouts';
import { permits } from '../titles';
import type { projectPhaseInfo, ProjectTimeLine_2 } from './model';
import { ACT_ShowLatestPhaseApplication, ACT_ShowProjectAllApplications, ProjectTimelineDetails } from './projects';

/** A project from phase to phase. */
export default screen(function Phases(timeline: ProjectTimeLine_2) {
  // While this is undefined the cards are still drawn, since undefined !== 0 holds; only a list
  // known to be empty leaves them out.
  const phases = useSource(ProjectTimelineDetails, timeline);
  return (
    <Page title={permits} headline={['Phase by phase', 'مراحل المشروع']}>
      <Card>
        <Facts of={[[['Project Work Start Date', 'تاريخ بدء عمل المشروع'], timeline.ProjectStartDate]]} />
      </Card>
      {phases?.length !== 0 && (
        <Cards of={phases} empty={null}>
          {phase => <Phase of={phase} timeline={timeline} />}
        </Cards>
      )}
    </Page>
  );
});

/**
 * A missing count is shown as 0. Both entries can be tapped even then, and their actions give a
 * message when nothing is found.
 */
const Phase = part(({ of: phase, timeline }: { of: projectPhaseInfo; timeline: ProjectTimeLine_2 }) => (
  <Card title={phase.PhaseName}>
    <Entries>
      <Entry
        icon="clipboard-list"
        title={['View All Applications', 'عرض جميع الطلبات']}
        end={<Text look="amount" text={String(phase.ApplicationsCount ?? 0)} />}
        run={() => ACT_ShowProjectAllApplications(phase, timeline)}
      />
      <Entry
        icon="hourglass"
        title={['View Latest Application', 'عرض أحدث طلب']}
        line={['What it still waits for', 'ما ينقص الطلب حتى الموافقة']}
        run={() => ACT_ShowLatestPhaseApplication(phase, timeline)}
      />
    </Entries>
  </Card>
));
