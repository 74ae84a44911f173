import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { loadAsync } from 'expo-font';

/** The typeface, Arabic and Latin in one. */
export const loadFonts = () => void loadAsync({ Cairo_400Regular, Cairo_600SemiBold, Cairo_700Bold });
