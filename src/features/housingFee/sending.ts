/*
 * Fills the lists of the form, checks it and sends the request. A known applicant goes from
 * HF_Submit straight to HF_CreateTicket; others pass through the contact page, which calls it in
 * turn. The number of pages handed along, 2 or 3, decides how many are closed afterwards.
 */
import { areAllFine, chooseOne, isFine } from '../../common/forms';
import { getlanguagEenORar } from '../../common/language';
import { sendProved } from '../../common/mobileCode';
import { message, open, type Screen } from '../../runtime';
import type { Choices } from '../../runtime/objects/fields';
import { logStep } from '../requests/analytics';
import { isDescriptionFine } from '../requests/problem/length';
import { askWho, broughtBy, isKnown } from '../requests/sending/submit';
import { HF_FinalSubmit, RET_Area, RET_Property, type HousingFeeMain, type Listed } from './model';

/**
 * Keyed by Identity; if two entries share one, the later replaces the earlier.
 */
const asChoices = (listed: readonly Listed[] = []): Choices =>
  Object.fromEntries(listed.map(({ Identity, NameEn = '', NameAr = '' }) => [Identity, [NameEn, NameAr]]));
export const RET_PropertyList = async () => asChoices(await RET_Property());
export const RET_AreaList = async () => asChoices(await RET_Area());

/** The form is filled in: whoever has proved their number before sends it, others say who they are. */
export async function HF_Submit(request: HousingFeeMain, here: Screen) {
  const { PropertyID, areaID } = request;
  // Standing in an array, all three checks run, so each faulty field is marked at once; joined
  // with && the first failure would hide the others.
  const isReady = areAllFine([
    isFine(request, 'PropertyID', !PropertyID && chooseOne),
    isFine(request, 'areaID', !areaID && chooseOne),
    isDescriptionFine(request),
  ]);
  if (!isReady) return;
  if (isKnown(request)) await HF_CreateTicket(request, here, 2);
  else askWho(request, openContact);
}
const openContact = (request: HousingFeeMain) => open('Housing_Fee.HF_AccountDetails_Form', request);

/** Sends the request. None of its pages is left then; a refused one goes back to the first, where the account can be changed. */
export async function HF_CreateTicket(request: HousingFeeMain, here: Screen, pages: number) {
  logStep('Service_Submit', request);
  const { AccountNumber, EjariNumber, PropertyID, areaID } = request;
  const about = { AccountNumber, EjariNumber, PropertyID, areaID, Lan: getlanguagEenORar() };
  const sent = await sendProved(request, () => HF_FinalSubmit({ ...broughtBy(request), ...about }));
  // Nothing was sent: a request marked isRegistered goes on to the contact details, any other
  // stays where it is.
  if (!sent) return request.isRegistered ? askWho(request, openContact) : undefined;
  const { answer } = sent;
  if (!answer) throw new Error('Nobody says what has become of the request');
  if (answer.Status !== 'Success') {
    // One page fewer than on success: of 3 pages 2 are closed, of 2 just one, which leaves the
    // account page with its entries.
    here.close(pages - 1);
    return message([answer.Message ?? '', answer.Message ?? '']);
  }
  here.close(pages);
  open('Housing_Fee.Response_Body_NewEdit', answer);
}
