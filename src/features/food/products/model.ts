import { inputScanner, ScanResult } from '../../../common/model';
import { domain, flag, number, one, serverAction, text } from '../../../runtime/objects';

// The city keeps two registers: one of products for every day, and one of food. They are asked alike.

/** Whether a register is asked for a barcode, or for a name. */
export class Belvori_Card extends domain('Main.Belvori_Card') {
  IsBarcode = true;
}
export class FoodServices_Card extends domain('FoodServices.FoodServices_Card', Belvori_Card) {}

/** What a register is asked for. */
export class RequestBody extends domain('ScannerModule.RequestBody') {
  Barcode = text;
  ProductName = text;
  HasValidation = flag;
}
export class FoodRequestBody extends domain('FoodServices.RequestBody', RequestBody) {}

export class FoodScanner extends domain('FoodServices.inputScanner', inputScanner) {}
/** What a register doesn't know. */
export class FoodScanResult extends domain('FoodServices.ScanResult', ScanResult) {}

/** A registered product. */
export class Product extends domain('ScannerModule.Product') {
  IntBarcode = text;
  NameEN = text;
  NameAR = text;
  BrandEN = text;
  BrandAR = text;
  CountryEN = text;
  CountryAR = text;
}

export class Root extends domain('ScannerModule.Root') {
  /** 200 when products with this name were found. */
  ResponseCode = number;
}
export class Content_2 extends domain('ScannerModule.Content_2') {
  Content_2_Root = one(() => Root);
}
export class JsonObject extends domain('ScannerModule.JsonObject', Product) {
  JsonObject_Content_2 = one(() => Content_2);
}

export class FoodRoot extends domain('FoodServices.Root') {
  TotalNumberOfRecords = number;
}
export class ProductObject extends domain('FoodServices.ProductObject') {
  ProductObject_Root = one(() => FoodRoot);
}
export class FoodJsonObject extends domain('FoodServices.JsonObject', Product) {
  JsonObject_ProductObject = one(() => ProductObject);
}

/** Nothing comes for a barcode that isn't registered. */
export const SUB_CallServiceBarcode = serverAction(
  'ScannerModule.SUB_CallServiceBarcode',
  { RequestBody: one(() => RequestBody), headers: text },
  one(() => Root),
);
export const SUB_ProductName = serverAction(
  'ScannerModule.SUB_ProductName',
  { RequestBody: one(() => RequestBody) },
  one(() => Root),
);
export const SUB_FoodCallServiceBarcode = serverAction(
  'FoodServices.SUB_FoodCallServiceBarcode',
  { RequestBody: one(() => FoodRequestBody), headers: text },
  one(() => FoodRoot),
);
