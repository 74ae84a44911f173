import { scene } from './svg';

/** Stands for a pet that nobody has taken a picture of yet. */
export const No_pet_picture = scene(
  320,
  180,
  '<path fill="#efdfe3" d="M-400-200H720v600H-400z"/><g transform="translate(160 96)" fill="#dcbcc5"><path d="M0-14c-18 0-38 24-38 44 0 18 20 15 38 15s38 3 38-15c0-20-20-44-38-44z"/><ellipse cx="-52" cy="-4" rx="12" ry="17" transform="rotate(-22 -52 -4)"/><ellipse cx="-20" cy="-38" rx="13" ry="19" transform="rotate(-7 -20 -38)"/><ellipse cx="20" cy="-38" rx="13" ry="19" transform="rotate(7 20 -38)"/><ellipse cx="52" cy="-4" rx="12" ry="17" transform="rotate(22 52 -4)"/></g>',
);
