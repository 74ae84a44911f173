import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { findPosition } from '../../common/location';
import { showDirections } from '../../common/wayThere';
import { headersWithToken, rowsFrom } from '../../common/webRequests';
import { MF_API_GATEWAY_URL } from '../../common/model';
import { ask, child, children, create, ltr, message, open, say, setting, withProgress, type Pair } from '../../runtime';
import { dial } from '../../runtime/device/addresses';
import { TolvarSearch } from '../addresses/model';
import type { BodyCode } from './bodies';
import { tellDown } from './directory';
import { Act_GetBranchApi, AllServiceBranch, BE, Branch, type BranchRoot, type Root, type Service } from './model';

/** Shows the centres that offer a service, for people whose phone can tell where they are. */
export const Nav_to_Branch = (service: Service, body: BodyCode, known: Root) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase(`${body}_Apply`, 'Parvolo', 'Home');
    if (!(await findPosition(8000, 8000))) return;
    const { ServiceId, Name, ArabicName: NameArabic } = service;
    const root = await Act_GetBranchApi({ ServiceId });
    if (!root) return tellDown();
    if (!children(root, Branch).length) return message(['Branch is not available for selected service', 'الفرع غير متوفر للخدمة المختارة']);
    Object.assign(root, { Name, NameArabic });
    Sub_UpdateBranch(root, known);
    open(say(['ParvoloModule.Parvolo_Branch', 'ParvoloModule.Parvolo_Branch_Ar']), root);
  });

/** Tells of each centre what doesn't change with the service. */
function Sub_UpdateBranch(root: BranchRoot, known: Root) {
  const all = children(child(known, BE), AllServiceBranch);
  for (const centre of children(root, Branch)) {
    const found = all.find(({ _id }) => _id === centre.Branchid);
    if (!found) continue;
    const { Opentime: OpenTime, Closetime: CloseTime, Latitude, Longitude, Contactnum: ContactNumber, TolvarNumber } = found;
    Object.assign(centre, { OpenTime, CloseTime, Latitude, Longitude, ContactNumber, TolvarNumber });
  }
}

/** Of all centres one is chosen, or none: the choice is the same in the list and on the map. */
export const OnC_SelectBranch = (chosen: Branch | undefined, root: BranchRoot) =>
  children(root, Branch).forEach(centre => (centre.IsSelected = centre === chosen));

/** Where the centres stand, and how many people wait there now: the queue's own service tells both. */
export async function Ds_MapDetails(root: BranchRoot) {
  const centres = children(root, Branch);
  const [service, headers] = await Promise.all([
    MF_API_GATEWAY_URL({ Input_Token: setting('CommonModule.PARVOLO_SERVICE_PATH') }),
    headersWithToken(),
  ]);
  const [all, offering] = await Promise.all([
    rowsFrom<{ branchId: string; lat: number; lng: number }>(`${service}getLookupData`, headers),
    rowsFrom<{ branchId: string; customersWaiting: number }>(
      `${service}getAllBranchesByService?serviceId=${centres[0]?.Serviceid}`,
      headers,
    ),
  ]);
  return all.flatMap(({ branchId, ...position }) => {
    const centre = centres.find(({ Branchid }) => Branchid === branchId);
    if (!centre) return [];
    centre.Customerswaiting = offering.find(offer => offer.branchId === branchId)?.customersWaiting ?? centre.Customerswaiting;
    return { centre, ...position };
  });
}

export async function ACT_PhonCall({ ContactNumber: number = '' }: Branch) {
  const question: Pair = [`You are going to call ${number}`, `سيتم الاتصال بالرقم ${ltr(number)}`];
  if (await ask(question, ['Confirm', 'تأكيد'])) await dial(number);
}

/** The way to a centre, where the city tells its position. */
export const wayTo = ({ Latitude, Longitude }: Pick<Branch, 'Latitude' | 'Longitude'>) =>
  Latitude && Longitude ? () => showDirections(Latitude, Longitude) : undefined;

/** Shows what stands at the centre's geo-address. */
export const Act_Tolvar = ({ TolvarNumber: TolvarNo }: Branch) =>
  open('Tolvar.TolvarSearch', create(TolvarSearch, { TolvarNo, ShowDetails: true }));
