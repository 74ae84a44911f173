import { explain } from '../../../common/dialogs';
import { child, children, create, open, say } from '../../../runtime';
import { ok } from '../answers';
import { Community, Parcel, ParcelDetails, type ApplicantDetailsRoot } from '../model';
import { inTheirPlace } from '../pages';

/** Opens the map of the first community that the applicant is offered. */
export function Nav_MapViewScreen(ApplicantDetailsRoot: ApplicantDetailsRoot, ExistingParcelNumber = 'NA') {
  const [first] = children(ApplicantDetailsRoot, Community);
  if (first) return Nav_ParcelDetails(first, ExistingParcelNumber);
  return explain(['No community has free plots at the moment.', 'لا توجد أراضٍ متاحة في أي منطقة حاليًا.'], ok);
}

export function mapOf(ParcelDetails_Community: Community) {
  const applicant = ParcelDetails_Community.Community_ApplicantDetailsRoot?.ApplicantDetailsRoot_ValidateApplicantParams;
  return create(ParcelDetails, {
    Reference_No: applicant?.REFERENCE_NO,
    AccessToken: applicant?.AccessToken,
    CommunityEN: ParcelDetails_Community.COMMUNITY_E,
    MapURL: ParcelDetails_Community.MapURL,
    ParcelDetails_Community,
    ParcelDetails_LoginParameters: applicant?.ValidateApplicantParams_LoginParameters,
  });
}
/** Opens the map of a community, anew each time. The plot that the applicant has goes with it. */
export function Nav_ParcelDetails(community: Community, ExistingParcelNumber: string | undefined) {
  const map = mapOf(community);
  create(Parcel, { ExistingParcelNumber, Parcel_ParcelDetails: map });
  inTheirPlace(
    () => open(say(['Dovrela_New.Dovrela_ParcelDetails_En', 'Dovrela_New.Dovrela_ParcelDetails']), map),
    'Dovrela_New.Dovrela_ConditionScreen',
  );
}

/** All that the applicant is offered, this one too. */
export const DS_Communities = ({ ParcelDetails_Community }: ParcelDetails) =>
  children(ParcelDetails_Community?.Community_ApplicantDetailsRoot, Community);

/** Shows the community that the map names by now: another one, or the same as it stands now. */
export const Act_ChangeCommunity = (ParcelDetails: ParcelDetails) =>
  Nav_ParcelDetails(ParcelDetails.ParcelDetails_Community!, child(ParcelDetails, Parcel)?.ExistingParcelNumber);
export const Act_RefreshMap = Act_ChangeCommunity;
