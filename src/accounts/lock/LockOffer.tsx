/*
 * Asks a signed-in person whether to lock the app with finger or face, and leads on by one of two
 * actions. Locking goes to NF_Enable_Biometric_App; the cross, 'Not now' and going back all end in
 * NF_InitialBioCheck_ClosePage, so that leaving in any of these ways counts as the same answer.
 */
import '../look';
import { Button, Container, Hold, Image, SafeArea, screen, Tap, Text, useHere } from '../../kit';
import { FullPage } from '../../layouts/FullPage';
import { say } from '../../runtime';
import type { PortalUser } from '../model';
import { LockPictures } from './AppLock';
import { NF_Enable_Biometric_App, NF_InitialBioCheck_ClosePage } from './settings';

/** Offers the app lock, once. What the person was heading for waits until they have answered. */
export default screen(function LockOffer(_: PortalUser) {
  // Needed for going back alone: that callback is written without arguments, so it has to bring
  // the screen itself, while the buttons are given their actions directly.
  const here = useHere();
  return (
    <FullPage>
      <Hold label={['App lock', 'قفل التطبيق']} look="lockPage" back={() => void NF_InitialBioCheck_ClosePage(here)}>
        <SafeArea>
          <Tap look={say(['lockClose', 'lockClose lockCloseAr'])} label={['Close', 'إغلاق']} run={NF_InitialBioCheck_ClosePage}>
            <Image name="Lock_close" look="lockClose" />
          </Tap>
        </SafeArea>
        <Container look="lockContent">
          <Image name="QZ_Logo_200" look="lockPicture" />
          <LockPictures />
          <Text role="heading" look="lockTitle" text={['Lock the app?', 'هل تريد قفل التطبيق؟']} />
          <Text
            look="lockText"
            text={['Only you can then open it, with your finger or your face.', 'عندها لن يفتحه أحد غيرك، ببصمة إصبعك أو وجهك.']}
          />
          <Button look="ActionButton lockButton" text={['Lock with finger or face', 'القفل بالبصمة أو الوجه']} run={NF_Enable_Biometric_App} />
          <Button look="btnText lockButton" text={['Not now', 'ليس الآن']} run={NF_InitialBioCheck_ClosePage} />
        </Container>
      </Hold>
    </FullPage>
  );
});
