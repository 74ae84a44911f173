import { choice, domain, one, serverAction, some, text } from '../../runtime/objects';

const modes = {
  Chalet: ['Chalet', 'شاليه'],
  Facility: ['Facility', 'المرافق'],
  Subscription: ['Subscription', 'اشتراك'],
} as const;

/** What the booking screen is about: what people want to book, and the service that stands behind it. */
export class BookChalet extends domain('Al_Sorvel.BookChalet') {
  /** Nothing is a chalet too. */
  Chalet = choice(modes);
  TitleEN = text;
  TitleAR = text;
  DescriptionEN = text;
  DescriptionAR = text;
  SLA_EN = text;
  SLA_AR = text;
  DepartmentEN = text;
  DepartmentAR = text;
}

/** A kind of place that people book. */
export class FacilityCategory extends domain('Al_Sorvel.FacilityCategory') {
  facilityCategoryName = text;
  facilityCategoryNameAr = text;
  /** Its places are asked for by this number. */
  categoryPlaceID = text;
  FacilityCategory_BookChalet = one(() => BookChalet);
}
/** Hangs the categories on the context. */
export const IVK_GETFacilityCategories = serverAction('Booking_Subscription.IVK_GETFacilityCategories', {
  FacilityCategoryList: some(() => FacilityCategory),
  BookChalet: one(() => BookChalet),
});
