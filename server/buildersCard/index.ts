/*
 * Issues builder's cards and lists the offers that go with them. The form is first filled with the
 * applicant's name and mobile number; once that number is proved, the second step checks
 * everything again, finds or makes the card, mails it and ties it to the session. After that the
 * card can be shown or downloaded from there. What has been mailed is remembered for ten minutes,
 * so a repeated request does no harm.
 */
import dayjs from 'dayjs';
import { isEmail } from '../../src/common/patterns';
import * as model from '../../src/features/buildersCard/model';
import { clock } from '../../src/runtime/clock';
import { ltr } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { internals } from '../../src/runtime/objects/types';
import { hasProved } from '../accounts/mobile';
import { drawingUrl } from '../drawings';
import { holderOfCard, type CardHolder } from '../identityRegister';
import { mayWriteTo, send } from '../outbox';
import { answers, HttpError } from '../serve';
import type { Session } from '../sessions';
import { ExpiringMap } from '../expiringMap';
import { cardFor, cardOf, issueTo, onPaper, type IssuedCard } from './cards';
import { adultAt, categories } from './offers';

/**
 * The form leaves out the first three digits: 199012345671 is looked up as 784199012345671.
 */
const applicantOf = ({ EmiratesIDBlock2, DOB: born, gender }: model.Trevik_Login, session: Session) =>
  holderOfCard({ number: `784${EmiratesIDBlock2}`, born, gender: gender === 'Male' ? '1' : '2' }, session);
const nameOf = ({ firstName, lastName }: CardHolder) => [`${firstName[0]} ${lastName[0]}`, `${firstName[1]} ${lastName[1]}`] as const;
/**
 * Whoever reaches the age today is already let in, as only a later moment is refused.
 */
const isEligible = ({ isCitizen, born }: CardHolder) => isCitizen && !dayjs(born).add(adultAt, 'year').isAfter(clock.now());

/** The forms that have just led to a card, with the address it went to: one that comes again, because its answer got lost, sends no second mail. */
const served = new ExpiringMap<true>(10 * 60_000);

export const actions = answers(model, {
  CAL_GetEmiratesDetails({ Trevik_Login: form }, session) {
    if (!form) throw new HttpError(400);
    const holder = applicantOf(form, session);
    // Without a holder both names become undefined, which clears those of an earlier attempt.
    [form.name, form.nameAr] = holder ? nameOf(holder) : [];
    // A child or a foreigner gets a name but no number, so no code can go out to them.
    form.mobile = holder && isEligible(holder) ? holder.mobile : undefined;
  },

  ProcessCard_Generation({ Trevik_Login: form }, session) {
    // Looked up anew: the name and number that the form brings back are not relied on.
    const holder = form && applicantOf(form, session);
    if (!holder || !isEligible(holder) || !isEmail(form.EmailID)) throw new HttpError(400);
    // Proof must be for the number in the register, and in this session.
    if (!hasProved(session, holder.mobile)) throw new HttpError(403);
    const card = cardFor(holder.card, nameOf(holder));
    // A corrected address makes a new key, so the mail goes out again, while the same form and
    // address send nothing.
    const sending = `${form[internals].id} ${form.EmailID}`;
    if (!served.get(sending)) {
      // Asked before the form is marked as served, so that a refused one can be sent again later.
      // The card made above keeps its number until then.
      if (!mayWriteTo([form.EmailID!], session.device)) throw new HttpError(429);
      served.set(sending, true);
      sendCard(card, form.EmailID!);
    }
    // Also done on a repeat, when no mail is sent.
    issueTo(session, card);
    return shown(card);
  },
  GetCard(_, session) {
    const card = cardOf(session);
    // Without a card the answer is undefined, not an error.
    return card && shown(card);
  },
  Download_File(_, session) {
    const card = cardOf(session);
    return card && onPaper(card);
  },

  MF_TrevikOffer_CallAPI: () =>
    categories.map(({ name, picture, offers }) => {
      // Made before its offers, since each of them points to it. A category may lack a name, but
      // an offer must have a title.
      const category = create(model.Category_JsonObject, { Name: name?.[0], NameAr: name?.[1], Background_image: drawingUrl(picture) });
      for (const { title, percent, telephone } of offers)
        create(model.OfferList_JsonObject, {
          Title: title[0],
          TitleAr: title[1],
          Telephone_number: telephone,
          Discount_rate_percent: String(percent),
          OfferList_JsonObject_Category: category,
        });
      return category;
    }),
});

const shown = ({ number, holder }: IssuedCard) => create(model.Cards, { Number: number, HolderEn: holder[0], HolderAr: holder[1] });
const sendCard = ({ number, holder }: IssuedCard, to: string) =>
  send({
    by: 'mail',
    to,
    subject: ['Your builder’s card', 'بطاقة البناء'],
    text: [
      `${holder[0]}, your builder’s card has the number ${number}. Show it before you pay. Attached: builders-card-${number}.pdf`,
      `${holder[1]}، رقم بطاقة البناء الخاصة بك هو ${number}. أبرزها قبل الدفع. المرفق: ${ltr(`builders-card-${number}.pdf`)}`,
    ],
  });
