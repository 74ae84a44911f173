/*
 * Sets up the food side of the shared ProductSearch with its own card, request, lookup and
 * scanner. The search box and ACT_FoodProduct work on the same request object, so what is typed is
 * what gets looked up. The service's details stand below once their source has given them.
 */
import { part, useNew, useSource } from '../../../kit';
import { open, type Pair } from '../../../runtime';
import { ServiceDetails } from '../../catalogue/ServiceDetails';
import { ACT_GetFoodProductServiceCard } from '../inquiries';
import { ACT_FoodProduct, DSS_Food_CreateRequestContext, DSS_FoodGetInputScanner, DSS_FoodServices_Card_Select } from './lookup';
import { ProductSearch } from './ProductSearch';

/**
 * The scanning page tells the registers apart by this object's class, so it must be a FoodScanner.
 */
const scan = () => open('FoodServices.Food_BarScannerView', DSS_FoodGetInputScanner());

/** Whether food is registered. */
export default part(({ title }: { title: Pair }) => {
  const card = useNew(DSS_FoodServices_Card_Select);
  const request = useNew(DSS_Food_CreateRequestContext);
  const service = useSource(ACT_GetFoodProductServiceCard);
  return (
    <ProductSearch title={title} card={card} of={request} search={ACT_FoodProduct} scan={scan}>
      {service && <ServiceDetails of={service} />}
    </ProductSearch>
  );
});
