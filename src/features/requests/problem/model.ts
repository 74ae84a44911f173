/*
 * Describes the records and server calls behind the problem step: two animal lists, whose entries
 * carry an id with an English and an Arabic name, and the check of a photo. The check answers with
 * a verdict, and a linked record holds what was and wasn't taken for garbage.
 */
import { domain, one, secret, serverAction, some, text } from '../../../runtime/objects';

/** The kinds of pets and of insects that a request can be about. */
export class PetType_DD extends domain('QZ_24_7_Main.PetType_DD') {
  Pet_type_id_PT = text;
  Pet_type_en_PT = text;
  Pet_type_ar_PT = text;
}
export class InsectType_DD extends domain('QZ_24_7_Main.InsectType_DD') {
  Insect_type_id_IT = text;
  Insect_type_en_IT = text;
  Insect_type_ar_IT = text;
}
export const PetList = serverAction(
  'QZ_24_7_Main.PetList',
  {},
  some(() => PetType_DD),
);
export const InsectList = serverAction(
  'QZ_24_7_Main.InsectList',
  {},
  some(() => InsectType_DD),
);

/** What the city sees on a photo. */
export class Root_BulkWaste extends domain('QZ_24_7_Main.Root_BulkWaste') {
  Accepted_Criteria = text;
}
export class AI_suggestion_ extends domain('QZ_24_7_Main.AI_suggestion_') {
  Garbage = text;
  Non_Garbage = text;
  /**
   * The suggestion points to its answer, so classify gets from the answer to it with child().
   */
  AI_suggestion__Root_BulkWaste = one(() => Root_BulkWaste);
}
export const ACT_CheckImageCriteria = serverAction(
  'QZ_24_7_Main.ACT_CheckImageCriteria',
  { Base64: secret(text), Attachment_Name: text, lang: text },
  one(() => Root_BulkWaste),
);
