/*
 * Turns what was typed or scanned into a question to one of the two registers, and opens the page
 * that fits the answer. Typed requests pass through search, which tidies and checks them first;
 * scanned codes skip that check and go straight to the lookup. Both lookups put their server call
 * inside asked, which separates a refusal from an answer. The DS_ functions later walk from the
 * answer that was handed to a page down to its products.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { inputScanner, ScanResult } from '../../../common/model';
import { headersWithKey, headersWithToken } from '../../../common/webRequests';
import { child, children, create, log, message, open, withProgress, type Pair, type Screen } from '../../../runtime';
import { ResponseError } from '../../../runtime/server/connection';
import {
  Belvori_Card,
  Content_2,
  FoodJsonObject,
  FoodRequestBody,
  FoodScanner,
  FoodScanResult,
  FoodServices_Card,
  JsonObject,
  ProductObject,
  RequestBody,
  SUB_CallServiceBarcode,
  SUB_FoodCallServiceBarcode,
  SUB_ProductName,
  type FoodRoot,
  type Root,
} from './model';
import { asBarcode, isBarcode, isProductName } from './rules';

export const DSS_BelvoriCard_Select = () => create(Belvori_Card);
export const DSS_FoodServices_Card_Select = () => create(FoodServices_Card);
export const DSS_CreateRequestContext = () => create(RequestBody);
export const DSS_Food_CreateRequestContext = () => create(FoodRequestBody);
export const DSS_GetInputScanner = () => create(inputScanner);
export const DSS_FoodGetInputScanner = () => create(FoodScanner);

/** A register is asked by barcode or by name, never by both: what was typed for the other is gone. */
export function askBy(card: Belvori_Card, request: RequestBody, IsBarcode: boolean) {
  // Choosing the tab that is already open must not wipe what was typed.
  if (card.IsBarcode === IsBarcode) return;
  card.IsBarcode = IsBarcode;
  // The flag goes too, so the newly shown box doesn't start out marked as wrong.
  Object.assign(request, { Barcode: undefined, ProductName: undefined, HasValidation: false });
}

/** Looks up what was typed. */
const search = <Request extends RequestBody>(
  lookUp: (request: Request) => Promise<unknown>,
  ...screen: Parameters<typeof SUB_SetScreenName_Firebase>
) => {
  // The request is changed in place: the form holds the same object and reads its tidied barcode
  // and HasValidation.
  return (request: Request) =>
    withProgress(async () => {
      SUB_SetScreenName_Firebase(...screen);
      request.Barcode = asBarcode(request.Barcode);
      // One valid field is enough. '2 901004 000172' has already become '2901004000172' and
      // passes; '12a' with no name sets the flag, and no register is asked.
      request.HasValidation = !isBarcode(request.Barcode) && !isProductName(request.ProductName);
      if (!request.HasValidation) await lookUp(request);
    });
};
/**
 * The lookups can be named here, above their own code, because function declarations are hoisted;
 * as const arrows they would fail when the module loads.
 */
export const ACT_SearchProduct = search(ACT_GetProductDetailsBarcode, 'Belvori', 'Belvori', 'Home');
export const ACT_FoodProduct = search(ACT_GetFoodDetailsBarcode, 'Food_Inquiry', 'FoodService', 'Home');

/** Looks up what the camera has read, whatever it is. */
export const ACT_SaveScannedValue = ({ input }: inputScanner, here: Screen) => {
  // The scanner closes before the lookup starts, so the result page doesn't open on top of it.
  here.close();
  return withProgress(() => ACT_GetProductDetailsBarcode(create(RequestBody, { Barcode: input })));
};
export const ACT_Food_SaveScannedValue_2 = ({ input }: FoodScanner, here: Screen) => {
  here.close();
  return withProgress(() => ACT_GetFoodDetailsBarcode(create(FoodRequestBody, { Barcode: input })));
};

const notValid: Pair = ['The value you entered is not valid.', 'بيانات غير صالحة'];
/** What a register answers; when it refuses what was entered, the person is told so. */
export async function asked<Answer>(ask: () => Promise<Answer>): Promise<{ answer: Answer } | undefined> {
  try {
    // Wrapped in an object, because an answer may itself be undefined: { answer: undefined } means
    // the register knew nothing, while a bare undefined means it refused and the person has
    // already been told.
    return { answer: await ask() };
  } catch (error) {
    // Any other failure goes on to the caller, so a lost connection isn't mistaken for a bad
    // entry.
    if (!(error instanceof ResponseError && error.status === 400)) throw error;
    log.error(error);
    await message(notValid);
    return undefined;
  }
}

export async function ACT_GetProductDetailsBarcode(request: RequestBody) {
  // An empty barcode means that a name was typed, since askBy clears the one when switching to the
  // other.
  if (!request.Barcode) return ACT_GetProjectByProductName(request);
  const found = await asked(async () => SUB_CallServiceBarcode({ RequestBody: request, headers: await headersWithToken() }));
  if (!found) return;
  if (found.answer) return void open('ScannerModule.PG_ProductDetails', found.answer);
  // The message is awaited, so the page for the unknown code opens only after it has been
  // answered.
  await message(['Product information not available.', 'معلومات المنتج غير متوفرة.']);
  open('ScannerModule.PG_ScanDetails', create(ScanResult, { value: request.Barcode }));
}

export async function ACT_GetProjectByProductName(request: RequestBody) {
  const found = await asked(() => SUB_ProductName({ RequestBody: request }));
  if (!found) return;
  const { answer } = found;
  // Code 200 alone isn't enough: without a Content_2 there would be no products to list.
  if (answer?.ResponseCode === 200 && child(answer, Content_2)) open('ScannerModule.PG_ProductDetails', answer);
  else await message(['No Data Available. ', 'لا توجد بيانات.']);
}

/** Food is looked up by barcode and by name in one way. */
export async function ACT_GetFoodDetailsBarcode(request: FoodRequestBody) {
  const found = await asked(async () => {
    const headers = await headersWithKey('FoodServices.FOOD_GATEWAY_APIKEY');
    const answer = await SUB_FoodCallServiceBarcode({ RequestBody: request, headers });
    // This is a plain Error, so asked passes it on instead of telling the person that the value
    // isn't valid.
    if (!answer) throw new Error('The food register said nothing'); // not even that it doesn't know the product
    return answer;
  });
  if (!found) return;
  // Only a count of exactly 0 means unknown. After a search by name the barcode is undefined, and
  // the scan result then carries no value.
  if (found.answer.TotalNumberOfRecords !== 0) open('FoodServices.PG_FoodProductDetails', found.answer);
  else open('FoodServices.PG_FoodScanDetails', create(FoodScanResult, { value: request.Barcode }));
}

/**
 * Products are two steps below the root: first its one Content_2, then the JsonObjects of that.
 */
export const DS_GetProductList = (root: Root) => children(child(root, Content_2), JsonObject);
export function DS_GetFoodProductList(root: FoodRoot) {
  SUB_SetScreenName_Firebase('Food_Details', 'FoodService', 'Home');
  return children(child(root, ProductObject), FoodJsonObject);
}
