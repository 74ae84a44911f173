import type { ComponentProps } from 'react';
import { part } from '../kit';
import { language, type Pair } from '../runtime';
import { look } from '../theme';
import { JyxMapWidget } from '../widgets/JyxMapWidget';
import { QzBlankWidgetTwo } from '../widgets/QzBlankWidgetTwo';
import type { Attribute } from '../widgets/widget';
import { MapPage } from './MapPage';
import { NextStep } from './Steps';

interface Props extends ComponentProps<typeof NextStep> {
  title: Pair;
  /** Of the point under the pin, in decimal degrees. */
  latitude: Attribute;
  longitude: Attribute;
  /** The key of the places service, where places can also be searched by their names. */
  searchKey?: Attribute;
  /** The point was picked before: the map stays there. */
  isPicked?: boolean;
}

/** A person picks a place: the map moves beneath its pin. */
export const PickPlace = part(({ title, latitude, longitude, searchKey, isPicked, ...next }: Props) => {
  const point = { latitude, longitude, imageURL: { value: 'Map_pin' } } as const;
  return (
    <MapPage title={title} next={<NextStep {...next} />}>
      {searchKey ? (
        <JyxMapWidget key={language.code} {...point} ApiKey={searchKey} mapLanguage={language.code} isPicked={isPicked} />
      ) : (
        <QzBlankWidgetTwo {...point} provider="google" mapType="standard" style={[look('wholeMap')]} />
      )}
    </MapPage>
  );
});
