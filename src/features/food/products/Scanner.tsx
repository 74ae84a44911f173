/*
 * Lets one scanning page serve both registers. The code goes into the scanner's input, and the
 * handler that fits the scanner's class closes the page and starts the lookup.
 */
import { inputScanner } from '../../../common/model';
import { screen } from '../../../kit';
import { ScanPage } from '../../../layouts/ScanPage';
import { bind } from '../../../widgets/widget';
import { ACT_Food_SaveScannedValue_2, ACT_SaveScannedValue } from './lookup';
import { FoodScanner } from './model';
import { belvori, foodInquiry } from './titles';

/** The camera reads the barcode of a product, and its register is asked. */
export default screen(function Scanner(scanner: inputScanner) {
  // FoodScanner extends inputScanner, so only the subclass can be tested for.
  const isFood = scanner instanceof FoodScanner;
  const read = isFood ? ACT_Food_SaveScannedValue_2 : ACT_SaveScannedValue;
  return <ScanPage canType title={isFood ? foodInquiry : belvori} code={bind(scanner, 'input')} run={here => read(scanner, here)} />;
});
