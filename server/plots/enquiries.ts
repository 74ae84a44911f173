/*
 * Lists the trade activities allowed on a plot and files a person's question about a plot as a
 * ticket. The second action remembers in `asked` which form led to which ticket, so a form that is
 * sent again rewrites its ticket instead of filing another.
 */
import * as model from '../../src/features/plots/activities/model';
import type { Pair } from '../../src/runtime/language';
import { longest } from '../../src/features/plots/limits';
import { create } from '../../src/runtime/objects';
import { verifiedIn } from '../accounts/identity';
import { plotCalled } from '../maps/ground/plots';
import { fileRequest } from '../requests/filing';
import type { Ticket } from '../requests/tickets';
import { answers, HttpError } from '../serve';
import { belongings } from '../sessions';
import { activitiesOn } from './activities';
import { noDataFor } from './land';

/** What the forms of a person have led to: one that comes again is the same. */
const asked = belongings(() => new Map<string, Ticket>());
/** As many questions as a person may leave for the city to answer. */
const most = 20;

const ofCity: Pair = ['This plot belongs to the city. Nobody may trade here.', 'قطعة الأرض هذه تابعة للمدينة، ولا يُسمح فيها بأي نشاط تجاري.'];

/** A text that comes as a JSON string. */
function textIn(json = '', longest: number) {
  // A missing text fails in JSON.parse like a broken one, and both end in the same 400 as a blank,
  // overlong or non-string value. In here `longest` is the parameter, not the imported table of
  // limits.
  try {
    const text: unknown = JSON.parse(json);
    if (typeof text === 'string' && text.trim() && text.length <= longest) return text;
  } catch {
    // no text
  }
  throw new HttpError(400);
}

export const actions = answers(model, {
  ACT_MFGetLandActivity({ plotNumber = '', SearchText }) {
    const plot = plotCalled(plotNumber);
    // Asked without the search text, so only a plot with no activities at all is an exception; a
    // search that finds nothing gets a normal answer with an empty list.
    if (!plot || !activitiesOn(plot).length) {
      const [Message, Message_ar] = plot ? ofCity : noDataFor(plotNumber);
      return create(model.LandActivity_root, { Is_exception: true, Message, Message_ar });
    }
    const answer = create(model.LandActivity_root);
    const response = create(model.LandActivity_response, { LandActivity_response_LandActivity_root: answer });
    const activities = create(model.Activities, { Activities_LandActivity_response: response });
    for (const { code, name } of activitiesOn(plot, SearchText))
      create(model.LandActivity, { ACTIVITY_CODE: code, DESC_E: name[0], DESC_A: name[1], LandActivity_Activities: activities });
    return answer;
  },

  /** The answer comes to the person like that to any request: by its number, on their dashboard. */
  ACT_MF_SubmitEnq({ PlainString, plotNumber, Form = '' }, session) {
    const person = verifiedIn(session);
    const plot = plotCalled(plotNumber);
    if (!person || !plot || !Form) throw new HttpError(403);
    const tickets = asked(session);
    // Only a new form counts against the limit: with 20 tickets, a known form may still be sent
    // again, while a twenty-first is refused.
    if (!tickets.has(Form) && tickets.size >= most)
      return create(model.EnquiryResult, { Is_exception: true, Message_ar: 'لديك استفسارات كثيرة لم يُرد عليها بعد.' });
    // Both texts are checked before fileRequest runs, so a bad one throws without leaving a ticket
    // behind.
    const Description = [
      `Plot ${plot.number}`,
      textIn(PlainString?.first, longest.subject),
      textIn(PlainString?.second, longest.message),
    ].join('\n');
    const { FullName = '', MobileNo = '' } = person.about;
    const contact = { name: FullName.replaceAll(',', ' '), mobile: MobileNo };
    const ticket = tickets.get(Form) ?? fileRequest('7002', session, contact);
    tickets.set(Form, ticket);
    // Runs for known tickets too, so the latest text replaces the earlier one under the same
    // ticket.
    ticket.about = { Description, attachments: [], contact };
    return create(model.EnquiryResult);
  },
});
