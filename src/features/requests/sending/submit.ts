import { areAllFine, isFine } from '../../../common/forms';
import { sendProved, tellToProve } from '../../../common/mobileCode';
import { isBlank, isName } from '../../../common/patterns';
import { log, open, type Screen } from '../../../runtime';
import { inside } from '../../../runtime/objects/types';
import { Save_LIke_Fav } from '../favourites';
import type { Root } from '../model';
import { isServed, NF_TolvarValidation } from '../place/geoAddress';
import { SET_LAbel } from '../place/labels';
import { NF_AttachmentArray, NF_RET_Attachments } from '../problem/photos';
import { logStep } from '../analytics';
import { isContactFine } from './contact';
import { CreateTicket } from './model';

/** The form is filled in: whoever has proved their number before sends it, others say who they are. */
export async function ACT_SubmitRequest(request: Root, here: Screen) {
  if (request.IsOther && !request.Emirate_E) await NF_TolvarValidation(request); // the last time, no answer may have come
  const { IsPlaceKnown, IsOther, saveAddress, Label, CheckedTerms } = request;
  const isReady = areAllFine([
    isFine(request, 'Location', !IsPlaceKnown && ['Please choose the place.', 'يرجى اختيار الموقع.']),
    isFine(
      request,
      'Tolvar',
      IsOther &&
        !isServed(request) && ['Please enter the geo-address of a building in Varno.', 'يرجى إدخال العنوان الجغرافي لمبنى في فارنو.'],
    ),
    isFine(request, 'Label', saveAddress && isBlank(Label) && ['Please enter a name for the address.', 'يرجى إدخال اسم للعنوان.']),
    isFine(request, 'CheckedTerms', !CheckedTerms && ['Please accept the terms and conditions.', 'يرجى الموافقة على الشروط والأحكام.']),
  ]);
  if (!isReady) return;
  if (isKnown(request)) await ACT_CreateTicket(request, here);
  else askWho(request);
}
export const isKnown = ({ isRegistered, VerifyOTP, ContactFullName }: Root) => isRegistered && VerifyOTP && isName(ContactFullName);

/** The request goes out from the page on which the person says who asks. */
function askWho(request: Root) {
  request.isRegistered = false;
  open('QZ_24_7_Main.AccountDetails_Form', request);
}

/** The same from the page on which a person says who asks. */
export async function submitWithContact(request: Root, here: Screen) {
  if (!isContactFine(request)) return;
  if (!request.VerifyOTP) return tellToProve();
  await ACT_CreateTicket(request, here, 2);
}

/** Makes the request a ticket, and takes it off with the screens that have shown it: nobody comes back to send it again. */
async function ACT_CreateTicket(request: Root, here: Screen, screens = 1) {
  logStep('Service_Submit', request);
  const {
    ServiceUniqueID,
    Location,
    Location_X,
    Location_Y,
    Tolvar,
    AreaId,
    Description,
    PetTypeId,
    InsectTypeId,
    isAnonymous,
    ContactFullName,
    ContactMobileNumber,
  } = request;
  const sent = await sendProved(request, () =>
    CreateTicket({
      RequestID: request[inside].id,
      ServiceUniqueID,
      Location,
      Location_X,
      Location_Y,
      Tolvar,
      AreaId,
      Description,
      PetTypeId,
      InsectTypeId,
      isAnonymous,
      ContactFullName,
      ContactMobileNumber,
      Attachments: NF_AttachmentArray(NF_RET_Attachments(request)),
    }),
  );
  if (!sent) return request.isRegistered ? askWho(request) : undefined;
  if (!sent.answer) throw new Error('No ticket was made');
  tellTheRest(request);
  here.close(screens);
  open('QZ_24_7_Main.Response_Body_NewEdit', sent.answer);
}

/** The ticket doesn't wait for these, and doesn't fail with them. */
function tellTheRest(request: Root) {
  const later = (what: Promise<unknown>) => void what.catch(error => log.warning('Not all that goes with a request was kept', error));
  if (request.saveAddress) later(SET_LAbel(request));
  later(Save_LIke_Fav(request));
}
