import { explain } from '../../../common/dialogs';
import { child, children, clock, open, say, withProgress, type Pair, type Screen } from '../../../runtime';
import { whenUncovered } from '../../../runtime/screens/stack';
import { accepted, ok, tellNotFound } from '../answers';
import {
  Community,
  DownloadDetails,
  HeldParcel,
  SUB_GeneratePdfForDevice,
  SUB_UnblockParcel,
  type ApplicantDetailsRoot,
  type Parcel,
} from '../model';
import { inTheirPlace, isHomeOpen, openHome } from '../pages';
import { showReservation } from '../reservation/existing';
import { mapOf, Nav_ParcelDetails } from './map';

const now = () => clock.now().getTime();

/** Shows a plot that is held for the applicant. The server says how much time is left; from then on the phone counts. */
export async function Sub_BlockedParcel(root: ApplicantDetailsRoot, communityNumber: string | undefined, ParcelNumber: string | undefined) {
  const {
    REFERENCE_NO: ReferenceNumber,
    AccessToken: Token,
    ValidateApplicantParams_LoginParameters: login,
  } = root.ApplicantDetailsRoot_ValidateApplicantParams!;
  const community = children(root, Community).find(({ COMMUNITY_NO }) => COMMUNITY_NO === communityNumber);
  if (!community) return tellNotFound();
  const asked = Date.now();
  const parcel = await accepted(HeldParcel({ ReferenceNumber, Token, ParcelNumber }));
  if (!parcel) return;
  Object.assign(parcel, {
    BlockedTime: parcel.BlockedTime! - (Date.now() - asked), // what the answer took is gone
    CreationDate: clock.now(),
    IsBlockedByMe: true,
    Parcel_ParcelDetails: mapOf(community),
  });
  if (!isHomeOpen()) openHome(login!);
  inTheirPlace(
    () => open(say(['Dovrela_New.Dovrela_SpecificParcelDetails_En', 'Dovrela_New.Dovrela_SpecificParcelDetails']), parcel),
    'Dovrela_New.Dovrela_ConditionScreen',
    'Dovrela_New.Dovrela_ParcelDetails',
    'Dovrela_New.Dovrela_ParcelDetails_En',
  );
}

/** Looks at another community; the plot stays held meanwhile. */
export const Act_ChangeCommunity_BlockPage = ({ ExistingParcelNumber, Parcel_ParcelDetails: map }: Parcel) =>
  Nav_ParcelDetails(map!.ParcelDetails_Community!, ExistingParcelNumber);

/** Gives a plot up, and goes back to the map of its community. Whoever has reserved it, but never heard so, keeps it and is shown that. */
export const Act_UnblockParcel = (Parcel: Parcel, told?: Pair) =>
  withProgress(async () => {
    const { ParcelNumber, Parcel_ParcelDetails: map } = Parcel;
    const { Reference_No: ReferenceNumber, AccessToken: Token } = map!;
    const released = await accepted(SUB_UnblockParcel({ ReferenceNumber, Token, ParcelNumber }));
    if (!released) return;
    if (released.IsReserved) {
      await showReservation({ REFERENCE_NO: ReferenceNumber, PARCEL_ID: ParcelNumber, AccessToken: Token });
      return void explain([`Plot ${ParcelNumber} is reserved for you already.`, `قطعة الأرض ${ParcelNumber} محجوزة لك بالفعل.`], ok);
    }
    Parcel.IsBlockedByMe = false;
    Nav_ParcelDetails(map!.ParcelDetails_Community!, 'NA');
    if (told) void explain(told, ok);
  });

/** In milliseconds. */
const timeLeft = ({ BlockedTime = 0, CreationDate }: Parcel) => Math.round(BlockedTime - (now() - CreationDate!.getTime()));
const isSet = (plot?: string) => !!plot && plot !== 'NA';

/** Goes on with the plot: from now on its time ends on the next page. */
export const Nav_ReserveParcelScreen = (Parcel: Parcel, here: Screen) =>
  withProgress(async () => {
    const { ParcelNumber, AlertTime, ExistingParcelNumber: ExistingParcel, Parcel_ParcelDetails: map } = Parcel;
    const { Reference_No: ReferenceNumber, AccessToken } = map!;
    const answer = await accepted(SUB_GeneratePdfForDevice({ ReferenceNumber, Token: AccessToken, ParcelNumber }));
    const reservation = child(answer, DownloadDetails);
    if (!reservation) return;
    Parcel.IsMoved = true;
    Object.assign(reservation, {
      AccessToken,
      AlertTime,
      BlockTime: timeLeft(Parcel),
      DownloadDetails_Parcel: Parcel,
      IsChange: isSet(ExistingParcel),
      ExistingParcel,
    });
    here.close();
    open('Dovrela_New.Dovrela_ReserveParcelScreen', reservation);
  });

/** What holds a plot for the applicant: the page that shows it, or the reservation that they are making. */
export type Holding = Parcel | DownloadDetails;
const heldBy = (holding: Holding) => (holding instanceof DownloadDetails ? holding.DownloadDetails_Parcel! : holding);
export const isOver = (holding: Holding) => !heldBy(holding).IsBlockedByMe;

/** The time has run out. What is being decided just then comes first, and nothing opens over another page: whoever comes back to this one is told then. */
export async function Act_CancelParcelOnTimeout(holding: Holding, here: Screen) {
  await whenUncovered();
  if (holding.IsMoved) return;
  const parcel = heldBy(holding);
  parcel.IsBlockedByMe = false;
  if (!here.isTop) return;
  const { ParcelNumber: number } = parcel;
  await Act_UnblockParcel(parcel, [`The time is over. Plot ${number} is free again.`, `انتهى الوقت. قطعة الأرض ${number} متاحة من جديد.`]);
}
