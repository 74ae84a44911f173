import * as Location from 'expo-location';
import type { Fix } from './positionFix';

/** Asks the person, where they haven't answered yet. */
export const askForPosition = async () => (await Location.requestForegroundPermissionsAsync()).granted;

/** One fix of the phone's position, which may be so many milliseconds old; whatever stands in the way is a failure with the phone's own words. */
export async function currentPosition(timeout: number, highAccuracy = false, maxAge = 0): Promise<Fix> {
  if (!(await askForPosition())) throw new Error('Location permission was not granted.');
  const recent = maxAge ? await Location.getLastKnownPositionAsync({ maxAge }) : null;
  if (recent) return { at: recent.timestamp, ...recent.coords };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('Location request timed out.')), timeout);
  });
  const accuracy = highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  try {
    const { timestamp, coords } = await Promise.race([Location.getCurrentPositionAsync({ accuracy }), late]);
    return { at: timestamp, ...coords };
  } finally {
    clearTimeout(timer);
  }
}
