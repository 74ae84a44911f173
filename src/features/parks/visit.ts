import { say } from '../../runtime';
import { dial } from '../../runtime/device/addresses';
import { Acf_En } from './model';
import type { Details } from './editions';
import { showWay } from './navigation';

// What a park's page does. Its two parts fold and unfold under their headings.

export const Enable_disableInformation = (details: Details) => void (details.IsInformation = !details.IsInformation);
export function ACT_enableAttractions(details: Details) {
  if (details instanceof Acf_En) details.isAttractionsFacility = !details.isAttractionsFacility;
  else details.IsAttraction = !details.IsAttraction;
}

export const loc_2 = ({ Latitude = '', Longitude = '' }: Details) => showWay(Latitude, Longitude, say(['Plan your visit', 'خطط لزيارتك']));

/** The number to dial: what follows it is for the person who answers. */
export const numberIn = (contact = '') => contact.split('(Ext:')[0]!.trim();
export function Call({ Emergency_contact }: Details) {
  const number = numberIn(Emergency_contact);
  if (!number) throw new Error('The park has no telephone number');
  return dial(number);
}
