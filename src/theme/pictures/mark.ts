/** The municipality's mark: two palm leaves and a pearl in a gate. */
export const mark =
  '<path fill="#b71e3d" d="M22 1C32 7 41 15 41 27v16q0 4-4 4H7q-4 0-4-4V27C3 15 12 7 22 1z"/><path fill="#9a102a" d="M22 1C32 7 41 15 41 27v16q0 4-4 4H22z"/><path fill="#fff" d="M9 19c5 1 10 7 13 16 3-9 8-15 13-16-1 11-5 18-13 23C14 37 10 30 9 19z"/><circle cx="22" cy="16" r="4.5" fill="#e9b44c"/>';
