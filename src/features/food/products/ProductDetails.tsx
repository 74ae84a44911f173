/*
 * Shows the products that belong to a register's answer, one card for each. The class of the
 * answer picks both the page title and the source that walks down to the products. Their number
 * then shapes the cards: a single product is confirmed with a result message and its name as a
 * heading, while several carry their names as card titles. An empty list shows NoProducts instead.
 */
import { part, screen, Text, useSource } from '../../../kit';
import { Card, Cards, EmptyState, Facts, NextStep, Page, ResultMessage, Status } from '../../../layouts';
import { say, type Pair } from '../../../runtime';
import { DS_GetFoodProductList, DS_GetProductList } from './lookup';
import { FoodRoot, type Product, type Root } from './model';
import { foodInquiry } from './titles';

/** What a register knows of the products that were asked for. */
export default screen(function ProductDetails(found: Root | FoodRoot) {
  const isFood = found instanceof FoodRoot;
  // The two sources take different roots, so the type is loosened by hand; the class check above
  // is what keeps each root with its own source.
  const products = useSource<[any], Product[]>(isFood ? DS_GetFoodProductList : DS_GetProductList, found);
  return (
    <Page
      title={isFood ? foodInquiry : ['Product Details', 'تفاصيل المنتج']}
      next={<NextStep text={['Check another product', 'التحقق من منتج آخر']} run={here => here.close()} />}
    >
      <Cards of={products} empty={<NoProducts />}>
        {product => <Registered of={product} isOne={products?.length === 1} />}
      </Cards>
    </Page>
  );
});

const registered: Pair = ['Registered', 'مسجل'];
/** One product is the answer itself; several are there to be compared. */
const Registered = part(({ of: product, isOne }: { of: Product; isOne: boolean }) => {
  // With one product the card has no title, because the heading inside already gives the name.
  // With three, isOne is false for each card, so the names move up into the titles.
  const { IntBarcode, NameEN, NameAR, BrandEN, BrandAR, CountryEN, CountryAR } = product;
  const name = say([NameEN, NameAR]);
  return (
    <Card title={isOne ? undefined : name} more={<Status is="Done" text={registered} />}>
      {isOne && (
        <>
          <ResultMessage is="Done" title={registered} />
          <Text role="heading" look="heading" text={name} />
        </>
      )}
      <Facts
        of={[
          [['Brand', 'العلامة التجارية'], say([BrandEN, BrandAR])],
          [['Country of origin', 'بلد المنشأ'], say([CountryEN, CountryAR])],
          [['Barcode', 'الباركود'], IntBarcode],
        ]}
      />
    </Card>
  );
});

/**
 * A lookup by barcode in the everyday register opens its details page for any answer, without
 * looking for products in it, so an empty list can occur.
 */
const NoProducts = () => (
  <EmptyState
    picture="Nothing_found"
    title={['Product information not available.', 'معلومات المنتج غير متوفرة.']}
    text={['Please try its barcode or its name again.', 'يرجى المحاولة مرة أخرى بالباركود أو بالاسم.']}
  />
);
