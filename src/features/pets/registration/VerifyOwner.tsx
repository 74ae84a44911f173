/*
 * Shows the found pet's numbers and waits for the person to say that the link was opened. The
 * button doesn't take their word for it: ACT_SendMail_PetOwner asks the server, and closes this
 * screen only on a status of 200.
 */
import { screen } from '../../../kit';
import { Card, Facts, NextStep, Page } from '../../../layouts';
import { ltr } from '../../../runtime';
import type { AddPet_Root } from './model';
import { ACT_SendMail_PetOwner } from './owner';

/** The owner has a mail with a link: the pet is added once it was opened. */
export default screen(function VerifyOwner(pet: AddPet_Root) {
  // Without the default, a pet that has no Email would put the word "undefined" into the English
  // note.
  const { Email = '', MicrochipNumber, TagNumber } = pet;
  return (
    <Page
      title={['Verify the owner', 'التحقق من المالك']}
      next={<NextStep text={['I have opened the link', 'فتحت الرابط']} run={here => ACT_SendMail_PetOwner(pet, here)} />}
    >
      <Card
        title={['Open the link in our mail', 'افتح الرابط في رسالتنا']}
        note={[
          `It goes to the owner, ${Email}. The pet is added once the link was opened. If no mail comes, add the pet again.`,
          `تصل الرسالة إلى بريد المالك ${ltr(Email)}. يُضاف الحيوان الأليف بعد فتح الرابط. إذا لم تصل، أضف الحيوان الأليف مرة أخرى.`,
        ]}
      >
        <Facts
          of={[
            [['Microchip number', 'رقم الشريحة الإلكترونية'], MicrochipNumber],
            [['Tag number', 'رقم بطاقة التعريف'], TagNumber],
          ]}
        />
      </Card>
    </Page>
  );
});
