import { domain, one, secret, serverAction, text } from '../../runtime/objects';

/** Who the person is at the pet services. */
export class LoginRoot extends domain('Pimzo.LoginRoot') {
  Token = secret(text);
  AppUserName = text;
}
export const MF_Login_CallAPI = serverAction(
  'Pimzo.MF_Login_CallAPI',
  {},
  one(() => LoginRoot),
);

// The pet services speak English. Their dictionary is asked for many texts at once.

export class RootArabic extends domain('Pimzo.RootArabic') {
  Category = text;
}
export class Keys extends domain('Pimzo.Keys') {
  Keys_RootArabic = one(() => RootArabic);
}
/** A text to translate. */
export class Wrapper extends domain('Pimzo.Wrapper') {
  Value = text;
  Wrapper_Keys = one(() => Keys);
}
export const Sub_ExportJsonArabic = serverAction('Pimzo.Sub_ExportJsonArabic', { RootArabic: one(() => RootArabic) }, text);
/** The question for the texts of one pet. */
export const Sub_Arabic = serverAction(
  'Pimzo.Sub_Arabic',
  { Name: text, Breed: text, Color: text, Species: text, Gender: text, Spayed: text },
  text,
);

export class ArabicMappingRoot extends domain('Pimzo.ArabicMappingRoot') {}
export class CategoryAndKeysResponse extends domain('Pimzo.CategoryAndKeysResponse') {
  CategoryAndKeysResponse_ArabicMappingRoot = one(() => ArabicMappingRoot);
}
export class Lookup extends domain('Pimzo.Lookup') {
  Lookup_CategoryAndKeysResponse = one(() => CategoryAndKeysResponse);
}
export class LookUpJsonObject extends domain('Pimzo.LookUpJsonObject') {
  /** The English text, in lower case. */
  Key = text;
  ValueAr = text;
  LookUpJsonObject_Lookup = one(() => Lookup);
}
export const MF_Arabic_Mapping_All = serverAction(
  'Pimzo.MF_Arabic_Mapping_All',
  { RequestBody: text },
  one(() => ArabicMappingRoot),
);
export const MF_Arabic_mapping = serverAction(
  'Pimzo.MF_Arabic_mapping',
  { Name: text },
  one(() => LookUpJsonObject),
);
