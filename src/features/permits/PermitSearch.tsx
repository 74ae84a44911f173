/*
 * Searches for a project, a building or an application, each under its own tab. One card object
 * holds a visibility flag for each tab and a separate search object for each kind, so numbers and
 * errors of one search are kept apart from the others. Tapping a tab runs an action on the card,
 * and the flags then decide which tab is shown and which search the button starts.
 */
import { part, Tabs, Text, TextBox, useNew } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import { required } from '../../common/forms';
import type { Pair } from '../../runtime';
import {
  ACT_ClearBuildingParcel,
  ACT_ClearBuildingProject,
  ACT_ClearParcelNumber,
  ACT_ClearProjectNumber,
  ACT_GetBuilding,
  ACT_GetProjects,
  ACT_ShowApplication,
  ACT_ShowBuilding,
  ACT_ShowProject,
  DS_CreteBPSVisibility,
  DS_GetSearchedApplication,
} from './search';

/**
 * Shared by the project and the building tab, whose search objects both keep the plot number in
 * ParcelId. Without "as const" the names would widen to string and the pairs to arrays, and a
 * property that takes only certain values would no longer accept them.
 */
const plot = {
  at: 'ParcelId',
  keyboard: 'number',
  max: 30,
  label: ['Plot number', 'رقم قطعة الأرض'],
  placeholder: ['For example 4662365', 'مثلًا 4662365'],
} as const;
/**
 * Has no "at", unlike the plot: the project number is kept in ProjectID for a project search but
 * in ProjectNo for a building search, so each box names its own.
 */
const project = {
  keyboard: 'number',
  max: 30,
  label: ['or project number', 'أو رقم المشروع'],
  placeholder: ['For example 520118', 'مثلًا 520118'],
} as const;

/** Finds what is being built, and how far its permits are, by the numbers on its papers. */
export default part(({ title }: { title: Pair }) => {
  const card = useNew(DS_CreteBPSVisibility);
  // The "!" checks nothing at run time. DS_CreteBPSVisibility has to attach all three search
  // objects, or reading HasValidationError from a missing one would throw while the card is drawn.
  const projects = card.Visibility_ProjectStatus!;
  const buildings = card.Visibility_BuildingStatus!;
  const applications = card.Visibility_ApplicationStatus!;
  // Follows the open tab, with the application search as the last resort: it also runs when
  // neither of the first two flags is set. A new tab needs its own branch here, or its button
  // would search for applications.
  const find = () =>
    card.ProjectVisibility
      ? ACT_GetProjects(projects)
      : card.BuildingVisibility
        ? ACT_GetBuilding(buildings)
        : DS_GetSearchedApplication(applications);
  return (
    <Page title={title} next={<NextStep text={['Search', 'بحث']} run={find} />}>
      <Card title={['What are you looking for?', 'عمّ تبحث؟']}>
        <Tabs
          label={['What are you looking for?', 'عمّ تبحث؟']}
          of={[
            {
              icon: 'construction',
              text: ['Project', 'مشروع'],
              isShown: card.ProjectVisibility,
              run: () => ACT_ShowProject(card),
              // Either number is enough. The plot box is marked only when a search has failed the
              // check and both are empty, so typing a project number clears the mark above it as
              // well. The project box carries no mark of its own.
              show: () => (
                <>
                  <Text look="note" text={['How far it is, with all its applications.', 'مراحل المشروع وجميع طلباته.']} />
                  <TextBox
                    {...plot}
                    of={projects}
                    wrong={projects.HasValidationError && !projects.ParcelId && !projects.ProjectID && required}
                    clear={() => ACT_ClearParcelNumber(projects)}
                    submit={find}
                  />
                  <TextBox {...project} of={projects} at="ProjectID" clear={() => ACT_ClearProjectNumber(projects)} submit={find} />
                </>
              ),
            },
            {
              icon: 'building-2',
              text: ['Building', 'مبنى'],
              isShown: card.BuildingVisibility,
              run: () => ACT_ShowBuilding(card),
              // Same two boxes as for a project, but bound to the building's search object and its
              // own clearing actions. Mixing up the two objects would write a number where find
              // doesn't look for it.
              show: () => (
                <>
                  <Text look="note" text={['What is finished on each floor.', 'ما تم إنجازه في كل طابق.']} />
                  <TextBox
                    {...plot}
                    of={buildings}
                    wrong={buildings.HasValidationError && !buildings.ParcelId && !buildings.ProjectNo && required}
                    clear={() => ACT_ClearBuildingParcel(buildings)}
                    submit={find}
                  />
                  <TextBox {...project} of={buildings} at="ProjectNo" clear={() => ACT_ClearBuildingProject(buildings)} submit={find} />
                </>
              ),
            },
            {
              icon: 'file-text',
              text: ['Application', 'طلب'],
              isShown: card.ApplicationVisibility,
              run: () => ACT_ShowApplication(card),
              show: () => (
                <>
                  <Text look="note" text={['What it still waits for.', 'ما ينقص الطلب حتى الموافقة.']} />
                  <TextBox
                    of={applications}
                    at="AppID"
                    keyboard="reference"
                    max={30}
                    label={['Application number', 'رقم الطلب']}
                    placeholder={['For example BP-410233', 'مثلًا \u2066BP-410233\u2069']}
                    wrong={applications.HasValidationError && !applications.AppID && required}
                    submit={find}
                  />
                </>
              ),
            },
          ]}
        />
      </Card>
    </Page>
  );
});
