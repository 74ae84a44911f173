/*
 * Checks the order of found applications, the shortened application number and the ticks for a
 * floor's services. The objects are made with create and tied together through their links, and
 * the second test puts its own transport in place, so that servicesOf runs through its action
 * without a server.
 */
import { expect, test } from 'vitest';
import { create } from '../../runtime';
import { setTransport } from '../../runtime/objects/actions';
import { ACT_GetDisplayAppID, GetSearchedApplication } from './applications/applications';
import { App_AllInfo, App_Application } from './applications/model';
import { servicesOf } from './buildings/buildings';
import { Building_JsonObject, FloorService__Services, FoorService_details } from './buildings/model';

test('applications that aren’t approved yet come first, then the newest approvals', () => {
  const found = create(App_Application);
  const listed = (AppId: string, approved?: string, ApplicationId?: number) =>
    create(App_AllInfo, {
      AppId,
      ApplicationId,
      ApprovalDate: approved ? new Date(approved) : undefined,
      App_AllInfo_App_Application: found,
    });
  // The dates put BP-9A last; the other three approved ones share a day, so AppId decides
  // downwards, and ApplicationId between the two BP-2C.
  listed('BP-9A', '2026-01-01');
  listed('BP-1B', '2026-03-01');
  listed('BP-2C', '2026-03-01', 1);
  listed('BP-2C', '2026-03-01', 2);
  listed('BP-3D');
  listed('BP-4E');
  // The id is appended to tell the equal numbers apart: BP-2 with id 2 reads 'BP-22'.
  const order = GetSearchedApplication(found).map(({ AppId, ApplicationId = '' }) => ACT_GetDisplayAppID(AppId) + ApplicationId);
  expect(order).toEqual(['BP-4', 'BP-3', 'BP-22', 'BP-21', 'BP-1', 'BP-9']);
  expect(['X', '', undefined].map(ACT_GetDisplayAppID)).toEqual(['', '', '']);
});

test('with status 8 a floor has neither fire protection nor cameras; one without known services keeps an empty line', async () => {
  const floors = [7, 8, 7].map((Status, place) => create(FoorService_details, { FloorName: `Floor ${place}`, Status }));
  // The third floor gets no services. Internet and Electricity are left unset, and the expected
  // ticks show that they read as false.
  for (const floor of floors.slice(0, 2))
    create(FloorService__Services, { Fire: true, Camera: true, Water: true, FloorService__Services_FoorService_details: floor });
  setTransport(async () => floors);
  expect((await servicesOf(create(Building_JsonObject, { BuildingId: 57 }))).of).toEqual([
    { name: 'Floor 0', ticks: [true, true, false, false, true] },
    { name: 'Floor 1', ticks: [false, false, false, false, true] },
    { ticks: [] },
  ]);
});
