/*
 * Checks the address, requests the delivery, and goes on to the applicant's details only when the
 * server has accepted it.
 */
import { isFine, wrongEmail } from '../../../common/forms';
import { asEmail } from '../../../common/patterns';
import { create, setting, withProgress } from '../../../runtime';
import { accepted } from '../answers';
import { Nav_Userdetails } from '../applicant/applicant';
import { ReferenceNumber, SUB_Delivery, type DownloadDetails } from '../model';

/** Has the site map sent by mail, and leads on from the applicant's number. */
export async function Act_Deliver(DownloadDetails: DownloadDetails) {
  const { REFERENCE_NO: RefNo, PARCEL_ID, AccessToken } = DownloadDetails;
  const email = asEmail(DownloadDetails.EMAIL);
  if (!isFine(DownloadDetails, 'EMAIL', wrongEmail(email))) return;
  const parts = [RefNo, PARCEL_ID, '1', '1', email, setting('CommonModule.DOVRELA_Remark'), AccessToken];
  // The parts count by position, so a missing one leaves an empty segment instead of moving the
  // others up. Encoding keeps a slash within a part from splitting it; the @ is put back, so a%40b
  // reads a@b again.
  const URL = `Dovrela/1.0/deliveryoptions/${parts.map(part => encodeURIComponent(part ?? '').replaceAll('%40', '@')).join('/')}`;
  if (await withProgress(() => accepted(SUB_Delivery({ URL })))) await Nav_Userdetails(create(ReferenceNumber, { RefNo }));
}
