/*
 * Asks a person whether they want the app lock, in a modal over a full page.
 * NF_App_Onload_Biometric opens it for a signed-in user without BiometricInitialChecked, if the
 * phone supports the check. The main button closes the screen after the server has taken the
 * change, so a failed call leaves the offer open for another try. The close mark, "Not now" and
 * the modal's back all run NF_InitialBioCheck_ClosePage, which closes the screen even when its
 * call fails.
 */
import { Button, Modal, SafeArea, screen, useScreen } from '../../../kit';
import { FullPage } from '../../../layouts/FullPage';
import { startFlow } from '../../../runtime';
import { CloseMark } from '../CloseMark';
import type { PortalUser } from '../../../common/model';
import { LockContent } from './LockContent';
import { NF_Enable_Biometric_App, NF_InitialBioCheck_ClosePage } from './settings';

/** Offers the app lock, once. What the person was heading for waits until they have answered. */
export default screen(function LockOffer(_: PortalUser) {
  // The modal's back handler is given no screen, unlike the run of a button, so it passes this one
  // on.
  const here = useScreen();
  return (
    <FullPage>
      <Modal label={['App lock', 'قفل التطبيق']} look="lockPage" back={() => void startFlow(() => NF_InitialBioCheck_ClosePage(here))}>
        <SafeArea look="flexMain" bottom>
          <CloseMark run={NF_InitialBioCheck_ClosePage} />
          <LockContent
            title={['Lock the app?', 'هل تريد قفل التطبيق؟']}
            text={['Only you can then open it, with your finger or your face.', 'بعدها لن يُفتح التطبيق إلا ببصمة إصبعك أو وجهك.']}
          >
            <Button
              look="ActionButton lockButton"
              text={['Lock with finger or face', 'القفل بالبصمة أو الوجه']}
              run={NF_Enable_Biometric_App}
            />
            <Button look="btnText lockButton" text={['Not now', 'ليس الآن']} run={NF_InitialBioCheck_ClosePage} />
          </LockContent>
        </SafeArea>
      </Modal>
    </FullPage>
  );
});
