import { Chooser, part } from '../../../kit';
import type { ParcelDetails } from '../model';
import { DS_Communities } from './map';

/** Where the applicant looks, among the communities that they are offered. */
export const CommunityChoice = part(({ of: map, changed }: { of: ParcelDetails; changed: () => unknown }) => (
  <Chooser of={map} at="ParcelDetails_Community" from={DS_Communities(map)} label={['Change location', 'تغيير الموقع']} onChange={changed}>
    {({ COMMUNITY_E = '', COMMUNITY_A = '' }) => [COMMUNITY_E, COMMUNITY_A]}
  </Chooser>
));
