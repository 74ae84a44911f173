import type { Advice, Question, Topic } from './telling';

/** What each feature tells the help centre and the chat's assistant, in the order in which the menus offer it. */
const told: readonly Advice[] = [];

export const topicsIn = (menu: keyof NonNullable<Advice['menus']>): Topic[] => told.flatMap(({ menus }) => menus?.[menu] ?? []);
export const otherTopics = told.flatMap(({ topics = [] }) => topics);
export const questionsIn = (group: keyof NonNullable<Advice['questions']>): Question[] =>
  told.flatMap(({ questions }) => questions?.[group] ?? []);
