/*
 * Checks the reporting of stray animals by calling the handler directly: what makes a report the
 * same one, and what is refused. The helper report() fills in sound values, so that a case names
 * just the field it changes.
 */
import { expect, test } from 'vitest';
import { Contact_3, ReportStray_Req } from '../../src/features/pets/stray/model';
import { create } from '../../src/runtime/objects';
import { beginSession, type Session } from '../sessions';
import { actions } from './strays';

const place = { XCoordinate: '25.3', YCoordinate: '55.4' };
const animal = { Species: 'Dog', Breed: 'Saluki', Color: 'Black', Gender: 'Unknown', TagColor: 'None', TagNumber: '0' };
function report(session: Session, photo: string, more: { MobileNo?: string; XCoordinate?: string; FoundDate?: string } = {}) {
  const { MobileNo = '971510004567', XCoordinate = place.XCoordinate, FoundDate = new Date().toISOString() } = more;
  const Root = create(ReportStray_Req, { ...animal, ...place, XCoordinate, FoundDate, ImageDataBase64: photo });
  const reporter = create(Contact_3, { FullName: 'سارة أحمد', MobileNo, Email: 'sara@example.com' });
  // A refused report comes out as undefined here, not as an error.
  return (actions['Pimzo.MF_ReportStray']!({ Root, Contact_3: reporter }, session) as { PzId: string } | undefined)?.PzId;
}

test('a report that is sent again stays one, also with a corrected number; what makes no sense is refused', () => {
  const [own, other] = [beginSession('phone of sara'), beginSession('phone of omar')];
  const first = report(own, 'a photo');
  expect(first).toMatch(/^61\d\d$/);
  // The number hangs on device and photo, so another phone number replaces the details under the
  // first one.
  expect(report(own, 'a photo', { MobileNo: '971510004568' })).toBe(first);
  expect(new Set([first, report(own, 'another photo'), report(other, 'a photo')]).size).toBe(3);
  // The year 1950 lies further back than the 30 days allowed, and a word that is no date fails the
  // same comparison.
  const senseless = [{ MobileNo: '12' }, { XCoordinate: '' }, { FoundDate: '1950-01-01' }, { FoundDate: 'soon' }];
  expect([report(own, ''), ...senseless.map(more => report(own, 'third', more))]).toEqual(Array(5).fill(undefined));
});
