import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';

const files = { Cairo_400Regular, Cairo_600SemiBold, Cairo_700Bold } as unknown as Record<string, string | { uri: string }>;

/** The typeface; until it is there, texts are shown in the system's. */
export async function loadFonts() {
  for (const [name, file] of Object.entries(files)) {
    document.fonts.add(new FontFace(name, `url(${typeof file === 'string' ? file : file.uri})`, { display: 'swap' }));
  }
}
