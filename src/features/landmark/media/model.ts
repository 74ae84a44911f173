import { choice, domain, number, one, serverAction, text } from '../../../runtime/objects';

/** What the media centre offers, in the order in which it does. */
export const MediaService = {
  News: ['News', 'الأخبار'],
  Photo_Gallery: ['Photos', 'الصور'],
  Events: ['Events', 'الفعاليات'],
  Social_World: ['Social', 'التواصل'],
} as const;

/** What a visitor of the media centre has chosen. */
export class Media extends domain('Varno_Frame.Media') {
  IsLobby = true;
  MediaService = choice(MediaService);
  Year = text;
  EventMonth = text;
  /** The month of the events, "2026-12". */
  Date_Str = text;
  /** Events were asked for without a year or without a month. */
  HasValidation = false;
}

// News and events come in two editions, whose types have names of their own for the same things.

/** The English news. */
export class Value extends domain('Demo.Value') {}
export class Results extends domain('Demo.Results') {
  Results_Value = one(() => Value);
}
export class JsonObject extends domain('Demo.JsonObject') {
  Title = text;
  Date = text;
  Cover_phone = text;
  Short_description = text;
  Descriptions = text;
  JsonObject_Results = one(() => Results);
}
export const Microflow = serverAction(
  'Demo.Microflow',
  {},
  one(() => Value),
);

/** The Arabic news. */
export class News_Value_Ar extends domain('Varno_Frame.News_Value_Ar') {}
export class News_Results_Ar extends domain('Varno_Frame.News_Results_Ar') {
  News_Results_Ar_News_Value_Ar = one(() => News_Value_Ar);
}
export class News_JsonObject_Ar extends domain('Varno_Frame.News_JsonObject_Ar') {
  Title = text;
  Date = text;
  Cover_phone = text;
  Short_description = text;
  Descriptions = text;
  News_JsonObject_Ar_News_Results_Ar = one(() => News_Results_Ar);
}
export const MF_CallRest_News_Ar = serverAction(
  'Varno_Frame.MF_CallRest_News_Ar',
  {},
  one(() => News_Value_Ar),
);

/** The photos, the same in both languages. */
export class GalleryValue_Ar extends domain('Varno_Frame.GalleryValue_Ar') {}
export class GalleryResults_Ar extends domain('Varno_Frame.GalleryResults_Ar') {
  GalleryResults_Ar_GalleryValue_Ar = one(() => GalleryValue_Ar);
}
/** An album. */
export class GalleryJsonObject_Ar extends domain('Varno_Frame.GalleryJsonObject_Ar') {
  _id = text;
  Image = text;
  GalleryJsonObject_Ar_GalleryResults_Ar = one(() => GalleryResults_Ar);
}
export class GalleryAll_images_Ar extends domain('Varno_Frame.GalleryAll_images_Ar') {
  GalleryAll_images_Ar_GalleryJsonObject_Ar = one(() => GalleryJsonObject_Ar);
}
export class GalleryJsonObject_2_Ar extends domain('Varno_Frame.GalleryJsonObject_2_Ar') {
  Image = text;
  GalleryJsonObject_2_Ar_GalleryAll_images_Ar = one(() => GalleryAll_images_Ar);
}
export const MF_Callrest_MediaGallery_Ar = serverAction(
  'Varno_Frame.MF_Callrest_MediaGallery_Ar',
  {},
  one(() => GalleryValue_Ar),
);

/** What is to be said of all albums together. */
export class PhotoGallery extends domain('Varno_Frame.PhotoGallery') {
  /** When photos last came in. */
  Date = text;
}
export const ACT_PhotoGallery = serverAction(
  'Varno_Frame.ACT_PhotoGallery',
  {},
  one(() => PhotoGallery),
);

/** The English events of a month. */
export class DemoEvent_Value extends domain('Varno_Frame.DemoEvent_Value') {
  Row_count = number;
}
export class DemoEvent_Page_banner extends domain('Varno_Frame.DemoEvent_Page_banner') {
  Phone = text;
  DemoEvent_Page_banner_DemoEvent_Value = one(() => DemoEvent_Value);
}
export class Results_6 extends domain('Varno_Frame.Results_6') {
  Results_6_DemoEvent_Value = one(() => DemoEvent_Value);
}
export class DemoEvent_JsonObject extends domain('Varno_Frame.DemoEvent_JsonObject') {
  Title = text;
  Date = text;
  Cover_phone = text;
  DemoEvent_JsonObject_Results_6 = one(() => Results_6);
}
export const MF_CallRest_DemoEvent = serverAction(
  'Varno_Frame.MF_CallRest_DemoEvent',
  { EventDate: text },
  one(() => DemoEvent_Value),
);

/** The Arabic events of a month; their banner is that of the English ones. */
export class DemoEvent_Ar_Value extends domain('Varno_Frame.DemoEvent_Ar_Value') {
  Row_count = number;
}
export class DemoEvent_Ar_Results extends domain('Varno_Frame.DemoEvent_Ar_Results') {
  DemoEvent_Ar_Results_DemoEvent_Ar_Value = one(() => DemoEvent_Ar_Value);
}
export class DemoEvent_Ar_JsonObject extends domain('Varno_Frame.DemoEvent_Ar_JsonObject') {
  Title = text;
  Date = text;
  Cover_phone = text;
  DemoEvent_Ar_JsonObject_DemoEvent_Ar_Results = one(() => DemoEvent_Ar_Results);
}
export const MF_CallRest_DemoEvent_Ar = serverAction(
  'Varno_Frame.MF_CallRest_DemoEvent_Ar',
  { EventDate: text },
  one(() => DemoEvent_Ar_Value),
);
