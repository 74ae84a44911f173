/*
 * Draws the found projects as cards, each with an entry that leads to the project's phases. The
 * searches by plot and by project number both end in a ProjectByIDRoot, so one screen serves them.
 */
import { screen, useSource } from '../../../kit';
import { Card, Cards, EmptyState, Entries, Entry, Facts, Page } from '../../../layouts';
import type { ProjectByIDRoot, ProjectDetails } from './model';
import { DS_RetriveProjectList, GetProjectTimeLineParcelID } from './projects';
import { permits } from '../titles';

/** The projects of a plot, or the one with a number. */
export default screen(function Projects(found: ProjectByIDRoot) {
  const projects = useSource(DS_RetriveProjectList, found);
  return (
    <Page title={permits} headline={['Building projects', 'مشاريع البناء']}>
      <Cards of={projects} empty={<NoProjects />}>
        {project => <Project of={project} />}
      </Cards>
    </Page>
  );
});

/**
 * A missing ProjectNo leaves the title empty, and an empty status is replaced like a missing one.
 * The entry passes the whole project, because the request goes by ProjectId and not by the number
 * in the title.
 */
const Project = screen(function Project(project: ProjectDetails) {
  const { ProjectNo, ProjectDescription, ConsultantName, ProjectStatus } = project;
  return (
    <Card icon="construction" title={String(ProjectNo ?? '')}>
      <Facts
        of={[
          [['Project', 'المشروع'], ProjectDescription],
          [['Consultant', 'الاستشاري'], ConsultantName],
        ]}
      />
      <Entries>
        <Entry
          title={ProjectStatus || ['Status not available', 'الحالة غير متوفرة']}
          line={['Phases and applications', 'المراحل والطلبات']}
          run={() => GetProjectTimeLineParcelID(project)}
        />
      </Entries>
    </Card>
  );
});

/**
 * Seen when an answer came but holds no projects; without an answer the search shows a message and
 * doesn't open this screen.
 */
const NoProjects = () => (
  <EmptyState
    picture="Nothing_found"
    title={['No projects', 'لا توجد مشاريع']}
    text={['Please try another number.', 'يرجى تجربة رقم آخر.']}
  />
);
