/*
 * Sets up the everyday register's side of the shared ProductSearch: its card, request, lookup and
 * scanner, with a short note below on what the register covers. A title given from outside
 * replaces the usual one.
 */
import { part, useNew } from '../../../kit';
import { PageHero } from '../../../layouts';
import { open, type Pair } from '../../../runtime';
import { ACT_SearchProduct, DSS_BelvoriCard_Select, DSS_CreateRequestContext, DSS_GetInputScanner } from './lookup';
import { ProductSearch } from './ProductSearch';
import { belvori } from './titles';

/**
 * Each scan starts with a new, empty scanner object, so no earlier reading is left in it.
 */
const scan = () => open('ScannerModule.BarScannerView', DSS_GetInputScanner());

/** Whether a product for every day is registered: behind its card, and on a page of its own. */
export default part(({ title = belvori }: { title?: Pair; of?: undefined }) => {
  const card = useNew(DSS_BelvoriCard_Select);
  const request = useNew(DSS_CreateRequestContext);
  return (
    <ProductSearch title={title} card={card} of={request} search={ACT_SearchProduct} scan={scan}>
      <PageHero
        picture="Belvori"
        title={['What is in this register?', 'ماذا يشمل هذا السجل؟']}
        text={['Cosmetics, soap, vitamins and cleaning products.', 'مستحضرات التجميل والصابون والفيتامينات ومواد التنظيف.']}
      />
    </ProductSearch>
  );
});
