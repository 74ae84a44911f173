import { svg } from './svg';
export const Pay_instantly = svg(320, 150, '<circle cx="12" cy="12" r="10" fill="#9a102a"/>');
