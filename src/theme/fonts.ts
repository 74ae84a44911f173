import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { FontDisplay } from 'expo-font';

const display = FontDisplay.SWAP; // a browser shows texts in the system's typeface until this one is there

/** The typeface, Arabic and Latin in one, as `loadAsync` of expo-font takes it. Phones have it in the app; nobody waits for it in the browser. */
export const fonts = {
  Cairo_400Regular: { uri: Cairo_400Regular, display },
  Cairo_600SemiBold: { uri: Cairo_600SemiBold, display },
  Cairo_700Bold: { uri: Cairo_700Bold, display },
};
