/*
 * Gives the looks of parking texts and boxes as functions, so that a look is built only when it is
 * called for.
 */
import { deepShadow, softShadow } from './families';
import { box, words, type ClassSet } from './style';

export const themedPark: ClassSet = {
  ParkingSpotButton1: () => box({ width: 300, height: 48, borderRadius: 30, marginTop: 5 }),
  // The shadow is spread last, so whatever it sets wins over a property of the same name before
  // it.
  BorderRadiusFifthRo: () => box({ backgroundColor: '#FFFFFF', borderRadius: 10, padding: 5, margin: 10, width: 320, zIndex: 99999, ...deepShadow(10) }),
  VXParkIconHeading: () => words({ color: '#333333', fontSize: 11, lineHeight: 16 }),
  VXgrayBoxStyle: () => box({ backgroundColor: '#efdfe3' }),
  VXCardShadowBox: () => box({ backgroundColor: '#ffffff', borderRadius: 20, ...softShadow }),
  VXParkDownloadText: () => words({ color: '#333', fontSize: 14, lineHeight: 20 }),
  VXParkDownloadSubText: () => words({ color: '#333', fontSize: 14, lineHeight: 16 }),
};
