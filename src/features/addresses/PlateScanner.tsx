/*
 * Binds the scanned code to the input of one inputScanner object and hands that same object, with
 * what ScanPage passes to run, to ACT_NavigationFromScanner.
 */
import { inputScanner } from '../../common/model';
import { part, useNew } from '../../kit';
import { ScanPage } from '../../layouts/ScanPage';
import { create } from '../../runtime';
import { bind } from '../../widgets/widget';
import { ACT_NavigationFromScanner } from './scanner';

/** Reads the code on the plate beside a door. */
export default part(function PlateScanner() {
  const plate = useNew(() => create(inputScanner));
  return (
    <ScanPage title={['Tolvar Scanner', 'رقم Tolvar']} code={bind(plate, 'input')} run={here => ACT_NavigationFromScanner(plate, here)} />
  );
});
