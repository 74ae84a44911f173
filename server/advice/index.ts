/*
 * Joins the advice of the features into flat lists that are read by menu, by question group, or as
 * the topics that stand in no menu. The imports are renamed because each feature exports its
 * record as `advice`. Order comes from the one array `told` alone: moving an entry there moves its
 * topics and questions too, and a feature that is imported but not entered there tells nothing.
 */
import { advice as accounts } from '../accounts/advice';
import { advice as addresses } from '../addresses/advice';
import { advice as beachpark } from '../beachpark/advice';
import { advice as buildersCard } from '../buildersCard/advice';
import { advice as catalogue } from '../catalogue/advice';
import { advice as dictionary } from '../dictionary/advice';
import { advice as food } from '../food/advice';
import { advice as help } from '../help/advice';
import { advice as housing } from '../housing/advice';
import { advice as housingFee } from '../housingFee/advice';
import { advice as instalments } from '../instalments/advice';
import { advice as landmark } from '../landmark/advice';
import { advice as media } from '../media/advice';
import { advice as parks } from '../parks/advice';
import { advice as payments } from '../payments/advice';
import { advice as permits } from '../permits/advice';
import { advice as pets } from '../pets/advice';
import { advice as plots } from '../plots/advice';
import { advice as queue } from '../queue/advice';
import { advice as requests } from '../requests/advice';
import type { Advice, Question, Topic } from './telling';

/** What each feature tells the help centre and the chat's assistant, in the order in which the menus offer it. */
const told: readonly Advice[] = [
  catalogue,
  payments,
  instalments,
  requests,
  addresses,
  queue,
  help,
  parks,
  beachpark,
  landmark,
  pets,
  food,
  plots,
  permits,
  housing,
  buildersCard,
  housingFee,
  media,
  dictionary,
  accounts,
];

/**
 * A feature without this menu adds nothing, so a menu that nobody fills gives an empty list.
 */
export const topicsIn = (menu: keyof NonNullable<Advice['menus']>): Topic[] => told.flatMap(({ menus }) => menus?.[menu] ?? []);
/**
 * Joined once, when the module loads: its readers share this one array.
 */
export const otherTopics = told.flatMap(({ topics = [] }) => topics);
export const questionsIn = (group: keyof NonNullable<Advice['questions']>): Question[] =>
  told.flatMap(({ questions }) => questions?.[group] ?? []);
