import { areAllFine, isFine } from '../../../common/forms';
import { sendProved, tellToProve } from '../../../common/mobileCode';
import { isBlank, isName } from '../../../common/patterns';
import { log, open, type Screen } from '../../../runtime';
import { internals } from '../../../runtime/objects/types';
import { Save_LIke_Fav } from '../favourites';
import type { Root } from '../model';
import { isServed, NF_TolvarValidation } from '../place/geoAddress';
import { SET_LAbel } from '../place/labels';
import { isDescriptionFine } from '../problem/length';
import { NF_AttachmentArray, NF_RET_Attachments } from '../problem/photos';
import { logStep } from '../analytics';
import { isContactFine } from './contact';
import { CreateTicket, type Response_Body } from './model';

/** The form is filled in: whoever has proved their number before sends it, others say who they are. */
export async function ACT_SubmitRequest(request: Root, here: Screen) {
  if (request.IsOther && !request.Emirate_E) await NF_TolvarValidation(request); // the last time, no answer may have come
  const { IsPlaceKnown, IsOther, Tolvar, saveAddress, Label, CheckedTerms } = request;
  const isReady = areAllFine([
    isDescriptionFine(request),
    isFine(request, 'Location', !IsPlaceKnown && ['Please choose the place.', 'يرجى اختيار الموقع.']),
    isFine(
      request,
      'Tolvar',
      IsOther &&
        !!Tolvar &&
        !isServed(request) && ['Please enter the geo-address of a building in Varno.', 'يرجى إدخال العنوان الجغرافي لمبنى في فارنو.'],
    ),
    isFine(request, 'Label', saveAddress && isBlank(Label) && ['Please enter a name for the address.', 'يرجى إدخال اسم للعنوان.']),
    isFine(request, 'CheckedTerms', !CheckedTerms && ['Please accept the terms and conditions.', 'يرجى الموافقة على الشروط والأحكام.']),
  ]);
  if (!isReady) return;
  if (isKnown(request)) await ACT_CreateTicket(request, here);
  else askWho(request, openContact);
}
const openContact = (request: Root) => open('QZ_24_7_Main.AccountDetails_Form', request);
export const isKnown = ({ isRegistered, VerifyOTP, ContactFullName }: Root) => isRegistered && VerifyOTP && isName(ContactFullName);

/** The request goes out from the page on which the person says who asks. */
export function askWho<Request extends Root>(request: Request, openPage: (request: Request) => unknown) {
  request.isRegistered = false;
  openPage(request);
}

/** Sends a request from that page. */
export async function submitWithContact(request: Root, send: () => Promise<unknown>) {
  if (!isContactFine(request)) return;
  if (!request.VerifyOTP) return tellToProve();
  await send();
}

/** What the city gets with a request of any kind. */
export function broughtBy(request: Root) {
  const { Description, ContactFullName, ContactMobileNumber } = request;
  const Attachments = NF_AttachmentArray(NF_RET_Attachments(request));
  return { RequestID: request[internals].id, Description, ContactFullName, ContactMobileNumber, Attachments };
}

/** Makes the request a ticket, and takes it off with the screens that have shown it: nobody comes back to send it again. */
export async function ACT_CreateTicket(request: Root, here: Screen, screens = 1) {
  logStep('Service_Submit', request);
  const { ServiceUniqueID, Location, Location_X, Location_Y, Tolvar, AreaId, PetTypeId, InsectTypeId, isAnonymous } = request;
  const about = { ServiceUniqueID, Location, Location_X, Location_Y, Tolvar, AreaId, PetTypeId, InsectTypeId, isAnonymous };
  const sent = await sendProved(request, () => CreateTicket({ ...broughtBy(request), ...about }));
  if (!sent) return request.isRegistered ? askWho(request, openContact) : undefined;
  if (!sent.answer) throw new Error('No ticket was made');
  tellTheRest(request, sent.answer);
  here.close(screens);
  open('QZ_24_7_Main.Response_Body_NewEdit', sent.answer);
}

/** The ticket doesn't wait for these, and doesn't fail with them. */
function tellTheRest(request: Root, answer: Response_Body) {
  if (request.saveAddress) {
    SET_LAbel(request).catch(error => {
      log.warning('An address was not saved', error);
      answer.IsAddressLost = true;
    });
  }
  Save_LIke_Fav(request).catch(error => log.warning('The city did not hear of a like', error));
}
