/*
 * Gathers questions with their answers into named groups, once, when the module loads. Three
 * groups come ready from questionsIn; the others are made from the catalogue, where each topic
 * takes the services of its categories that have a form, and askAbout turns each into a question.
 * Groups without questions are dropped last.
 */
import type { Pair } from '../../src/runtime/language';
import { questionsIn } from '../advice';
import type { Question } from '../advice/telling';
import { services, type Service } from '../catalogue/services';
import { aboutRequest } from '../requests/advice';
import { hasForm } from '../requests/forms';

interface Group {
  id: string;
  name: Pair;
  questions: readonly Question[];
}

/** A service is a question by itself. */
function askAbout(about: Service): Question {
  const { name, says } = aboutRequest(about);
  // The filter below lets only services with a form come here, and the assertion relies on
  // aboutRequest having a text for those.
  return [name, says!];
}

/** The topics of the catalogue, by the categories that each joins. */
const topics: [id: string, name: Pair, categories: string[]][] = [
  ['waste', ['Waste and sewage', 'النفايات والصرف الصحي'], ['4', '3']],
  ['building', ['Streets and buildings', 'الشوارع والمباني'], ['7']],
  ['environment', ['Environment and pests', 'البيئة ومكافحة الآفات'], ['6', '1']],
  ['health', ['Food and health', 'الغذاء والصحة'], ['5', '8']],
  ['animals', ['Animals', 'الحيوانات'], ['2']],
  ['community', ['Lights, noise and community', 'الإنارة والضوضاء والمجتمع'], ['11', '12', '99']],
];

/**
 * Categories are compared as strings, so a topic lists '4' and not 4.
 */
const all: readonly Group[] = [
  { id: 'paying', name: ['Paying', 'الدفع'], questions: questionsIn('paying') },
  { id: 'requests', name: ['Requests', 'الطلبات'], questions: questionsIn('requests') },
  { id: 'services', name: ['Services of the city', 'خدمات المدينة'], questions: questionsIn('services') },
  ...topics.map(([id, name, categories]) => ({
    id,
    name,
    questions: services.filter(service => categories.includes(service.category) && hasForm(service)).map(askAbout),
  })),
];
/**
 * A length of 0 counts as false, which leaves out a group without questions.
 */
export const groups = all.filter(({ questions }) => questions.length);
