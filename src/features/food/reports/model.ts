import { choice, domain, flag, one, secret, serverAction, text } from '../../../runtime/objects';

export const categories = {
  Cosmetics: ['Cosmetics and perfume', 'مستحضرات التجميل والعطور'],
  Personal_Care: ['Soap and personal care', 'الصابون والعناية الشخصية'],
  Supplements: ['Vitamins and supplements', 'الفيتامينات والمكملات'],
  Baby_Care: ['For babies', 'مستلزمات الأطفال'],
  Cleaning: ['Cleaning and disinfection', 'التنظيف والتعقيم'],
  Not_Applicable: ['None of these', 'لا ينطبق'],
} as const;

/** A product on sale that isn't registered. */
export class ReportNotFound extends domain('ScannerModule.ReportNotFound') {
  /** The code that was looked up. */
  inputString = text;
  ProductName = text;
  ProductCategory = choice(categories);
  StoreName = text;
  StoreLocation = text;
  UserPhone = text;
  UserEmail = text;
  Comment = text;
  EmailAttachment = secret(text);
  ContentType = text;
  FileName = text;
  HasValidation = flag;
}
export const Sub_GetProductCategoryCaption = serverAction(
  'ScannerModule.Sub_GetProductCategoryCaption',
  { ProductCategory: choice(categories) },
  text,
);

/** Food that isn't registered: its shop is a place on the map. */
export class FoodReport extends domain('FoodServices.ReportNotFound', ReportNotFound) {
  Location_X = text;
  Location_Y = text;
  /** Of the maps and places service. */
  GApiKey = secret(text);
}
/** Gives the report back with the key. */
export const GApiKey = serverAction(
  'FoodServices.GApiKey',
  { ReportNotFound: one(() => FoodReport) },
  one(() => FoodReport),
);

export class FoodReportAnswer extends domain('FoodServices.ReportAnswer') {
  /** "True" when the report was taken. */
  Success = text;
  ReportID = text;
}
export const FoodReportAPI = serverAction(
  'FoodServices.FoodReportAPI',
  { ReportNotFound: one(() => FoodReport) },
  one(() => FoodReportAnswer),
);
