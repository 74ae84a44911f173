/*
 * Begins a request for a site plan once three checks have passed in order: a verified identity, a
 * plot number of digits alone, and the city's leave. Whichever fails, no request is created. The
 * new request then carries the person's details through the screens that follow.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { create, message, open, say, withProgress } from '../../../runtime';
import { detailsOf } from '../../catalogue/details';
import { verifiedDetails } from '../identity';
import { noDataFor } from '../land/information';
import type { Plot } from '../model';
import { getArcGisToken } from '../token';
import { ACT_CheckAccessReqSitePlan, SitePlanInputDTO } from './model';

/** Begins a request for the site plan of a plot, with what the city knows of whoever asks. */
export const NAV_GoToSitePlan = ({ PlotNumber = '' }: Plot) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('RequestSitePlan', 'Zenmorida', 'Zenmorida');
    const details = await verifiedDetails();
    if (!details) return;
    // Number(PlotNumber) below relies on this test: an empty number or "12-3" ends here with a
    // message, while "123" goes on as 123.
    if (!/^\d+$/.test(PlotNumber)) return void message(noDataFor(PlotNumber));
    const Token = getArcGisToken();
    const access = await ACT_CheckAccessReqSitePlan({ plotNumber: PlotNumber, token: Token });
    if (!access) throw new Error('Nobody says whether this site plan may be asked for');
    const { Message_en = '', Message_ar = '', Is_owner } = access;
    // A message in either language counts as a refusal, whatever Is_owner says.
    if (Message_en || Message_ar) return void message([Message_en, Message_ar]);
    const { Email_id, Name_en, Name_ar, Main_address, Mobile } = details;
    // The city's answer is kept twice: the applicant can change Is_owner, while
    // Is_registered_owner stays for NAV_RetrieveProfileDocs to compare it with.
    const request = create(SitePlanInputDTO, {
      Token,
      Parcel_id: Number(PlotNumber),
      Email_id,
      Name_en,
      Name_ar,
      Main_address,
      Mobile,
      Delivery_name: say([Name_en, Name_ar]),
      Delivery_mobile: Mobile,
      Delivery_address: Main_address,
      Is_owner,
      Is_registered_owner: Is_owner,
      ownerType: 'Land_Owned_By_Person',
    });
    open('Zenmorida.SelectSitePlanReqType', request);
  });

export const ACT_SiteplanServiceCardDetails = () => detailsOf('7000');
