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

/** A browser asks when it is to find the position. */
export const askForPosition = () => currentPosition(10_000).then(() => true, () => false);
