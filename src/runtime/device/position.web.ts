import type { Fix } from './positionFix';

export const currentPosition = (timeout: number, highAccuracy = false, maximumAge = 0) =>
  new Promise<Fix>((found, fail) => {
    if (!navigator.geolocation) return fail(new Error('This browser has no location service.'));
    navigator.geolocation.getCurrentPosition(
      ({ timestamp, coords }) => {
        const { latitude, longitude, accuracy, altitude, altitudeAccuracy, heading } = coords;
        found({ at: timestamp, latitude, longitude, accuracy, altitude, altitudeAccuracy, heading });
      },
      ({ message }) => fail(new Error(message)),
      { timeout, maximumAge, enableHighAccuracy: highAccuracy },
    );
  });

/** Where the browser knows the person's answer already, it needn't look for the position. */
export async function askForPosition() {
  const known = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
  return known && known.state !== 'prompt' ? known.state === 'granted' : askNow();
}
/** A browser asks when it is to find the position. Only a refusal counts as one: a position that comes late, or not at all, refuses nothing. */
const askNow = () =>
  new Promise<boolean>(answered => {
    if (!navigator.geolocation) return answered(false);
    navigator.geolocation.getCurrentPosition(
      () => answered(true),
      ({ code, PERMISSION_DENIED }) => answered(code !== PERMISSION_DENIED),
      { timeout: 10_000 },
    );
  });
