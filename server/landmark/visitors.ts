/*
 * Answers the app's calls about visitor services at the landmark and serves two small pages, the
 * list of services and the terms. Texts come as pairs, and the English and Arabic actions each
 * pick one half to build linked model objects. The form action checks a request, recognises what
 * the device has sent already, mails what is new and answers with a status.
 */
import { isBlank, isEmail, isMobile, isName } from '../../src/common/patterns';
import * as model from '../../src/features/landmark/visitors/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { drawingUrl } from '../drawings';
import { send } from '../outbox';
import { page, sayIn } from '../page';
import { answers, type Feature, type Page } from '../serve';
import { belongings } from '../sessions';
import { markOf } from '../expiringMap';
import * as facts from './facts';
import { services } from './services';

const path = '/sites/frame/visitors';
const banner = (half: 0 | 1) => ({ Title: facts.name[half], Image: drawingUrl('frame') });
const servicesIn = (half: 0 | 1) =>
  services.map(({ id, name, picture, about }) => ({
    _id: id,
    Title: name[half],
    Image: picture,
    Descriptions: about.map(line => line[half]).join('\n'),
  }));

function inEnglish() {
  const value = create(model.Value_3, { Terms_conditions: `${path}/terms?lang=en` });
  // Children name their parent, so the value has to exist before the banner and the results, and
  // the results before the services.
  create(model.Page_banner_Visitor, { ...banner(0), Page_banner_Visitor_Value_3: value });
  const results = create(model.Results_3, { Results_3_Value_3: value });
  for (const service of servicesIn(0))
    create(model.JsonObject_Result_Visitor, { ...service, JsonObject_Result_Visitor_Results_3: results });
  return value;
}
/**
 * The Arabic model has a root above the value, so the root is returned here, while inEnglish
 * returns the value itself.
 */
function inArabic() {
  const root = create(model.Visitor_Root_Ar);
  const value = create(model.Visitor_Value_Ar, { Terms_conditions: `${path}/terms?lang=ar`, Visitor_Value_Ar_Visitor_Root_Ar: root });
  create(model.Visitor_Page_banner_Ar, { ...banner(1), Visitor_Page_banner_Ar_Visitor_Value_Ar: value });
  const results = create(model.Visitor_Results_Ar, { Visitor_Results_Ar_Visitor_Value_Ar: value });
  for (const service of servicesIn(1))
    create(model.Visitor_JsonObject_Ar, { ...service, Visitor_JsonObject_Ar_Visitor_Results_Ar: results });
  return root;
}

/** What a device has asked for: who sends the very same request again, because no answer came, has sent it once. */
const asked = belongings(
  () => new Map<string, number>(),
  ({ device }) => device,
);
/**
 * A device's map holds at most 50 requests, each for a day: a 51st different one within that time
 * is answered 429.
 */
const most = 50;
const day = 24 * 60 * 60_000;

function answerWith(Status: number, Flag: string) {
  const root = create(model.VisitorForm_Root, { Status });
  create(model.VisitorForm_Results, {
    Flag,
    VisitorForm_Results_VisitorForm_Value: create(model.VisitorForm_Value, { VisitorForm_Value_VisitorForm_Root: root }),
  });
  return root;
}

export const actions = answers(model, {
  ACT_Visitor: inEnglish,
  MF_CallRest_Visitor_Ar: inArabic,
  // Blank lines are left out but still counted: "a\n\nb" gives items with Index 0 and 2.
  Act_SplitText: ({ Input = '' }) =>
    Input.split('\n').flatMap((line, Index) => (isBlank(line) ? [] : [create(model.SplitItem, { Index, Value: line.trim() })])),

  MF_VisitorForm_CallREST({ id, Name, Email, Phone, Comment = '' }, session) {
    const service = services.find(each => each.id === id);
    if (!service || !isName(Name) || !isEmail(Email) || !isMobile(Phone) || isBlank(Comment)) return answerWith(400, 'invalid');
    const requests = asked(session);
    // The comment is trimmed here, so a request that differs only in spaces around it counts as
    // the same.
    const request = markOf([id, Name, Email, Phone, Comment.trim()].join('\n'));
    // Old requests go first, so that they neither pass for a repeat nor count towards the limit.
    for (const [old, at] of requests) if (at < Date.now() - day) requests.delete(old);
    // This stands before the limit, so a repeat is still answered with success when the device has
    // used up its 50.
    if (requests.has(request)) return answerWith(200, 'success');
    if (requests.size >= most) return answerWith(429, 'too many');
    requests.set(request, Date.now());
    send({ by: 'mail', to: 'frame@city.example', subject: service.name, text: `${Name}, ${Email}, ${Phone}\n\n${Comment}` });
    return answerWith(200, 'success');
  },
});

/** The landmark's own site. */
const site =
  (title: Pair, lines: readonly Pair[]): Page =>
  ({ query }) => {
    // The language is read at each request, so one page serves both settings below.
    const say = sayIn(query.get('lang'));
    return page(say, title, `<h1>${say(title)}</h1><ul>${lines.map(line => `<li>${say(line)}</li>`).join('')}</ul>`);
  };
export const pages: Feature['pages'] = {
  [path]: site(
    ['Services for visitors of Varno Frame', 'خدمات زوار برواز فارنو'],
    services.map(({ name }) => name),
  ),
  [`${path}/terms`]: site(
    ['Terms and conditions', 'الشروط والأحكام'],
    [
      ['We answer within two working days.', 'نرد خلال يومي عمل.'],
      ['We use your details for this request only.', 'نستخدم بياناتك لهذا الطلب فقط.'],
      ['A visit for a group counts once we have confirmed it.', 'تعد زيارة المجموعة مؤكدة بعد موافقتنا عليها.'],
    ],
  ),
};
export const settings = { 'CommonModule.VisitorService_Eng': `${path}?lang=en`, 'CommonModule.VisitorService_Ar': `${path}?lang=ar` };
