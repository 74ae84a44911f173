/*
 * Holds the building applications that the permit answers are made from, and the small functions
 * that put them together. An application has submissions, a submission has groups, and a group has
 * tasks; receipt, review and approval make the groups, done and returnedFor the tasks. Days are
 * offsets, so a larger number lies further back and the records keep their distance from today.
 * Texts and whole groups are shared between applications, so nobody may change them in place.
 */
import type { Pair } from '../../src/runtime/language';

// What people have asked the city to permit. Days are counted back from today.

interface Task {
  /**
   * With late set, the timeline shows the lateness and ignores is. A task without done gets no
   * date.
   */
  name: Pair;
  /** How it ended, or how it stands. */
  is?: Pair;
  done?: number;
  /** The person has to put something right. */
  returned?: true;
  /** Since when the person owes the city an answer. */
  late?: number;
}
interface Group {
  name: Pair;
  tasks: readonly Task[];
}
/**
 * The number has to be BP-, digits and one letter: applications.ts cuts off three characters in
 * front and one at the end to get the digits.
 */
export interface Application {
  /** Its last letter is the city's own. */
  number: string;
  for: Pair;
  is: Pair;
  /** It is the applicant's turn. */
  waitsForApplicant?: true;
  /**
   * Absent for a draft. In the records below it lies before the first receipt, and later
   * submissions don't move it.
   */
  submitted?: number;
  approved?: number;
  /** What became of it each time that it was submitted. */
  submissions: readonly (readonly Group[])[];
}

// Applications are masculine in Arabic, drawings and papers feminine.
const approved: Pair = ['Approved', 'موافق عليه'];
const returned: Pair = ['Returned to you', 'معاد للتعديل'];
const inProgress: Pair = ['In progress', 'قيد الإجراء'];
/**
 * Reads like approved in English and differs only in Arabic, so the two can't be merged.
 */
const accepted: Pair = ['Approved', 'موافق عليها'];
const refused: Pair = ['Returned to you', 'معادة للتعديل'];

const documents: Pair = ['Documents', 'المستندات'];
const architecture: Pair = ['Architectural drawings', 'المخططات المعمارية'];
const structure: Pair = ['Structural drawings', 'المخططات الإنشائية'];
const fire: Pair = ['Fire protection', 'الوقاية من الحريق'];
const fee: Pair = ['Fee', 'الرسوم'];
const permit: Pair = ['Permit', 'الترخيص'];

/**
 * The assertion is needed here and in the next two functions, since the array would otherwise be
 * typed as string[] and not fit Pair.
 */
const receipt = (...tasks: Task[]) => ({ name: ['Receipt', 'الاستلام'] as Pair, tasks });
const review = (...tasks: Task[]) => ({ name: ['Review', 'المراجعة'] as Pair, tasks });
const approval = (...tasks: Task[]) => ({ name: ['Approval', 'الموافقة'] as Pair, tasks });
/**
 * The status is the feminine form unless another is given, as for the fee or the permit.
 */
const done = (name: Pair, done: number, is: Pair = accepted): Task => ({ name, is, done });
/**
 * The reason comes first here and the name second, the other way round than in done. Both are
 * pairs, so the compiler wouldn't notice a swap.
 */
const returnedFor = (is: Pair, name: Pair, done: number): Task => ({ name, is, done, returned: true });
const complete: Pair = ['Complete', 'مكتملة'];
const paid: Pair = ['Paid', 'مدفوعة'];
const issued: Pair = ['Issued', 'تم إصداره'];
const missing: Pair = ['The title deed was missing', 'لم يُرفق سند الملكية'];

/**
 * One object, used in the last submission of both villaStructure and towerFinishing. Its tasks
 * have no day because nothing has happened to them yet.
 */
const toCome = approval({ name: fee, is: ['Not due yet', 'غير مستحقة بعد'] }, { name: permit, is: ['Not issued yet', 'لم يصدر بعد'] });

/** One that went through at once. */
const smooth = (number: string, what: Pair, on: number): Application => ({
  number,
  for: what,
  is: approved,
  submitted: on + 21,
  approved: on,
  submissions: [
    [
      receipt(done(documents, on + 20, complete)),
      review(done(architecture, on + 12), done(structure, on + 9), done(fire, on + 6)),
      approval(done(fee, on + 2, paid), done(permit, on, issued)),
    ],
  ],
});

/** What is built one after another. */
export const work = {
  design: ['Design', 'التصميم'],
  structure: ['Structure', 'الهيكل'],
  garden: ['Garden', 'الحديقة'],
  finishing: ['Finishing', 'التشطيب'],
  completion: ['Completion', 'الإنجاز'],
} as const satisfies Record<string, Pair>;

/**
 * An application made by smooth counts back from its approval: with 60, villaDesign was submitted
 * 81 days ago, its documents were complete at 80, its drawings passed at 72, 69 and 66, the fee
 * was paid at 62 and the permit issued at 60. Checking with satisfies keeps the keys known, so
 * projects.ts can name each application and a misspelt one doesn't compile.
 */
export const applications = {
  villaDesign: smooth('BP-410187C', work.design, 60),
  villaStructure: {
    number: 'BP-410233K',
    for: work.structure,
    is: returned,
    waitsForApplicant: true,
    submitted: 44,
    submissions: [
      [receipt(returnedFor(missing, documents, 42))],
      [
        receipt(done(documents, 32, complete)),
        review(done(fire, 19), returnedFor(refused, structure, 12), { name: ['Corrected drawings', 'المخططات المعدلة'], late: 5 }),
        toCome,
      ],
    ],
  },
  gardenWall: {
    number: 'BP-410251M',
    for: ['Garden wall', 'سور الحديقة'],
    is: ['Draft', 'مسودة'],
    waitsForApplicant: true,
    submissions: [],
  },

  towerDesign: smooth('BP-408816A', work.design, 810),
  towerStructure: smooth('BP-409104F', work.structure, 560),
  towerFinishing: {
    number: 'BP-410102D',
    for: work.finishing,
    is: inProgress,
    submitted: 71,
    submissions: [
      [receipt(returnedFor(missing, documents, 70))],
      [receipt(done(documents, 61, complete)), review(done(architecture, 50), returnedFor(refused, fire, 43))],
      [receipt(done(documents, 25, complete)), review(done(architecture, 17), { name: fire, is: inProgress }), toCome],
    ],
  },
  towerFront: smooth('BP-409877H', ['Glass front', 'الواجهة الزجاجية'], 150),

  warehouseDesign: smooth('BP-407455B', work.design, 900),
  warehouseStructure: smooth('BP-408012E', work.structure, 690),
  warehouseCompletion: smooth('BP-409660J', work.completion, 200),
} satisfies Record<string, Application>;
