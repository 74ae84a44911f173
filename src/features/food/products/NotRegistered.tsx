/*
 * Tells the person that a register has no entry for what was looked up, and leads on to a report.
 * The class of the scan result settles all that differs between the registers: one check picks the
 * set of texts and the function that opens the report. That function is then handed the same scan
 * result. The back button only closes the page.
 */
import type { ScanResult } from '../../../common/model';
import { Button, screen, Text, TextBox } from '../../../kit';
import { Card, NextStep, Page, ResultMessage } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { Show_ReportFoodProduct, Show_ReportProduct } from '../reports/opening';
import { FoodScanResult } from './model';
import { isBarcode } from './rules';
import { belvori, foodInquiry } from './titles';

/**
 * Both registers fill the same slots, so the page has one layout and picks its words in a single
 * step.
 */
interface Texts {
  title: Pair;
  answer: Pair;
  thanks: Pair;
  /** Where else it may stand. */
  elsewhere: Pair;
  back: Pair;
}
const ofProducts: Texts = {
  title: belvori,
  answer: ['This Product is not registered in Belvori system.', 'هذا المنتج غير مسجل في نظام Belvori.'],
  thanks: [
    'Thank you for using the Belvori service of the city. If a shop sells this product, please report it.',
    'شكرًا لاستخدام خدمة Belvori في البلدية. إذا كان هذا المنتج معروضًا للبيع، يرجى الإبلاغ عنه.',
  ],
  elsewhere: [
    'Food has a register of its own: look under “Food product inquiry”.',
    'للأغذية سجل خاص بها، ابحث ضمن «الاستعلام عن منتج غذائي».',
  ],
  back: ['Back', 'العودة'],
};
const ofFood: Texts = {
  title: foodInquiry,
  answer: ['This Product is not registered', 'المنتج غير مسجل'],
  thanks: [
    'Thank you for using the services of the city. If a shop sells this product, please report it.',
    'شكرًا لاستخدام خدمات البلدية. إذا كان هذا المنتج معروضًا للبيع، يرجى الإبلاغ عنه.',
  ],
  elsewhere: [
    'Cosmetics, soap and vitamins have a register of their own: look under “Product registration”.',
    'لمستحضرات التجميل والصابون والفيتامينات سجل خاص بها، ابحث ضمن «تسجيل المنتجات».',
  ],
  back: ['Back', 'الرجوع'],
};

/**
 * Stands in for the hint about the other register when the value isn't purely digits. isBarcode
 * takes a missing value as '' and says false, so '2901004000172' gets the elsewhere text, while no
 * value at all gets this one.
 */
const surer: Pair = ['The barcode tells for sure: try the number below its lines.', 'للتأكد، جرب البحث برقم الباركود الموجود أسفل الخطوط.'];

/** A register doesn't know a product: who has found it in a shop can report it. */
export default screen(function NotRegistered(scanned: ScanResult) {
  // FoodScanResult extends ScanResult, so the check has to ask for the subclass; a plain
  // ScanResult falls to the everyday products.
  const isFood = scanned instanceof FoodScanResult;
  const { title, answer, thanks, elsewhere, back } = isFood ? ofFood : ofProducts;
  const report = isFood ? Show_ReportFoodProduct : Show_ReportProduct;
  // Without a value, as after a search for food by name, the read-only barcode box is left out.
  return (
    <Page title={title} next={<NextStep text={['Report', 'الإبلاغ']} run={() => report(scanned)} />}>
      <Card>
        {scanned.value && <TextBox of={scanned} at="value" readOnly max={200} label={['Barcode', 'الباركود']} labelHidden />}
        <ResultMessage is="Wrong" title={answer} text={thanks} />
        <Text look="body standsAloneText" text={isBarcode(scanned.value) ? elsewhere : surer} />
        <Button look="btnSecondary" text={back} run={here => here.close()} />
      </Card>
    </Page>
  );
});
