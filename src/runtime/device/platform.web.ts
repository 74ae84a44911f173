/** A browser counts as the phone it runs on. An iPad presents itself as a computer with a touch screen. */
const { userAgent, maxTouchPoints } = navigator;
const isApple = /iPhone|iPad|iPod/.test(userAgent) || (userAgent.includes('Macintosh') && maxTouchPoints > 1);

export const phoneOS: 'ios' | 'android' = isApple ? 'ios' : 'android';
export const isBrowser = true;
