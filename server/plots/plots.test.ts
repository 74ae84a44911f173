/*
 * Checks the plots feature through its exported actions and pages, the way a caller with a session
 * uses them. `ask` calls an action by its short name, and `submit` wraps the request for a site
 * plan, whose papers are made once and shared. Nothing is mocked: requests and vouchers live on in
 * the modules, so steps within a test build on the ones before, and plots and people are chosen so
 * that tests don't meet.
 */
import { expect, test } from 'vitest';
import {
  AttachementDTO,
  DocContent,
  Maps,
  Mymapresults,
  SitePlanInputDTO,
  type DocContentRoot,
  type MyMapsRoot,
  type SitePlanAccess,
  type VoucherResponse,
} from '../../src/features/plots/sitePlan/model';
import { child, children, create } from '../../src/runtime/objects';
import { createPdf } from '../documents/pdf';
import { pay, voucherNumbered } from '../payments/vouchers';
import { personNamed } from '../people';
import { HttpError, type Reply, type Request } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions, pages } from '.';

const sessionOf = (name: string) => beginSession(`the phone of ${name}`, personNamed(name));
const guest = sessionOf('nobody');
/**
 * The type argument is only a claim about the answer and isn't checked; a misspelt name fails as a
 * call of undefined.
 */
const ask = <Answer>(name: string, given: object, session: Session) => actions![`Zenmorida.${name}`]!(given, session) as Answer;

// The first case covers both the blank before the number and the padding: 162 becomes 0162, and
// with area 374 in front that makes 3740162. The others give undefined, not an error.
test.each([
  ['a title deed', 'SUB_GetParcel_TitleDeed', { Area_ID: '374', LandNumber: ' 162', SubNumber: '0' }, '3740162'],
  ['a title deed for a part of a plot', 'SUB_GetParcel_TitleDeed', { Area_ID: '374', LandNumber: '162', SubNumber: '2' }, undefined],
  ['a title deed without an area', 'SUB_GetParcel_TitleDeed', { LandNumber: '162', SubNumber: '0' }, undefined],
  ['an empty title deed', 'SUB_GetParcel_TitleDeed', { Area_ID: '374', SubNumber: '0' }, undefined],
  ['a geo-address', 'SUB_GetParcelNumber', { TolvarNumber: '1459140946' }, '2101830'],
  ['the geo-address of a sight that stands on no plot', 'SUB_GetParcelNumber', { TolvarNumber: '3012345678' }, undefined],
])('%s leads to %s', (_, name, given, plot) => expect(ask(name, given, guest)).toBe(plot));

/**
 * Has a Doc_id but no content, so it points to a paper the person has on file already; the
 * certificates below bring content and no Doc_id.
 */
const identityCard = create(AttachementDTO, { Doc_type: 11, Doc_id: 11 });
const certificate = (Doc: string) => create(AttachementDTO, { Doc_type: 14, Doc });
const signed = certificate(createPdf({ title: ['Signed', 'موقع'], number: '1', rows: [] }));
const submit = (SitePlanInput: SitePlanInputDTO, session: Session, ...Documents: AttachementDTO[]) =>
  ask<VoucherResponse>('SubmitSitePlanRequest', { SitePlanInput, Documents }, session);

test('a site plan is for people with a digital identity, and for whoever may have it', () => {
  const noura = sessionOf('noura.albahri');
  const access = (plotNumber: string, session: Session) =>
    ask<SitePlanAccess>('ACT_CheckAccessReqSitePlan', { plotNumber, token: '' }, session);
  // Owned by a person and asked for by somebody else, this form needs the identity card and the
  // no-objection certificate.
  const form = create(SitePlanInputDTO, { Parcel_id: 2101830, ownerType: 'Land_Owned_By_Person' });
  for (const stranger of [guest, sessionOf('maryam.alhashimi')]) {
    expect(access('2101830', stranger).Message_en).toContain('UAE Pass');
    expect(() => submit(form, stranger, identityCard, signed)).toThrow(HttpError);
    expect(() => ask('MF_GetMyMaps', {}, stranger)).toThrow(HttpError);
    expect(ask('MF_getUserDetails', {}, stranger)).toBeUndefined();
  }
  expect(access('2101830', noura)).toMatchObject({ Message_en: undefined, Is_owner: false });
  expect(access('999', noura).Message_en).toContain('No data found');
  expect(submit(form, noura, identityCard).Message_en).toContain('No-objection certificate');
  expect(submit(form, noura, identityCard, certificate('bm8gcGRm')).Message_en).toContain('can’t be read');
  // Ownership is checked before the papers, so the same papers now lead to a different refusal. No
  // submission in this test gets as far as creating a request.
  form.Is_owner = true;
  expect(submit(form, noura, identityCard, signed).Message_en).toContain('isn’t registered in your name');
  expect(access('8622071', sessionOf('hamad.alnakhli')).Message_en).toContain('reserved for you');
  expect(ask<DocContentRoot>('MF_GETSitePlanPDF', { reqID: '81001' }, noura)).toMatchObject({ Message_en: 'This request is not yours.' });
});

test('land is registered for people with a digital identity, whatever digits they type', async () => {
  const register = async (session: Session) => {
    // The page is given no session, only a token in its query; that is how it can tell the two
    // people apart.
    const query = new URLSearchParams({ token: ask('ACT_getArcGisToken', {}, session) });
    const request = { query, form: new URLSearchParams({ plot: '٤٦٢١٩٧٢' }), method: 'POST' } as Request;
    return ((await pages!['/plots/LandRegistration.html']!(request)) as Reply).body;
  };
  expect(await register(sessionOf('maryam.alhashimi'))).not.toContain('LR-');
  expect(await register(sessionOf('noura.albahri'))).toContain('LR-');
});

test('one form has one request with one voucher, and whoever pays it, the plan is issued', () => {
  const hamad = sessionOf('hamad.alnakhli');
  const delivery = { Delivery_name: 'Hamad', Delivery_mobile: '971510002741', Delivery_address: 'Villa 224' };
  // The delivery fields are filled in but deliverByCourier isn't set, so the first request is made
  // without a courier.
  const form = create(SitePlanInputDTO, { Parcel_id: 8622083, ownerType: 'Land_Owned_By_Person', ...delivery });
  const first = submit(form, hamad, identityCard, signed);
  expect(submit(form, hamad, identityCard, signed).Voucher_no).toBe(first.Voucher_no);
  // It is still the same object and so the same form: the request stays, while its voucher is
  // cancelled and replaced by one with the courier's fee.
  form.deliverByCourier = true;
  const second = submit(form, hamad, identityCard, signed);
  expect(second.Request_id).toBe(first.Request_id);
  expect([voucherNumbered(first.Voucher_no)!.state, second.Amount!.toFixed(2)]).toEqual(['Cancelled', '230.00']);

  // A new object is a new form, even with equal contents, and is refused because the first request
  // for this plot still waits for payment.
  const another = create(SitePlanInputDTO, { Parcel_id: 8622083, ownerType: 'Land_Owned_By_Person' });
  expect(submit(another, hamad, identityCard, signed).Message_en).toContain(`pay request ${first.Request_id}`);

  const reqID = first.Request_id;
  const plan = () => ask<DocContentRoot>('MF_GETSitePlanPDF', { reqID }, hamad);
  expect(plan().Message_en).toContain('as soon as its voucher is paid');
  expect(pay([voucherNumbered(second.Voucher_no)!], 'a friend', 'their phone')).toBe(true);
  expect(child(plan(), DocContent)!.Doc).toMatch(/^JVBERi0/);
  const maps = () => children(child(ask<MyMapsRoot>('MF_GetMyMaps', {}, hamad), Mymapresults), Maps);
  // The list must have exactly one entry, which shows that neither the repeated forms nor the
  // refused one left a request of their own.
  expect(maps()).toMatchObject([{ Request_id: reqID, Request_status: 'Issued', Payment_status: 'Paid' }]);
});
