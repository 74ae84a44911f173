/*
 * Draws the search form that both registers share; the register itself comes in through the props.
 * The card decides whether the barcode or the name is asked for, and switching tabs goes through
 * askBy, which also clears the request. The text boxes write into the request, and the same
 * request is handed to search from the button and from either box. Scanning takes a separate way
 * and leaves the request alone.
 */
import { useEffect, type ReactNode } from 'react';
import { Button, part, Tabs, TextBox } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { prepareReader } from '../../../runtime/device/camera';
import { askBy } from './lookup';
import type { Belvori_Card, RequestBody } from './model';
import { isBarcode, isProductName, wrongProductName } from './rules';

/**
 * Generic, so that a register's search receives its own kind of request: a FoodRequestBody stays
 * one all the way from the owner of the form to the lookup.
 */
interface Props<Request extends RequestBody> {
  title: Pair;
  card: Belvori_Card;
  of: Request;
  search(request: Request): unknown;
  scan(): unknown;
  children?: ReactNode;
}

/** Asks one of the registers about a product: with the camera, by the number of its barcode, or by its name. */
export const ProductSearch = part(<Request extends RequestBody>({ title, card, of: request, search, scan, children }: Props<Request>) => {
  // The empty list makes the reader get ready once, when the form appears, and not again at each
  // redraw.
  useEffect(prepareReader, []);
  const find = () => search(request);
  // HasValidation is set by a failed search, so nothing is marked wrong while the person first
  // types. After searching for '12a' the hint shows; once the text is '12' isBarcode holds and the
  // hint goes, even though the flag is still set.
  const { HasValidation, Barcode, ProductName } = request;
  return (
    <Page title={title} next={<NextStep text={['Search', 'بحث']} run={find} />}>
      <Card>
        <Tabs
          label={['How do you want to search?', 'كيف تريد البحث؟']}
          of={[
            { text: ['Barcode', 'الباركود'], isShown: card.IsBarcode, run: () => askBy(card, request, true) },
            { text: ['Name', 'الاسم'], isShown: !card.IsBarcode, run: () => askBy(card, request, false) },
          ]}
        />
        {card.IsBarcode ? (
          <>
            <Button look="btnSecondary" icon="scan-line" text={['Scan the barcode', 'مسح الباركود']} run={scan} />
            <TextBox<RequestBody>
              of={request}
              at="Barcode"
              keyboard="number"
              max={30}
              label={['or type its number', 'أو أدخل رقمه']}
              wrong={
                HasValidation &&
                !isBarcode(Barcode) && ['Please enter the digits below the lines.', 'يرجى إدخال الأرقام الموجودة أسفل الخطوط.']
              }
              submit={find}
            />
          </>
        ) : (
          <TextBox<RequestBody>
            of={request}
            at="ProductName"
            isName
            max={100}
            label={['Name of the product', 'اسم المنتج']}
            wrong={HasValidation && !isProductName(ProductName) && wrongProductName}
            submit={find}
          />
        )}
      </Card>
      {children}
    </Page>
  );
}) as <Request extends RequestBody>(props: Props<Request>) => ReactNode;
