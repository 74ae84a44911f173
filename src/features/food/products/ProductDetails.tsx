import { screen, Text, useSource } from '../../../kit';
import { Answer, Card, Cards, Facts, NextStep, Nothing, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { DS_GetFoodProductList, DS_GetProductList } from './lookup';
import { FoodRoot, type Product, type Root } from './model';
import { foodInquiry } from './titles';

/** What a register knows of the products that were asked for. */
export default screen(function ProductDetails(found: Root | FoodRoot) {
  const isFood = found instanceof FoodRoot;
  const products = useSource<[any], Product[]>(isFood ? DS_GetFoodProductList : DS_GetProductList, found);
  return (
    <Page
      title={isFood ? foodInquiry : ['Product Details', 'تفاصيل المنتج']}
      next={<NextStep text={['Check another product', 'التحقق من منتج آخر']} run={here => here.close()} />}
    >
      <Cards of={products} empty={<NoProducts />}>
        {product => <Registered of={product} />}
      </Cards>
    </Page>
  );
});

const Registered = screen(function Registered({ IntBarcode, NameEN, NameAR, BrandEN, BrandAR, CountryEN, CountryAR }: Product) {
  return (
    <Card>
      <Answer is="Done" title={['Registered', 'مسجل']} />
      <Text role="heading" look="heading" text={say([NameEN, NameAR])} />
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

const NoProducts = () => (
  <Nothing
    picture="Nothing_found"
    title={['Product information not available.', 'معلومات المنتج غير متوفرة.']}
    text={['Please try its barcode or its name again.', 'يرجى المحاولة مرة أخرى بالباركود أو بالاسم.']}
  />
);
