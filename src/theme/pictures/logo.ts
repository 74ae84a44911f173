import { svg } from './svg';
export const QZLogo_2 = svg(24, 24, '<circle cx="12" cy="12" r="10" fill="#9a102a"/>');
