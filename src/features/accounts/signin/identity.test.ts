/*
 * Checks that the tab chosen on the sign-in screen decides whether the identity's page may still
 * open.
 */
import { expect, test } from 'vitest';
import { create, open } from '../../../runtime';
import { setTransport } from '../../../runtime/objects/actions';
import { setRootScreens, stack } from '../../../runtime/screens/stack';
import { ACT_QZLOoginShift, ACT_ShiftUAEPASS } from './entry';
import { NF_LoginUAEPASS } from './identity';
import { GluuConfiguration } from './model';

test('whoever goes back to the city’s own sign-on while the digital identity is on its way stays there', async () => {
  setTransport(async () => undefined);
  setRootScreens('Main.Landing_Page');
  const context = create(GluuConfiguration);
  const here = open('NativeMobile.GluuLogin', context);
  // Not awaited yet: the tab must change while the request is under way, as the flag is read only
  // after the answer.
  const coming = NF_LoginUAEPASS(here);
  ACT_QZLOoginShift(context);
  await coming;
  expect(stack.at(-1)).toBe(here);
  // The same call now opens the page, so the flag alone had held it back.
  ACT_ShiftUAEPASS(context);
  await NF_LoginUAEPASS(here);
  expect(stack.at(-1)!.name).toBe('Main.RedirectAppURL_UAEPAss');
});
