/*
 * Asks whether the pet is registered already and branches on the answer. NO runs Act_AddPetMap,
 * while YES runs RetrivePets, which calls forgetRoute and then opens the page that asks for the
 * two numbers. The screen takes no object and changes no data itself, so what happens next rests
 * wholly with those two actions.
 */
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
        <Text
          look="note"
          text={[
            'If not, we show you the clinics and pet shops near you. If so, have the numbers of its microchip and its tag at hand.',
            'إذا لم يكن مسجلًا، نعرض لك أقرب العيادات ومتاجر الحيوانات. وإذا كان مسجلًا، جهز رقم الشريحة الإلكترونية ورقم بطاقة التعريف.',
          ]}
        />
        <Button look="btnSecondary" text={['NO', 'لا']} run={Act_AddPetMap} />
        <Button look="btnSecondary" text={['YES', 'نعم']} run={RetrivePets} />
      </Card>
    </Page>
  );
});
