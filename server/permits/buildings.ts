/*
 * Answers which buildings belong to a project or plot and how far each floor has come. A building
 * stores just one stage per floor; floorsOf joins it with the facts in stages and a floor name,
 * and the three floor actions pick what they need from the result. Buildings point to projects by
 * the number on papers, not by the internal id. An unknown building gives empty floor lists, while
 * a search without a match gives undefined.
 */
import * as model from '../../src/features/permits/buildings/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { projectsNumbered, projectsOn } from './projects';
import { work } from './samples';

/**
 * The order counts: served says how many from the start are there, so 2 means Electricity and
 * Water. The words also become member names of the services object, so they can't be reworded here
 * alone.
 */
const services = ['Electricity', 'Water', 'Fire', 'Camera', 'Internet'] as const;
/**
 * finished counts from the start of this list: 3 means plaster, windows and tiles. Whoever adds or
 * moves an item has to look through the numbers in stages, where 6 now stands for the whole list.
 */
const finishing: Pair[] = [
  ['Plaster', 'اللياسة'],
  ['Windows', 'النوافذ'],
  ['Tiles', 'البلاط'],
  ['Doors', 'الأبواب'],
  ['Paint', 'الدهان'],
  ['Lifts', 'المصاعد'],
];
/** How far a floor can be: how much of its finishing is done, and how many of the services are there. */
const stages = {
  concrete: { code: 2, name: ['Concrete', 'أعمال الخرسانة'], finished: 0, served: 0 },
  walls: { code: 4, name: ['Walls', 'أعمال الجدران'], finished: 0, served: 1 },
  finishing: { code: 6, name: work.finishing, finished: 3, served: 2 },
  safety: { code: 8, name: ['Safety check to be repeated', 'بانتظار إعادة فحص السلامة'], finished: 5, served: 5 },
  done: { code: 9, name: ['Completed', 'مكتمل'], finished: 6, served: 5 },
} as const satisfies Record<string, { code: number; name: Pair; finished: number; served: number }>;
/**
 * Taken from the keys of stages, so the compiler refuses a floor whose stage has no entry there.
 */
type Stage = keyof typeof stages;

/**
 * The floor actions look a building up by id; project ties it to its entry in projects.ts. Without
 * floors it is still listed, but its floor answers are empty.
 */
interface Building {
  id: number;
  /** A project's number. */
  project: number;
  name: Pair;
  /** From the ground floor up. */
  floors: readonly Stage[];
}
const buildings: readonly Building[] = [
  { id: 57, project: 520118, name: ['Villa', 'فيلا'], floors: ['walls', 'concrete'] },
  { id: 58, project: 520118, name: ['Guest house', 'بيت الضيوف'], floors: [] },
  {
    id: 61,
    project: 520133,
    name: ['Creek Tower', 'برج الخور'],
    floors: ['done', 'done', 'done', 'done', 'done', 'done', 'done', 'done', 'finishing', 'safety', 'finishing', 'finishing'],
  },
  { id: 44, project: 520097, name: ['Warehouse', 'مستودع'], floors: ['done', 'done'] },
];

/**
 * The index is the floor, with 0 for the ground floor. The list must be at least as long as the
 * tallest building: Creek Tower has twelve floors and uses it to the end, and a thirteenth would
 * make floorsOf throw.
 */
const ordinals: Pair[] = [
  ['Ground', 'الأرضي'],
  ['1st', 'الأول'],
  ['2nd', 'الثاني'],
  ['3rd', 'الثالث'],
  ['4th', 'الرابع'],
  ['5th', 'الخامس'],
  ['6th', 'السادس'],
  ['7th', 'السابع'],
  ['8th', 'الثامن'],
  ['9th', 'التاسع'],
  ['10th', 'العاشر'],
  ['11th', 'الحادي عشر'],
];

/**
 * The ids are compared as text, so a missing one finds nothing and 057 doesn't find 57.
 */
const buildingNumbered = (id: string | undefined) => buildings.find(building => String(building.id) === id);
/** The floors of a building with their names. */
const floorsOf = (id: string | undefined, half: 0 | 1) =>
  (buildingNumbered(id)?.floors ?? []).map((stage, floor) => ({
    ...stages[stage],
    FloorName: [`${ordinals[floor]![0]} floor`, `الطابق ${ordinals[floor]![1]}`][half],
  }));

export const actions = answers(model, {
  // Building_ID holds a plot number here if searchParameter is 1, and otherwise a project number;
  // in the other actions it is the id of a building. Project number 520118 gives buildings 57 and
  // 58, with the serials 1 and 2.
  ACT_GetBuildingREST({ Building_ID, searchParameter, lang }) {
    const found = (searchParameter === 1 ? projectsOn : projectsNumbered)(Building_ID);
    const listed = buildings.filter(({ project }) => found.some(({ number }) => number === project));
    // Leaves before the root is made, so that no match is undefined and not an empty root.
    if (!listed.length) return undefined;
    const answer = create(model.Building);
    for (const [place, { id: BuildingId, name }] of listed.entries())
      create(model.Building_JsonObject, {
        BuildingSerial: place + 1,
        BuildingId,
        BuildingName: name[lang === 'ar' ? 1 : 0],
        Building_JsonObject_Building: answer,
      });
    return answer;
  },

  ACT_GetBuildingFloorDetails({ Building_ID, lang }) {
    const half = lang === 'ar' ? 1 : 0;
    return floorsOf(Building_ID, half).map(({ FloorName, name }) =>
      create(model.BuildingStatusJsonObject, { FloorName, StatusName: name[half] }),
    );
  },

  // Returns two lists side by side: the names of the finishing work, and for each floor a row of
  // yes or no. The rows carry no names, so a value belongs to the name at the same place; both
  // must run through finishing in the same order.
  ACT_MFgetFloorFinishing({ Building_ID, lang }) {
    const half = lang === 'ar' ? 1 : 0;
    const answer = create(model.FloorFinish);
    const names = create(model.Finishing, { Finishing_FloorFinish: answer });
    for (const name of finishing) create(model.FloorFinishing_IDNAME, { Name: name[half], FloorFinishing_IDNAME_Finishing: names });
    const floors = create(model.Floor_finishing_parent, { Floor_finishing_parent_FloorFinish: answer });
    for (const { FloorName, finished } of floorsOf(Building_ID, half)) {
      const floor = create(model.Floor_finishing, { FloorName, Floor_finishing_Floor_finishing_parent: floors });
      const values = create(model.Floor_finishing_3, { Floor_finishing_3_Floor_finishing: floor });
      // A floor at the safety stage has finished 5, so places 0 to 4 are true and only the lifts
      // are false.
      for (const item of finishing.keys())
        create(model.Floor_finishing_JsonObjec, { Value: item < finished, Floor_finishing_JsonObjec_Floor_finishing_3: values });
    }
    return answer;
  },

  // Gives one object per floor, with its services attached as a child. A floor at the walls stage
  // gets status 4 and, with served 1, electricity alone.
  ACT_MFgetFloorStatus: ({ Building_ID, lang }) =>
    floorsOf(Building_ID, lang === 'ar' ? 1 : 0).map(({ FloorName, code, served }) => {
      const floor = create(model.FoorService_details, { FloorName, Status: code });
      create(model.FloorService__Services, {
        ...Object.fromEntries(services.map((service, place) => [service, place < served])),
        FloorService__Services_FoorService_details: floor,
      });
      return floor;
    }),
});
