import './look.more';
import { IconButton, Row } from '../kit';

interface Props {
  directions: () => unknown;
  map: () => unknown;
}

/** What leads to a place: the phone's own directions and map. */
export const Ways = ({ directions, map }: Props) => (
  <Row look="ways">
    <IconButton icon="navigation" label={['Navigation', 'الاتجاهات']} run={directions} />
    <IconButton icon="map" label={['Map', 'الخريطة']} run={map} />
  </Row>
);
