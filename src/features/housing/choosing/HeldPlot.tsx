/*
 * Shows a held plot on a map, with its area, the time left and the ways on from here. Cancelling
 * gives the plot up through Act_UnblockParcel, choosing it goes on to the reservation, and picking
 * another community opens that map while the hold stays. Sub_BlockedParcel has to fill in the plot
 * before this opens: the map, the start time and the hold flag are set there, and the community
 * chooser and both buttons rely on the map.
 */
import { Button, screen } from '../../../kit';
import { Entries, Entry, NextStep } from '../../../layouts';
import { MapPage } from '../../../layouts/MapPage';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { QzMapPolygon } from '../../../widgets/QzMapPolygon';
import { bind } from '../../../widgets/widget';
import { areaIn } from '../area';
import type { Parcel } from '../model';
import { CommunityChoice } from './CommunityChoice';
import { Act_ChangeCommunity_BlockPage, Act_UnblockParcel, Nav_ReserveParcelScreen } from './held';
import { HoldTime } from './HoldTime';

/** A plot that is the applicant's to decide about for a few minutes. */
export default screen(function HeldPlot(plot: Parcel) {
  const { ParcelNumber: number, PARCEL_AREA, Parcel_ParcelDetails: map } = plot;
  const { COMMUNITY_E, COMMUNITY_A } = map?.ParcelDetails_Community ?? {};
  // An area of '1188' is shown as '1,188 m²' in English; text without a number comes back
  // unchanged for both languages.
  const [sizeE, sizeA] = areaIn(PARCEL_AREA);
  return (
    <MapPage
      title={['Housing plots', 'أراضي الإسكان']}
      above={<CommunityChoice of={map!} changed={() => Act_ChangeCommunity_BlockPage(plot)} />}
      about={
        <Entries>
          <Entry
            icon="land-plot"
            title={[`Plot ${number}`, `قطعة الأرض ${number}`]}
            line={[`${COMMUNITY_E}, ${sizeE}`, `${COMMUNITY_A}، ${sizeA}`]}
            end={<Button look="cardControl" text={['Cancel', 'إلغاء']} run={() => Act_UnblockParcel(plot)} />}
          />
        </Entries>
      }
      next={
        <NextStep
          label={['Time left', 'الوقت المتبقي']}
          value={<HoldTime of={plot} />}
          text={['Choose this plot', 'اختيار قطعة الأرض']}
          run={here => Nav_ReserveParcelScreen(plot, here)}
        />
      }
    >
      <QzMapPolygon
        polygon={bind(plot, 'Shape')}
        reverseMode={false}
        strokeColor="#b71e3de0"
        provider="google"
        mapType="standard"
        locationData={say(['There is no map of this plot.', 'لا توجد خريطة لقطعة الأرض.'])}
        style={[look('wholeMap')]}
      />
    </MapPage>
  );
});
