/*
 * Pins the exact text of both address requests, white space included, with fetch replaced so that
 * no network is needed.
 */
import { expect, test, vi } from 'vitest';
import { detailsRequest, searchRequest } from './request';

// Each fetch gets this same reply, so the token in both expected texts is 'a-token'.
vi.stubGlobal('fetch', async () => Response.json({ value: 'a-token', objects: [] }));

test('the address service gets its requests letter by letter as it knows them, whatever people type', async () => {
  expect(await searchRequest('the "Tower"\\2', 'A', '25.2,55.3')).toBe(`{
\t"InputJson": {
\t\t"searchtext": "the \\"Tower\\"\\\\2",
\t\t"lang": "A",
\t\t"currentlocation": "25.2,55.3",
\t\t"distancetype": "KM",
\t\t"level": "1",
\t\t"userid": "",
\t\t"sessionid": ""
\t\t},
\t"Token": "a-token",
\t"Remarks": ""
}`);
  // Here no space follows the colons within InputJson, unlike in the search.
  expect(await detailsRequest({ Featureclass_id: '5', Dgis_id: '2101830' })).toBe(`{
\t"InputJson": {
\t\t"featureclass_id":"5",
\t\t"dgis_id":"2101830",
\t\t"userid":"",
\t\t"sessionid":""
\t\t},
\t"Token": "a-token",
\t"Remarks": ""
}`);
});
