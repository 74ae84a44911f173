import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { loadAsync } from 'expo-font';

/** The typeface, Arabic and Latin in one. It lies in the app; a phone complains of a text in a typeface that it doesn't have yet. */
export const loadFonts = () => loadAsync({ Cairo_400Regular, Cairo_600SemiBold, Cairo_700Bold }).catch(() => {});
