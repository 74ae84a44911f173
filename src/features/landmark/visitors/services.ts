/*
 * Loads the landmark's services in the user's language and hides from the screens that the two
 * editions have different types. inOwnLanguage brings the edition; bannerOf and servicesIn go down
 * from it to its parts, while NAV_TermsCond_Visitor climbs from a service back up to it. The
 * branches tell the editions apart by class, so a new edition type needs a branch in each of them.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { share } from '../../../common/sharing';
import { child, children, open, say, setting } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { fullAddress } from '../../../runtime/server/connection';
import { requireAnswer } from '../requireAnswer';
import * as tree from './model';

export type Service = tree.JsonObject_Result_Visitor | tree.Visitor_JsonObject_Ar;
type Edition = tree.Value_3 | tree.Visitor_Value_Ar;

export const ACT_VisitorValue_Microflow = () => tree.ACT_Visitor();
export async function ACT_Visitor_Ar_CallMF() {
  SUB_SetScreenName_Firebase('Visitor_Banner', 'Varno_Frame', 'Services');
  // The Arabic action answers with a root that wraps the edition, so one step down is needed. The
  // English one answers with the edition itself.
  return child(await tree.MF_CallRest_Visitor_Ar(), tree.Visitor_Value_Ar);
}
/**
 * The pair holds the functions, not their results: say picks one and the last pair of brackets
 * calls it. Calling them inside the pair would send both requests each time.
 */
export const inOwnLanguage = async () =>
  requireAnswer(await say<() => Promise<Edition | undefined>>([ACT_VisitorValue_Microflow, ACT_Visitor_Ar_CallMF])());

/**
 * The banner points to its edition and not the other way round, so it is looked up as a child.
 */
export const bannerOf = (edition: Edition) =>
  edition instanceof tree.Value_3 ? child(edition, tree.Page_banner_Visitor) : child(edition, tree.Visitor_Page_banner_Ar);
export const servicesIn = (edition: Edition): Service[] =>
  edition instanceof tree.Value_3
    ? children(child(edition, tree.Results_3), tree.JsonObject_Result_Visitor)
    : children(child(edition, tree.Visitor_Results_Ar), tree.Visitor_JsonObject_Ar);

/**
 * The service goes along as the argument of the screen that opens.
 */
export const ACT_ServiceDetailPage = (service: Service) =>
  open(say(['Varno_Frame.VisitorServiceDetail_Page', 'Varno_Frame.VisitorServiceDetail_Page_Ar']), service);

/** What there is to say of a service, piece by piece. */
export async function Act_SplitDescription({ Descriptions }: Service) {
  // Without an answer the description counts as having no pieces.
  const pieces = (await tree.Act_SplitText({ Input: Descriptions })) ?? [];
  // The pieces are put in order by Index, so 2, 0, 1 becomes 0, 1, 2. A missing Index counts as 0
  // and a missing Value as empty text. toSorted works on a copy and leaves the answer's own array
  // as it was.
  return pieces.toSorted((one, other) => (one.Index ?? 0) - (other.Index ?? 0)).map(({ Value = '' }) => Value);
}
export function NAV_TermsCond_Visitor(service: Service) {
  // Follows the references upwards, from service to results to edition. A gap anywhere on the way
  // gives undefined instead of an exception.
  const edition =
    service instanceof tree.JsonObject_Result_Visitor
      ? service.JsonObject_Result_Visitor_Results_3?.Results_3_Value_3
      : service.Visitor_JsonObject_Ar_Visitor_Results_Ar?.Visitor_Results_Ar_Visitor_Value_Ar;
  return openAddress(edition?.Terms_conditions);
}

/** Shares the page on which the landmark tells of its services. */
export async function ACT_VarnoFrame_Share() {
  const address = setting(say(['CommonModule.VisitorService_Eng', 'CommonModule.VisitorService_Ar']));
  const text = say(['Visitor service: ', 'خدمة الزوار: ']);
  // With an address set, the text and the address go out on two lines; without one, the text goes
  // alone.
  await share(address ? `${text}\n${fullAddress(address)}` : text, ['The address has been copied.', 'تم نسخ العنوان.']);
}
