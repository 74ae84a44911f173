import { Button } from '../kit';
import { Buttons } from './Buttons';

interface Props {
  directions: () => unknown;
  map: () => unknown;
}

/** What leads to a place: the phone's own directions and map. */
export const Ways = ({ directions, map }: Props) => (
  <Buttons>
    <Button look="btnSecondary" icon="navigation" text={['Directions', 'الاتجاهات']} run={directions} />
    <Button look="btnSecondary" icon="map" text={['Map', 'الخريطة']} run={map} />
  </Buttons>
);
