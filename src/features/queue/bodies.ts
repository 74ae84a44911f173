/*
 * Tells for each public body its name, its icon and where its services hang in the tree that the
 * server sends. The directory walks through the codes and looks up the rest here.
 */
import { child, children, type Pair } from '../../runtime';
import type { IconName } from '../../theme/icons';
import { DC, DCService, MOSA, MOSAService, QZ, QZService, RTA, RTAService, WQMT, WQMTService, type Service, type Services2 } from './model';

interface Body {
  name: Pair;
  icon: IconName;
  /**
   * Goes from the root to the body's own node and on to that node's services. It may be called
   * without a root.
   */
  servicesIn(all?: Services2): Service[];
}
export type BodyCode = 'DC' | 'QZ' | 'RTA' | 'WQMT' | 'MOSA';
/** The public bodies that give out tickets, in the order in which people see them. */
export const bodies: Record<BodyCode, Body> = {
  DC: { name: ['Varno Courts', 'محاكم فارنو'], icon: 'scale', servicesIn: all => children(child(all, DC), DCService) },
  QZ: { name: ['Varno Municipality', 'بلدية فارنو'], icon: 'landmark', servicesIn: all => children(child(all, QZ), QZService) },
  RTA: {
    name: ['Varno Roads and Transport', 'دائرة الطرق والمواصلات في فارنو'],
    icon: 'car',
    servicesIn: all => children(child(all, RTA), RTAService),
  },
  WQMT: {
    name: ['Varno Residency Authority', 'هيئة الإقامة في فارنو'],
    icon: 'id-card',
    servicesIn: all => children(child(all, WQMT), WQMTService),
  },
  MOSA: {
    name: ['Ministry of Community development', 'وزارة تنمية المجتمع'],
    icon: 'heart-handshake',
    servicesIn: all => children(child(all, MOSA), MOSAService),
  },
};
/**
 * Object.keys keeps the order in which the entries are written, so moving an entry above moves its
 * section on the page. The directory counts on MOSA being last.
 */
export const bodyCodes = Object.keys(bodies) as BodyCode[];
