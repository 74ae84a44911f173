/*
 * Turns an id into the round mark of a service or page. An icon found in the table is drawn inside
 * a ring; otherwise a picture is shown, either one named in drawings or the one servicePicture
 * gives for the id.
 */
import './look';
import { Container, Icon, Image } from '../../kit';
import { crimson } from '../../theme';
import type { IconName } from '../../theme/icons';
import { servicePicture, type PictureName } from '../../theme/pictures';

/** What stands in the circle of a service or page that has no drawing of its own, by its id or by the letters of its group. */
const icons: { readonly [id: string]: IconName } = {
  '109': 'hand-coins',
  '130': 'signpost',
  '133': 'bug',
  '134': 'footprints',
  '148': 'sparkles',
  '149': 'building-2',
  '151': 'bus',
  '156': 'search',
  '160': 'droplets',
  '161': 'umbrella',
  '188': 'bird',
  '198': 'package',
  '220': 'heart-handshake',
  '221': 'users',
  '4208': 'trees',
  '4209': 'school',
  '7000': 'map',
  '7002': 'store',
  '7003': 'land-plot',
  '7012': 'receipt-text',
  '7015': 'tree-palm',
  '7016': 'id-card',
  '7017': 'calendar-check',
  '7018': 'ticket',
  ACC: 'user-round',
  ADR: 'map-pinned',
  CAR: 'circle-parking',
  CAT: 'layout-grid',
  CNT: 'landmark',
  CVD: 'hospital',
  DCT: 'book-open',
  DOC: 'file-check',
  DSH: 'circle-user-round',
  DVL: 'land-plot',
  DVR: 'land-plot',
  EVT: 'calendar-days',
  FRM: 'ticket',
  HIS: 'history',
  HPG001: 'credit-card',
  HPG002: 'gavel',
  HPG003: 'clipboard-list',
  HPG004: 'construction',
  INS: 'calendar-clock',
  KWB002: 'tree-palm',
  KWB003: 'id-card',
  KWB004: 'calendar-check',
  LMR: 'trees',
  LSF: 'search',
  MOM001: 'smile',
  MOM002: 'message-square',
  MOM003: 'messages-square',
  MOM004: 'circle-question-mark',
  MOM005: 'wrench',
  MOM006: 'heart',
  MOM007: 'star',
  MOM008: 'images',
  MOM009: 'info',
  MOM010: 'scroll-text',
  MOM011: 'shield-check',
  MOM012: 'phone',
  NWS: 'newspaper',
  PMZ: 'dog',
  PRD: 'barcode',
  PRK: 'trees',
  QZF002: 'receipt-text',
  QZF003: 'trees',
  QZF004: 'school',
  SET: 'settings',
  SRV: 'tree-palm',
  TRV: 'id-card',
  UIP: 'globe',
  VET: 'dog',
  ZMR: 'map',
};
/**
 * Consulted only when no icon was found, so an id listed in both tables would show its icon.
 * 'more' is the id that the catalogue gives to its card for further services.
 */
const drawings: { readonly [id: string]: PictureName } = { '101': 'Accident_waste', '7014': 'Queue_ticket', more: 'More_services' };

/** The round mark of a service or page. */
export function ServiceMark({ of: id = '' }: { of?: string }) {
  // The full id goes before its first three characters: 'HPG001' has its own icon, while 'PRK12'
  // would take that of 'PRK'. Numbers are cut the same way, so '1090' would get the icon of '109',
  // and a key '701' would hide the drawing of '7014'. An absent id counts as empty and ends at
  // servicePicture.
  const icon = icons[id] ?? icons[id.slice(0, 3)];
  if (!icon) return <Image name={drawings[id] ?? servicePicture(id)} look="serviceImg" />;
  return (
    <Container look="serviceRing">
      <Icon name={icon} size={23} color={crimson} />
    </Container>
  );
}
