// What the city takes as a user id and as a password.

export const isUserId = (text = '') => /^[A-Za-z0-9_.]{5,29}[A-Za-z0-9]$/.test(text);
/** 8 to 12 characters with a small and a capital letter, a digit, and $ or @. */
export const isPassword = (text = '') => /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[$@])\S{8,12}$/.test(text);
