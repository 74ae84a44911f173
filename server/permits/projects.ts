/*
 * Holds the building projects with their phases and finds them by plot, by the number on papers or
 * by internal id. The two searches return lists, which shown turns into model objects;
 * buildings.ts uses the same searches. The timeline and phaseOf go by the internal id instead,
 * which a client gets as ProjectId from a search. The phase numbers sent out in the timeline are
 * the ones that phaseOf takes back.
 */
import { formatDate, momentDaysAgo } from '../../src/common/days';
import { normalizeNumber } from '../../src/common/patterns';
import * as model from '../../src/features/permits/projects/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { officialName } from '../identityRegister';
import { plotCalled } from '../maps/ground/plots';
import { personNamed } from '../people';
import { answers } from '../serve';
import { applications, work, type Application } from './samples';

/**
 * A phase may have no applications yet; the list is then empty, not missing.
 */
interface Phase {
  name: Pair;
  applications: readonly Application[];
}
/**
 * id and number are not interchangeable: projectWith compares the first, projectsNumbered the
 * second. Project 7118 is 520118 on papers.
 */
interface Project {
  /** As the city's own systems know it. */
  id: number;
  /** As it stands on papers. */
  number: number;
  /**
   * Must equal the number of a plot that plotCalled can find, or a search by plot never reaches
   * the project.
   */
  plot: number;
  what: Pair;
  is: Pair;
  consultant: Pair;
  /** How many days ago the work began. */
  began: number;
  phases: readonly Phase[];
}

/**
 * Looked up once when the module loads and shared by the projects below. The exclamation mark only
 * quiets the compiler, so the person has to exist in people.
 */
const consultant = officialName(personNamed('dana.farouk')!);
/**
 * Takes any number of applications, so phase(work.finishing) makes a phase with none.
 */
const phase = (name: Pair, ...applications: Application[]): Phase => ({ name, applications });

/**
 * The order of the phases is their numbering, and the order within a phase decides which
 * application counts as its latest. Moving an entry changes what both mean to callers.
 */
const projects: readonly Project[] = [
  {
    id: 7118,
    number: 520118,
    plot: 4662365,
    what: ['Villa', 'فيلا'],
    is: ['Structure, 45%', 'الهيكل، 45%'],
    consultant,
    began: 58,
    phases: [
      phase(work.design, applications.villaDesign),
      phase(work.structure, applications.villaStructure),
      phase(work.garden, applications.gardenWall),
      phase(work.finishing),
    ],
  },
  {
    id: 7133,
    number: 520133,
    plot: 3460123,
    what: ['Creek Tower', 'برج الخور'],
    is: ['Finishing, 80%', 'التشطيب، 80%'],
    consultant,
    began: 800,
    phases: [
      phase(work.design, applications.towerDesign),
      phase(work.structure, applications.towerStructure),
      phase(work.finishing, applications.towerFront, applications.towerFinishing),
      phase(work.completion),
    ],
  },
  {
    id: 7097,
    number: 520097,
    plot: 3740162,
    what: ['Warehouse', 'مستودع'],
    is: ['Completed', 'مكتمل'],
    consultant,
    began: 880,
    phases: [
      phase(work.design, applications.warehouseDesign),
      phase(work.structure, applications.warehouseStructure),
      phase(work.completion, applications.warehouseCompletion),
    ],
  },
];

/**
 * An unknown plot leaves undefined to compare with, which no project has, so the result is an
 * empty list.
 */
export function projectsOn(typed?: string) {
  const plot = plotCalled(typed);
  return projects.filter(project => project.plot === plot?.number);
}
/**
 * The project's number is turned into text for the comparison, as the typed one stays text after
 * it is normalized.
 */
export const projectsNumbered = (typed?: string) => projects.filter(project => String(project.number) === normalizeNumber(typed));

/**
 * Nothing found gives undefined, not an empty root.
 */
function shown(found: readonly Project[], lang?: string) {
  if (!found.length) return undefined;
  const half = lang === 'ar' ? 1 : 0;
  const answer = create(model.ProjectByIDRoot);
  for (const { id, number, what, is, consultant } of found)
    create(model.ProjectDetails, {
      ProjectNo: number,
      ProjectDescription: what[half],
      ConsultantName: consultant[half],
      ProjectStatus: is[half],
      ProjectId: id,
      ProjectDetails_ProjectByIDRoot: answer,
    });
  return answer;
}
/**
 * Goes by the internal id. phaseOf subtracts 1 from the phase, so phase 1 is index 0, and phase 0
 * or one past the end gives undefined.
 */
const projectWith = (id: number) => projects.find(project => project.id === id);
/** Phases are numbered from 1 in each project. */
export const phaseOf = (project: number, phase: number) => projectWith(project)?.phases[phase - 1];

export const actions = answers(model, {
  ACT_GetProjectsByParcel: ({ ParcelID, lang }) => shown(projectsOn(ParcelID), lang),
  // Despite its name projectID is compared with the number on papers here, unlike in the timeline
  // below.
  ACT_GetProjectDetailsByProjectID: ({ projectID, lang }) => shown(projectsNumbered(projectID), lang),

  // Expects the internal id; text that is no number becomes NaN and finds no project.
  ACT_GetProjectTimeLine({ ParcelProjectID, lang }) {
    const project = projectWith(Number(ParcelProjectID));
    if (!project) return undefined;
    const answer = create(model.Root_2);
    const timeline = create(model.ProjectTimeLine_2, {
      ProjectStartDate: formatDate(momentDaysAgo(project.began)),
      ProjectTimeLine_2_Root_2: answer,
    });
    const phases = create(model.ProjectPhases, { ProjectPhases_ProjectTimeLine_2: timeline });
    // PhaseId starts at 1 to suit phaseOf. For project 7118 the ids run from 1 to 4, and the last
    // phase has a count of 0.
    for (const [place, { name, applications }] of project.phases.entries())
      create(model.projectPhaseInfo, {
        PhaseId: place + 1,
        PhaseName: name[lang === 'ar' ? 1 : 0],
        ApplicationsCount: applications.length,
        projectPhaseInfo_ProjectPhases: phases,
      });
    return answer;
  },
});
