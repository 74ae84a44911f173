import { IconButton, screen, WebFrame } from '../../../kit';
import { MapPage } from '../../../layouts/MapPage';
import type { ParcelDetails } from '../model';
import { CommunityChoice } from './CommunityChoice';
import { Act_ChangeCommunity, Act_RefreshMap } from './map';

/** The plots of one community. Whoever taps a free one has it held, and the map's own link shows it then. */
export default screen(function PlotMap(map: ParcelDetails) {
  return (
    <MapPage
      title={['Housing plots', 'أراضي الإسكان']}
      above={<CommunityChoice of={map} changed={() => Act_ChangeCommunity(map)} />}
      beside={<IconButton icon="refresh-cw" label={['Update', 'تحديث']} run={() => Act_RefreshMap(map)} />}
    >
      <WebFrame look="flexMain" address={map.MapURL} label={['Map of the plots', 'خريطة الأراضي']} />
    </MapPage>
  );
});
