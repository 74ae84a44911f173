/*
 * Answers the app's first steps towards a housing plot: who is signed in, whether a reference
 * number is theirs, and under which conditions and in which communities they may choose. Each step
 * looks the person up again through verifiedIn, so no step relies on an earlier one having been
 * called. Answers are built as objects that are linked to a root, and the communities carry the
 * address of the map on which the choice goes on.
 */
import * as model from '../../src/features/housing/model';
import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { verifiedIn } from '../accounts/identity';
import { officialName } from '../identityRegister';
import { floorsInWords, regulations } from '../plots/regulations';
import { answers } from '../serve';
import { speaksArabic } from '../sessions';
import { tokenFor } from '../visitors';
import { applicantWith } from './applicants';
import { hold, referenceDigits } from './facts';
import { communities } from './land';
import { accepted, inEnglish, refuse, tell } from './refusals';
import { mapAddress } from './map';

const forIdentity: Pair = [
  'This feature is available to authorized users of the digital identity',
  'هذه الميزه متاحة للمستخدمين  المعتمدين في الهوية الرقمية',
];
/**
 * Told twice in one answer: as its message, and beside the flag for replaced numbers.
 */
const replaced: Pair = [
  'This reference number has been replaced. Please take the one in our newest letter.',
  'تم استبدال هذا الرقم المرجعي. يرجى استخدام الرقم الوارد في أحدث رسالة منا.',
];

/**
 * The conditions take floors, share and setback from the regulations themselves, so the text can't
 * drift away from the rules.
 */
const { villas } = regulations;
const conditions: readonly Pair[] = [
  ['You build the home for your own family, and live in it.', 'تبني المسكن لأسرتك وتسكن فيه.'],
  ['The building work begins within two years.', 'يبدأ البناء خلال سنتين.'],
  [
    `What may be built: ${floorsInWords(villas)[0].toLowerCase()}, on up to ${villas.share}% of the plot, ${villas.setback} m from its edges.`,
    `المسموح ببنائه: ${floorsInWords(villas)[1]}، على ${villas.share}% من الأرض كحد أقصى، وعلى بعد ${villas.setback} م من حدودها.`,
  ],
  [
    `A plot that you choose on the map is held for you for ${hold.lasts} minutes. Nobody else can take it meanwhile.`,
    `تبقى قطعة الأرض التي تختارها على الخريطة محجوزة لك ${counted(hold.lasts, arabicPlurals.minute)}، ولا يمكن لغيرك حجزها خلالها.`,
  ],
  ['You can change or cancel your reservation later.', 'يمكنك تغيير الحجز أو إلغاؤه لاحقًا.'],
];

export const actions = answers(model, {
  // Answers carry their message as tell gives it; this turns such a message into its English text.
  MF_StaticError_En_Msg: ({ Msg_Ar }) => inEnglish(Msg_Ar),
  Sub_IsUAEPassUser: (_, session) => !!verifiedIn(session),
  // The token stands for the session wherever only an address is at hand, as on the map. The
  // digits go out as text, here '8'.
  SUB_GetLoginParameters: (_, session) =>
    verifiedIn(session)
      ? create(model.LoginParameters, {
          ...accepted,
          Time_out_token: tokenFor(session),
          UserName: 'city-services-app',
          RequestNumberMaxDigits: String(referenceDigits),
        })
      : refuse(model.LoginParameters, forIdentity),
  // Cut to 100 characters before it is split, which bounds the number of items; 'a,b' gives two.
  // Missing input counts as empty text and still gives one item, with an empty value.
  Act_SplitText: ({ Input = '' }) =>
    Input.slice(0, 100)
      .split(',')
      .map(Value => create(model.Item, { Value })),

  SUB_ValidateApplicant({ ReferenceNumber }, session) {
    const person = verifiedIn(session);
    const applicant = applicantWith(ReferenceNumber, person);
    // An unknown number and one that belongs to somebody else get the same empty answer, so nobody
    // can find out which numbers exist.
    if (!person || !applicant) return undefined;
    const { reference, plot, isReplaced, rejected } = applicant;
    // A replaced number comes first: its holder has to take the new one, whatever was decided
    // about the old.
    const reason = isReplaced ? replaced : rejected;
    const answer = create(model.ValidateApplicantRoot, { ...accepted, Message: reason && tell(reason) });
    const [NAME_E, NAME_A] = officialName(person);
    // The new object isn't kept in a variable because its last field ties it to the answer,
    // through which it is found. The flags are the texts 'true' and 'false'.
    create(model.ValidateApplicantParams, {
      REFERENCE_NO: reference,
      IS_REJ_REV_REF_NO: String(!!isReplaced),
      REJ_REV_REF_NO_MSG: isReplaced ? tell(replaced) : undefined,
      IS_REJECTED: String(!!rejected),
      REJECTED_MSG: rejected && tell(rejected),
      NAME_E,
      NAME_A,
      MOBILE: person.about.MobileNo,
      EMAIL: person.about.EmailID,
      PARCEL_ID: plot ? String(plot) : undefined,
      ValidateApplicantParams_ValidateApplicantRoot: answer,
    });
    return answer;
  },
  SUB_ApplicantDetails({ ReferenceNumber }, session) {
    const applicant = applicantWith(ReferenceNumber, verifiedIn(session));
    // Somebody who has a plot already still gets through, since they may want to change it.
    if (!applicant || applicant.isReplaced || applicant.rejected) return undefined;
    // Index 0 is English and 1 Arabic; each language becomes one text with a condition on every
    // line.
    const [CONDITIONS_E, CONDITIONS_A] = [0, 1].map(language => conditions.map(condition => condition[language]).join('\n'));
    const answer = create(model.ApplicantDetailsRoot, { ...accepted, CONDITIONS_E, CONDITIONS_A });
    for (const { number, name } of communities)
      create(model.Community, {
        COMMUNITY_NO: String(number),
        COMMUNITY_E: name[0],
        COMMUNITY_A: name[1],
        MapURL: mapAddress(number, tokenFor(session), speaksArabic(session)),
        Community_ApplicantDetailsRoot: answer,
      });
    return answer;
  },
});
