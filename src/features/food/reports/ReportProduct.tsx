/*
 * Collects a report about an unregistered product in three cards: the product, the shop and the
 * sender. All fields write into the one report object, which is handed to the sending function on
 * submit. The class of the report picks that function and the fields that differ: everyday
 * products have a category and a typed location, while food has a place chosen on the map. Place
 * and the card's Change button both lead to Food_CurrentLocation.
 */
import { Bin, Button, DropDown, Field, screen, TextBox } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, PageHero } from '../../../layouts';
import { PhotoField } from '../../../layouts/PhotoField';
import { SenderFields } from '../../../layouts/SenderFields';
import { FoodReport, type ReportNotFound } from './model';
import { DeleteCurrentLocation, Food_CurrentLocation } from './place';
import { ACT_FoodReportProduct_SaveDetails, ACT_ReportProduct_SaveDetails, Nanoflow_NotApplicable } from './sending';

/** A product on sale that isn't registered: what it is, and which shop sells it. */
export default screen(function ReportProduct(report: ReportNotFound | FoodReport) {
  // FoodReport extends ReportNotFound, so the subclass is tested for; a plain ReportNotFound gets
  // the everyday form.
  const isFood = report instanceof FoodReport;
  // The type checker wants an argument that fits both functions, hence the cast at the call below.
  // It changes nothing at run time: both the function and the fields follow from isFood, so a
  // plain report still goes to ACT_ReportProduct_SaveDetails.
  const send = isFood ? ACT_FoodReportProduct_SaveDetails : ACT_ReportProduct_SaveDetails;
  return (
    <Page title={['Report', 'الإبلاغ']} next={<NextStep text={['Submit', 'إرسال']} run={here => send(report as FoodReport, here)} />}>
      <PageHero
        picture={isFood ? 'Food_product_inquiry' : 'Belvori'}
        text={['Have the product at hand: we need its name and a photo.', 'يرجى تجهيز المنتج، فنحن نحتاج إلى اسمه وصورته.']}
      />
      <Card title={['What is it?', 'ما هو المنتج؟']}>
        <TextBox of={report} at="ProductName" isName max={100} label={['Name of the product', 'اسم المنتج']} />
        {!isFood && (
          <DropDown
            of={report}
            at="ProductCategory"
            label={['Category', 'الفئة']}
            placeholder={['Choose', 'اختر']}
            onChange={() => Nanoflow_NotApplicable(report)}
          />
        )}
        <PhotoField of={report} text={['Add a photo', 'إضافة صورة']} />
        <TextBox of={report} at="Comment" lines={3} max={2000} label={['Comment (optional)', 'تعليق (اختياري)']} />
      </Card>
      <Card
        title={['Where did you see it?', 'أين رأيت المنتج؟']}
        more={
          isFood &&
          report.StoreLocation && <Button look="cardControl" text={['Change', 'تعديل']} run={() => Food_CurrentLocation(report)} />
        }
      >
        <TextBox of={report} at="StoreName" max={100} label={['Name of the shop', 'اسم المتجر']} />
        {isFood ? (
          <Place of={report} />
        ) : (
          <TextBox
            of={report}
            at="StoreLocation"
            max={200}
            label={['Where the shop is', 'موقع المتجر']}
            placeholder={['Street, area or shopping centre', 'الشارع أو المنطقة أو المركز التجاري']}
          />
        )}
      </Card>
      <Card title={['How do we reach you?', 'كيف نتواصل معك؟']}>
        <SenderFields of={report} emailAt="UserEmail" mobileAt="UserPhone" mayLackEmail={isFood} />
      </Card>
    </Page>
  );
});

/** The shop's place on the map. */
const Place = screen(function Place(report: FoodReport) {
  // Once a place is set, its row can't be tapped and only offers removal; changing it is left to
  // the button in the card's corner, which appears under the same condition. With no place the row
  // itself opens the choice, so there is one way to Food_CurrentLocation at a time. The field is
  // tied to StoreLocation, the same member that the everyday form fills by typing.
  return (
    <Field of={report} at="StoreLocation" kind="TextBox" label={['Where the shop is', 'موقع المتجر']}>
      <Entries>
        {report.StoreLocation ? (
          <Entry
            icon="map-pin"
            title={report.StoreLocation}
            end={<Bin label={['Remove the place', 'إزالة الموقع']} run={() => DeleteCurrentLocation(report)} />}
          />
        ) : (
          <Entry icon="map-pin" title={['Choose it on the map', 'اختر الموقع على الخريطة']} run={() => Food_CurrentLocation(report)} />
        )}
      </Entries>
    </Field>
  );
});
