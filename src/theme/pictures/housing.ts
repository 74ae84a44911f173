import { scene } from './svg';
import { lines } from './things';

/** Our letter to an applicant, with a ring round the place of the reference number. */
export const Dovrela_letter = scene(
  320,
  160,
  `<path fill="#efdfe3" d="M-400-200H720v600H-400z"/><path fill="#333" opacity=".1" d="M84 20h160v400H84z"/><path fill="#fff" d="M80 14h160v400H80z"/>
<path fill="#9a102a" d="M80 14h160v14H80z"/><rect x="104" y="44" width="112" height="30" rx="15" fill="#fdf3d9" stroke="#b71e3d" stroke-width="4"/>
<g fill="#333">${[0, 1, 2, 3, 4, 5, 6, 7].map(digit => `<circle cx="${121 + digit * 11.2}" cy="59" r="3.600"/>`).join('')}</g>
${lines('M98 96h124M98 112h124M98 128h92M98 144h124M98 160h110')}`,
);
