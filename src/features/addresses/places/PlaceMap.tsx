/*
 * Draws a DrawPlot on a map with its address below, and serves the pages for buildings, plots,
 * areas, tapped places and the person's own spot. Flags choose between an outline alone and a map
 * with a marker that can be tapped. The map widgets are bound to the fields of the one place
 * object, and a tap hands that object to ACT_OnMapTap.
 */
import type { ReactNode } from 'react';
import { part, Text } from '../../../kit';
import { Entries, Entry, NextStep } from '../../../layouts';
import { MapPage } from '../../../layouts/MapPage';
import { ltr, say, type Pair } from '../../../runtime';
import { look } from '../../../theme';
import { QzMapPlotting } from '../../../widgets/QzMapPlotting';
import { QzMapPolygon } from '../../../widgets/QzMapPolygon';
import { toAction, bind } from '../../../widgets/widget';
import type { DrawPlot } from './model';
import { ACT_OnMapTap } from './tap';

const youAreHere: Pair = ['You are here', 'أنت هنا'];

interface Props {
  of: DrawPlot;
  title?: Pair;
  /**
   * Has to match the order in the place's texts. Search results put the longitude first, while
   * tapped places and the person's own spot put the latitude first.
   */
  latitudeFirst?: boolean;
  /** Its outline alone: nothing to tap, and no door to stand at. */
  isArea?: boolean;
  /** The person is there already. */
  isHere?: boolean;
  /**
   * Without it no button for the way is shown, as on the overview and on the page of an area.
   */
  drive?: () => unknown;
  /** More than its address. */
  children?: ReactNode;
}

/** A place on the map, its address below, and the way there. A tap on another building shows that one. */
export const PlaceMap = part(
  ({ of: place, latitudeFirst, isArea, isHere, drive, children, title = ['Place Details', 'تفاصيل المكان'] }: Props) => {
    const { Address, TolvarNumber: number } = place;
    // Shared by both widgets. The order is turned round unless the latitude comes first: leaving
    // latitudeFirst out gives reverseMode true.
    const outline = {
      polygon: bind(place, 'Shape'),
      reverseMode: !latitudeFirst,
      mapType: 'standard',
      provider: 'google',
      strokeColor: '#c7261ae0',
      locationData: say(['Location Data Not Available, try again later', 'بيانات الموقع غير متوفرة، يرجى المحاولة لاحقًا']),
    } as const;
    // The entry has three forms. An address alone is the title with a map pin; an address where
    // the person is gets “You are here” as a second line; without an address those words become
    // the title. With neither there is no entry, and the geo-address, which stands inside it,
    // isn't listed either.
    return (
      <MapPage
        title={title}
        about={
          <Entries>
            {(Address || isHere) && (
              <Entry
                icon={isHere ? 'locate-fixed' : 'map-pin'}
                title={Address ?? youAreHere}
                line={isHere && Address ? youAreHere : undefined}
              >
                {number && <Text look="note" text={[`Geo-address ${number}`, `العنوان الجغرافي ${ltr(number)}`]} />}
              </Entry>
            )}
            {children}
          </Entries>
        }
        next={drive && <NextStep text={['Drive To Place', 'توجه الى المكان']} run={drive} />}
      >
        {isArea ? (
          <QzMapPolygon {...outline} style={[look('wholeMap')]} />
        ) : (
          <QzMapPlotting
            {...outline}
            style={[look('wholeMap')]}
            initialMarker={bind(place, 'PlaceLongLat')}
            markerTitle={bind(place, 'TolvarNumber')}
            imageURL={{ value: 'Tolvar_plate' }}
            destinationLatitude={bind(place, 'OnTapLat')}
            destinationLongitude={bind(place, 'OnTapLong')}
            onClick={toAction(() => ACT_OnMapTap(place))}
            serviceEmptyRecord={say(['No record found', 'لا توجد سجلات'])}
          />
        )}
      </MapPage>
    );
  },
);
