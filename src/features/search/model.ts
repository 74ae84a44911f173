import { Language } from '../../common/model';
import { choice, domain, flag, number, one, secret, serverAction, some, text } from '../../runtime/objects';
import { QZService_Root } from '../catalogue/model';

/** What a person can choose from in place of words. */
export const categories = {
  Building_and_Construction: ['Building and Construction', 'أعمال البناء والتشييد'],
  Food_Safety: ['Food Safety', 'سلامة الأغذية'],
  Health_Safety: ['Health and Safety', 'الصحة والسلامة'],
  Drainage: ['Drainage & Sewage', 'الصرف الصحي'],
  Waste_Management: ['Waste Management', 'إدارة النفايات'],
  Environment: ['Environment', 'البيئة'],
  Pest_Control: ['Pest Control', 'مكافحة الحشرات'],
  Pets: ['Pets & Animals', 'الحيوانات الأليفة'],
  Community: ['Community', 'المجتمع'],
} as const;

/** The one category whose services a page lists. */
export class Categories extends domain('Main.Categories') {
  Categories = choice(categories);
}

/** What a person looks for. */
export class GlobalSearch extends domain('Main.GlobalSearch') {
  keyword = text;
  /** The last search has found nothing. */
  IsnotValid = flag;
  IsGlobalSearch = text;
  Categories = choice(categories);
}
/** Words to search for: a suggestion, or what was searched before. */
export class GlobalSearch_NP extends domain('Main.GlobalSearch_NP') {
  keyword = text;
}

/** A page of the app that a search has found. */
export class Search_Global extends domain('QZ_24_7_Main.Search_Global') {
  APP_ID = text;
  Label_EN = text;
  Label_AR = text;
  App = text;
  Rank = number;
  GlobalResult_QZService_Root = one(() => QZService_Root);
}
/** A hit as the server's index has it: a service of the catalogue, or a page of the app when it has no service's number. */
export class Search_Global_NP extends domain('QZ_24_7_Main.Search_Global_NP') {
  APP_ID = text;
  Label_EN = text;
  Label_AR = text;
  App = text;
  Rank = number;
  Service_ID = text;
}

// What comes for words or a photo: the services that fit.
export class ImageSearch_Root extends domain('QZ_24_7_Main.ImageSearch_Root') {}
export class ImageSearch_Services extends domain('QZ_24_7_Main.ImageSearch_Services') {
  ImageSearch_Services_ImageSearch_Root = one(() => ImageSearch_Root);
}
export class ImageSearch_JsonObject extends domain('QZ_24_7_Main.ImageSearch_JsonObject') {
  /** The service's number in the catalogue. */
  UniqueNumber = text;
  ImageSearch_JsonObject_ImageSearch_Services = one(() => ImageSearch_Services);
}

export class SearchByImage extends domain('QZ_24_7_Main.SearchByImage') {
  Base64String = secret(text);
  MediaType = text;
  FileName = text;
  /** There was no picture to search with. */
  ValidationError = flag;
}

/** `mediaType` is "text" or "photo", and the key the words or the photo as Base64. */
export const ACT_GetImageSearchRespons_REST = serverAction(
  'QZ_24_7_Main.ACT_GetImageSearchRespons_REST',
  { Language: one(() => Language), mediaType: text, SearchKey: secret(text) },
  one(() => ImageSearch_Root),
);
export const GlobalSearchFetch = serverAction(
  'QZ_24_7_Main.GlobalSearchFetch',
  { SearchList: some(() => Search_Global_NP), Key: text, LanguageName: text },
  some(() => Search_Global_NP),
);
export const SaveSearchKeys_Global = serverAction('QZ_24_7_Main.SaveSearchKeys_Global', { UniqueID: text, GlobalSearch: text });
export const ACT_GETSuggestions = serverAction(
  'Main.ACT_GETSuggestions',
  { KeyWord: text, GlobalSearch_NPList: some(() => GlobalSearch_NP) },
  some(() => GlobalSearch_NP),
);
export const GET_GlobalSearchList = serverAction(
  'Main.GET_GlobalSearchList',
  { UniqueID: text, GlobalSearch_NPList: some(() => GlobalSearch_NP) },
  some(() => GlobalSearch_NP),
);
