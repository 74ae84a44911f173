/*
 * Collects the microchip and tag numbers and hands them to ACT_CHKRegisteredPet_CallMicroflow. The
 * action gets this screen along with the form, because it closes the screen itself once the pet
 * was found.
 */
import { screen, TextBox, useNew } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { ACT_CHKRegisteredPet_CallMicroflow, DSS_RegisteredPet } from './check';

/** The numbers by which the city knows a registered pet. */
export default screen(function FindPet() {
  // Both boxes write into this one new object, and the check reads the numbers from it and sets
  // HasValidation on it.
  const form = useNew(DSS_RegisteredPet);
  return (
    <Page
      title={['Retrieve pet info', 'البحث عن بيانات الحيوان الأليف']}
      next={<NextStep text={['Find my pet', 'البحث عن حيواني']} run={here => ACT_CHKRegisteredPet_CallMicroflow(form, here)} />}
    >
      <Card
        title={['Which pet is yours?', 'ما بيانات حيوانك الأليف؟']}
        note={['Both numbers stand on its registration and in its vaccination card.', 'تجد الرقمين في شهادة التسجيل وفي بطاقة التطعيم.']}
      >
        <TextBox of={form} at="Microchip_Number" keyboard="number" max={40} label={['Microchip number', 'رقم الشريحة الإلكترونية']} />
        <TextBox of={form} at="Tag_Number" keyboard="number" max={40} label={['Tag number', 'رقم بطاقة التعريف']} />
      </Card>
    </Page>
  );
});
