/*
 * Keeps the family members of a subscription: adding and removing them on the server, checking
 * their details and counting what they cost. Members hang on a SubscriptionMember_Root, through
 * which they are all found again. ACT_ShowFinal closes the step by checking everybody, storing
 * fees and turning the flags. It needs form.Year, which ACT_ShowFamily in the holder step has set,
 * because children's fees depend on it.
 */
import { cardDigits, isBlank, isFine, isIdentityCard, required } from '../../../common/forms';
import { children, create, withProgress, type Pair } from '../../../runtime';
import { formatCardNumber, partsOf, wrongCard } from '../../../common/person';
import { extraFee, totalFee, yearlyFee } from './fees';
import { cutCard } from './holder';
import {
  ACT_AddMember,
  ACT_DeleteMember,
  Context_SubscriptionMember,
  SubscriptionMember_Root,
  type Context_SubscriptionDetails,
} from './model';

type Member = Context_SubscriptionMember;

export const DS_CreateMemberRoot = () => create(SubscriptionMember_Root);
export const GetMenderList = (SubscriptionMember_Root: SubscriptionMember_Root) =>
  children(SubscriptionMember_Root, Context_SubscriptionMember);
/** Whose answer got lost: the server may have added them, so they are the ones who are added again. */
const unheard = new WeakMap<SubscriptionMember_Root, Member>();
/**
 * The member is remembered before the request and forgotten after it. If the request throws, the
 * delete is not reached, so the next call sends the same object instead of creating a second one.
 */
export async function AddBookingPerson(SubscriptionMember_Root: SubscriptionMember_Root) {
  const SubscriptionMember = unheard.get(SubscriptionMember_Root) ?? create(Context_SubscriptionMember, { EmiratesId1: '784' });
  unheard.set(SubscriptionMember_Root, SubscriptionMember);
  await withProgress(() => ACT_AddMember({ SubscriptionMember, SubscriptionMember_Root }));
  unheard.delete(SubscriptionMember_Root);
}
export const RemoveBookingPerson = (SubscriptionMember: Member) => withProgress(() => ACT_DeleteMember({ SubscriptionMember }));

/**
 * Each check gives false for a field that is fine, or else the text to show. The keys are the
 * field names themselves, so a new entry is checked by ACT_ShowFinal without further changes.
 */
const wrong = {
  fullName: ({ fullName }) => isBlank(fullName) && required,
  EmiratedIDBlock2: ({ EmiratedIDBlock2 }) =>
    !EmiratedIDBlock2 ? required : !isIdentityCard(formatCardNumber(EmiratedIDBlock2.trimEnd())) && wrongCard,
  Relationship: ({ Relationship }) => !Relationship && required,
} satisfies { [at in keyof Member & string]?: (member: Member) => Pair | false };
type Asked = keyof typeof wrong;

/**
 * Stays silent until ACT_ShowFinal has refused the member, so nobody is corrected while still
 * typing for the first time.
 */
export function checkAgain(member: Member, at: Asked) {
  if (member.HasError) isFine(member, at, wrong[at](member));
}
export function changeCard(member: Member) {
  member.EmiratedIDBlock2 = cardDigits(member.EmiratedIDBlock2);
  checkAgain(member, 'EmiratedIDBlock2');
}

/** Goes on from the family to the fees, when everybody's details are right. */
export function ACT_ShowFinal(form: Context_SubscriptionDetails, SubscriptionMember_Root: SubscriptionMember_Root) {
  const members = GetMenderList(SubscriptionMember_Root);
  cutCard(form);
  for (const member of members) {
    // HasError has to be set before the next line, as checkAgain does nothing without it. That
    // line then goes through all the fields, not just the first wrong one.
    member.HasError = Object.values(wrong).some(check => check(member));
    (Object.keys(wrong) as Asked[]).forEach(at => checkAgain(member, at));
    if (member.HasError) continue;
    // Cannot be missing here: the check has refused an empty number, and members with errors were
    // skipped above.
    const digits = member.EmiratedIDBlock2!.trimEnd();
    [member.EmiratesId2, member.EmiratesId3, member.EmiratesId4] = partsOf(digits);
    member.EmiratesID = formatCardNumber(digits);
    ACT_AddFees(member, form.Year);
  }
  // Decided after the loop, so that the errors of all members show at once. With no members
  // nothing is wrong, and the holder goes on alone for 320.
  form.MemberHasError = members.some(({ HasError }) => HasError);
  if (form.MemberHasError) return;
  Object.assign(form, {
    ShowFinal: true,
    ShowFamilySection: false,
    MemberCount: members.length,
    TotalFees: feesFor(form, SubscriptionMember_Root),
  });
}
export const ACT_GetMemberList = GetMenderList;

/** Nothing as long as nobody knows who they are, and how old. */
function extraFor({ Relationship, EmiratedIDBlock2 = '' }: Member, year = 0) {
  // A companion pays the same at any age and so needs no card number for it; everybody else needs
  // a valid one.
  const isKnown = Relationship === 'Companion' || isIdentityCard(formatCardNumber(EmiratedIDBlock2.trimEnd()));
  // The first four digits typed are the year of birth: 2018 in the year 2024 makes 6, and a son
  // then costs 60. Without a year the age comes out negative, which costs nothing for a child.
  return Relationship && isKnown ? extraFee(Relationship, year - Number(EmiratedIDBlock2.slice(0, 4))) : 0;
}
export function ACT_AddFees(member: Member, year: number | undefined) {
  member.ExtraFee = extraFor(member, year);
}
/** What the subscription costs with everybody who is in it by now. */
export const feesFor = ({ Year }: Context_SubscriptionDetails, root: SubscriptionMember_Root) =>
  totalFee(GetMenderList(root).map(member => extraFor(member, Year)));

/**
 * Hands back the form itself, not a copy.
 */
export const ACt_ShowVisitorDetails = (form: Context_SubscriptionDetails) => form;
/**
 * The members stay as they are. TotalFees falls back to the holder's share until ACT_ShowFinal
 * counts again.
 */
export const ACT_GoBackToEdit = (form: Context_SubscriptionDetails) =>
  void Object.assign(form, { ShowFinal: false, ShowFamilySection: true, TotalFees: yearlyFee });
