/*
 * Tests attachments, the geo-address number and the look-up of near buildings on real request
 * records. The first two tests go through a stubbed fetch that answers from one shared object, so
 * a test sets or deletes an entry to change what the server does. The third sets a transport of
 * its own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { create, registerTypes } from '../../runtime/objects';
import { setTransport } from '../../runtime/objects/actions';
import { questions } from '../../runtime/screens/messages';
import * as model from './model';
import * as places from './place/model';
import { Get_TolvarDropDown, isServed, NF_TolvarValidation, SelectTolvarFromArray } from './place/geoAddress';
import { NF_AttachmentArray, NF_DEL_Attachments, NF_RET_Attachments, NF_SaveAttachments } from './problem/photos';

registerTypes(model, places);

/** What the server answers to an action; without an answer the call fails. */
const answers: Record<string, unknown> = {};
// The action is what follows the last dot of the path. An entry of null is an answer with nothing
// in it, while a missing entry makes the call throw.
vi.stubGlobal('fetch', async (path: string) => {
  const action = path.split('.').at(-1)!;
  if (!(action in answers)) throw new Error('The server is away');
  return Response.json({ value: answers[action], objects: [] });
});
// Answers and messages are shared by the tests, so both are emptied before each one.
beforeEach(() => {
  for (const action in answers) delete answers[action];
  questions.clear();
});
/**
 * The quotes in the file name show whether it is escaped when sent.
 */
const picked = (more = {}) => create(model.Root, { base64: 'AAAA', ImageName: 'bin "1".jpg', ...more });
const said = () => questions.map(({ text }) => text[0].trim());

test('ten photos go with a request, each as the city takes it; one that nobody could look at stays', async () => {
  const request = picked({ ServiceId: '18' });
  // Nothing is awaited between the calls: ten photos are in place before the first check has
  // failed, and the eleventh call brings the message.
  for (let i = 0; i < 11; i++) void NF_SaveAttachments(request);
  await vi.waitFor(() => expect(said()).toEqual(['Maximum 10 attachments allowed']));
  const [first, second, ...others] = NF_RET_Attachments(request);
  // Eight of the ten are removed, which leaves two to compare as text.
  others.forEach(NF_DEL_Attachments);
  const one = '{"FileName":"bin \\"1\\".jpg",\n"PhysicalFileName":"bin \\"1\\".jpg",\n"base64String":"AAAA"}';
  expect(NF_AttachmentArray(NF_RET_Attachments(request))).toBe(`${one},${one}`);
  expect([first, second].map(photo => photo!.Garbage_List)).toEqual([undefined, undefined]);
});

test('a number can be typed whatever the server says; a look-up that fails leaves the choice as it was', async () => {
  const request = create(model.Root, { Tolvar: '2229640810', AreaId: 118, Location: 'Acacia Street' });
  const [other] = await Get_TolvarDropDown(request);
  expect(other!.TolvarNo).toBe('Other');
  const near = create(places.NewTolvarDropdown_copy, { TolvarNo: '3788340884' });
  await expect(SelectTolvarFromArray(near, request)).rejects.toThrow();
  // Now the look-up succeeds but finds nothing. It no longer throws, and the request must still
  // keep its number, area and street.
  answers.GetTolvarDetails = null;
  await SelectTolvarFromArray(near, request);
  expect([request.Tolvar, request.AreaId, request.Location]).toEqual(['2229640810', 118, 'Acacia Street']);

  await SelectTolvarFromArray(other!, request);
  expect([request.IsOther, request.Tolvar, request.AreaId]).toEqual([true, '', 0]);
  request.Tolvar = '123';
  // An empty answer means the number is unknown: the person is told, and what they typed stays in
  // the field.
  answers.MF_TolvarValidation = null;
  await NF_TolvarValidation(request);
  expect([said().at(-1), request.Tolvar]).toEqual(['Invalid Tolvar Number!!', '123']);

  // A good number whose place didn't come isn't taken: the request would go to the place before.
  answers.MF_TolvarValidation = { COMMUNITY_NUM: '118', EMIRATE_E: 'VARNO' };
  // The number itself passes here, but the look-up of its place fails again.
  delete answers.GetTolvarDetails;
  await expect(NF_TolvarValidation(request)).rejects.toThrow();
  expect(isServed(request)).toBe(false);
});

test('the buildings to choose from stand around the place of this request, whatever another one has asked for since', async () => {
  const device = { place: '' };
  setTransport(async (name, given) => {
    if (name.endsWith('MF_GetNearestTolvarArrayFromXY')) device.place = (given as { coordinateX: string }).coordinateX;
    else return [create(places.NewTolvarDropdown_copy, { TolvarNo: device.place })];
  });
  const [request, other] = ['25.1', '25.3'].map(Location_X => create(model.Root, { Location_X }));
  const nearest = async (to: model.Root) => (await Get_TolvarDropDown(to))[0]!.TolvarNo;
  // The calls run one after another. By the third, the remembered place is 25.3, so the first
  // request gets 25.1 again only if its own place is sent anew.
  expect([await nearest(request!), await nearest(other!), await nearest(request!)]).toEqual(['25.1', '25.3', '25.1']);
});
