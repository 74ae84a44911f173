import Big from 'big.js';
import type { Trace } from '../trace';
import { tell, useAction, type Action, type Attribute } from '../widget';
import type { Coordinate } from './region';

/** The shortest decimal text that reads back as the same number. */
export const decimal = (number: number) => Big(String(number)).toFixed();

/** What a screen gives to have a point chosen. */
export interface Destination {
  /** Receive the point. */
  destinationLatitude?: Attribute;
  destinationLongitude?: Attribute;
  onClick?: Action;
  /** Told when there is no point. */
  serviceEmptyRecord?: string;
}

/** What a tap on a map of destinations does: the point is written, and then the screen's action runs. */
export function useDestination(properties: Destination, trace: Trace) {
  const run = useAction(properties.onClick);
  return ({ latitude, longitude }: Coordinate) => {
    trace.note({ latitude, longitude });
    if (!latitude || !longitude) return tell(properties.serviceEmptyRecord);
    properties.destinationLatitude?.setValue(decimal(latitude));
    properties.destinationLongitude?.setValue(decimal(longitude));
    run();
  };
}
