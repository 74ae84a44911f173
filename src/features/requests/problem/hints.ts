/*
 * Picks the question shown as a placeholder in the description, by the number of the service. The
 * two tables also sort the services: a number among the wishes makes the card speak of details
 * instead of a problem.
 */
import type { Pair } from '../../../runtime';
import type { Root } from '../model';

const collect: Pair = ['What should we collect, and how much is it?', 'ما الذي تريد أن نجمعه، وما كميته؟'];
const need: Pair = ['What do you need, and from when?', 'ما الذي تحتاج إليه، ومن أي يوم؟'];
const guests: Pair = ['Which day, and how many guests?', 'في أي يوم، وكم عدد الضيوف؟'];
/**
 * Used in both tables: 103 and 104 are wishes, 156 is a problem, yet the question is the same.
 */
const ownPet: Pair = ['What is your pet called, and what does it look like?', 'ما اسم حيوانك الأليف، وكيف يبدو؟'];
const strays: Pair = ['How many are there, and where exactly?', 'كم عددها، وأين بالضبط؟'];
const pests: Pair = ['Where do you see them, and since when?', 'أين تراها، ومنذ متى؟'];

/** What helps the city most, by the number of the service: here people ask for something. */
const wishes: Record<string, Pair> = {
  '115': collect,
  '171': collect,
  '160': need,
  '198': need,
  '150': guests,
  '221': guests,
  '103': ownPet,
  '104': ownPet,
  '7012': ['What shall we check or correct?', 'ما الذي تريد منا التحقق منه أو تصحيحه؟'],
  '220': ['How would you like to help, and when?', 'كيف تود المساعدة، ومتى؟'],
};
/** And here they report something. */
const problems: Record<string, Pair> = {
  '131': pests,
  '133': pests,
  '134': pests,
  '156': ownPet,
  '186': strays,
  '187': strays,
  '188': strays,
  '151': ['What did you leave, on which bus and when?', 'ما الذي نسيته، وفي أي حافلة، ومتى؟'],
  '201': ['What was eaten, where and when?', 'ما الطعام، وأين ومتى تم تناوله؟'],
};
/**
 * For services that neither table names.
 */
const usual: Pair = ['What is there, and where exactly?', 'ما الذي تراه، وأين بالضبط؟'];

/**
 * Moving a number from one table to the other therefore changes the card's title, not just where
 * its hint is kept.
 */
export const isWish = ({ ServiceUniqueID = '' }: Root) => ServiceUniqueID in wishes;
/**
 * "131" isn't among the wishes and gets the question about pests; a number in neither table gets
 * the usual one. Wishes come first, so a number in both would take its hint from there.
 */
export const hintFor = ({ ServiceUniqueID = '' }: Root) => wishes[ServiceUniqueID] ?? problems[ServiceUniqueID] ?? usual;
