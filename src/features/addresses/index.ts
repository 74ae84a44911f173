/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Tolvar.FavoritePlaces': () => import('../hub/Unavailable'),
};
