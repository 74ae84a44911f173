/*
 * Looks up registered goods by barcode or by typed words, in one register for food and another for
 * everyday products. An action picks the matching rows with `withBarcode` or `named`, then
 * `ofFoods` or `ofProducts` turns them into the linked objects that the model describes. The
 * actions that take a barcode check the gateway's headers before they look anything up.
 */
import { randomUUID } from 'node:crypto';
import * as model from '../../src/features/food/products/model';
import { Content_2, FoodJsonObject, FoodRoot, JsonObject, ProductObject, Root } from '../../src/features/food/products/model';
import { withLatinDigits, type Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { gatewayToken, passGateway } from '../gateway';
import { answers } from '../serve';
import { normalizeText } from '../writing';

type Registered = readonly [barcode: string, name: Pair, brand: Pair, from: Pair];
const emirates: Pair = ['United Arab Emirates', 'الإمارات العربية المتحدة'];

/** What may be sold as food. */
// oxfmt-ignore
export const foods: readonly Registered[] = [
  ['2901004000172', ['Desert Bloom Honey', 'عسل زهرة الصحراء'], ['Ghaf Hives', 'خلايا الغاف'], emirates],
  ['2901004000318', ['Mountain Sidr Honey', 'عسل سدر الجبال'], ['Ghaf Hives', 'خلايا الغاف'], ['Oman', 'عُمان']],
  ['2901004000240', ['Harbour Sardines', 'سردين الميناء'], ['Pearl Nets', 'شباك اللؤلؤ'], ['Oman', 'عُمان']],
  ['2901004000455', ['Little Moon Baby Food', 'طعام أطفال القمر الصغير'], ['Little Moon', 'القمر الصغير'], emirates],
  ['2901004000523', ['Little Moon Baby Milk', 'حليب أطفال القمر الصغير'], ['Little Moon', 'القمر الصغير'], emirates],
  ['0412345000179', ['Northern Oats', 'شوفان الشمال'], ['Lakefield', 'ليكفيلد'], ['Finland', 'فنلندا']],
];
/** What else may be sold for people to use every day. */
// oxfmt-ignore
export const products: readonly Registered[] = [
  ['2901007000117', ['Jasmine Hand Soap', 'صابون اليدين بالياسمين'], ['Souq Soapworks', 'مصبنة السوق'], emirates],
  ['2901007000285', ['Blue Dhow Sunscreen', 'كريم المحمل الأزرق الواقي من الشمس'], ['Blue Dhow', 'المحمل الأزرق'], ['Jordan', 'الأردن']],
];

/** The same number is printed with 12 digits, and read with a zero in front. */
const significant = (barcode: string) => barcode.replace(/^0+/, '');
/**
 * Both sides lose their leading zeros: '412345000179' and '0412345000179' meet as '412345000179'.
 * An empty barcode matches no row, since each one keeps digits after its zeros.
 */
const withBarcode = (register: readonly Registered[], barcode: string) =>
  register.filter(([own]) => significant(own) === significant(barcode));

/** All that was typed is in the name or the brand of the product, in either language, with or without the Arabic article. */
function named(register: readonly Registered[], typed = '') {
  // The article is cut off only where at least two letters follow it, so that a very short word
  // isn't lost. 'العسل' becomes 'عسل', which both honeys contain.
  const words = normalizeText(withLatinDigits(typed))
    .split(/\s+/)
    .filter(Boolean)
    .map(word => word.replace(/^ال(?=..)/, ''));
  return register.filter(([, name, brand]) => {
    const texts = normalizeText([...name, ...brand].join(' '));
    // `every` is true for an empty list, so without the check of the length a blank search would
    // find the whole register. Words are sought anywhere and in any order: 'honey desert' finds
    // Desert Bloom Honey.
    return words.length && words.every(word => texts.includes(word));
  });
}

/**
 * Both registers answer with the same attributes, so one function serves them.
 */
const described = ([IntBarcode, [NameEN, NameAR], [BrandEN, BrandAR], [CountryEN, CountryAR]]: Registered) => ({
  IntBarcode,
  NameEN,
  NameAR,
  BrandEN,
  BrandAR,
  CountryEN,
  CountryAR,
});

function ofProducts(found: readonly Registered[]) {
  // Nothing found gives undefined here, while `ofFoods` still gives a root, with 0 records.
  if (!found.length) return undefined;
  const root = create(Root, { ResponseCode: 200 });
  const content = create(Content_2, { Content_2_Root: root });
  for (const product of found) create(JsonObject, { ...described(product), JsonObject_Content_2: content });
  return root;
}
function ofFoods(found: readonly Registered[]) {
  const root = create(FoodRoot, { TotalNumberOfRecords: found.length });
  const content = create(ProductObject, { ProductObject_Root: root });
  for (const product of found) create(FoodJsonObject, { ...described(product), JsonObject_ProductObject: content });
  return root;
}

const key = randomUUID();
/**
 * The same value that passGateway compares with below, so the two must stay one constant.
 */
export const secrets = { 'FoodServices.FOOD_GATEWAY_APIKEY': key };

export const actions = answers(model, {
  // A missing body or barcode becomes '', which finds nothing.
  SUB_CallServiceBarcode({ RequestBody: { Barcode = '' } = {}, headers }) {
    passGateway(headers, 'Authorization', gatewayToken);
    return ofProducts(withBarcode(products, Barcode));
  },
  SUB_ProductName: ({ RequestBody }) => ofProducts(named(products, RequestBody?.ProductName)),
  SUB_FoodCallServiceBarcode({ RequestBody: { Barcode, ProductName } = {}, headers }) {
    passGateway(headers, 'x-Gateway-APIKey', key);
    // A barcode goes before a name: the name counts only if the barcode is missing or empty.
    return ofFoods(Barcode ? withBarcode(foods, Barcode) : named(foods, ProductName));
  },
});
