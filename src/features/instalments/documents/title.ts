/*
 * Builds a document's heading from its number and name, as in “3. Passport”.
 */
import { say } from '../../../runtime';
import type { Attchments_2 } from './model';

export const titleOf = ({ Attachment_Number, Attachment_Name_EN, Attachment_Name_AR }: Attchments_2) =>
  `${Attachment_Number}. ${say([Attachment_Name_EN, Attachment_Name_AR])}`;
