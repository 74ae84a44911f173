import { Button, screen, Text } from '../../../kit';
import { Card, Page } from '../../../layouts';
import { Act_AddPetMap } from '../clinics/map';
import { RetrivePets } from './entry';

/** A registered pet is added by its numbers; any other is registered at a clinic first. */
export default screen(function AddPet() {
  return (
    <Page title={['Add your pet', 'إضافة حيوانك الأليف']}>
      <Card title={["Let's add your pets!", 'لنُضف حيواناتك الأليفة!']}>
        <Text look="body" text={['Is your pet already registered with Varno Municipality?', 'هل حيوانك الأليف مسجل لدى بلدية فارنو؟']} />
        <Button look="btnSecondary" text={['NO', 'لا']} run={Act_AddPetMap} />
        <Text look="note" text={['We show you the clinics and pet shops near you.', 'نعرض لك أقرب العيادات ومتاجر الحيوانات.']} />
        <Button look="btnSecondary" text={['YES', 'نعم']} run={RetrivePets} />
        <Text
          look="note"
          text={['Have the numbers of its microchip and its tag at hand.', 'جهز رقم الشريحة الإلكترونية ورقم بطاقة التعريف.']}
        />
      </Card>
    </Page>
  );
});
