import arabic from '@fontsource-variable/cairo/files/cairo-arabic-wght-normal.woff2';
import moreLatin from '@fontsource-variable/cairo/files/cairo-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/cairo/files/cairo-latin-wght-normal.woff2';
import letters from '@fontsource-variable/cairo/unicode.json';

const files = [
  [latin, letters.latin],
  [moreLatin, letters['latin-ext']],
  [arabic, letters.arabic],
] as const;
const weights = { Cairo_400Regular: '400', Cairo_600SemiBold: '600', Cairo_700Bold: '700' };

/**
 * The typeface. Each file holds all weights of one alphabet; until it is there, texts are shown in the system's. Every
 * screen has words in English and in Arabic: who has been here before sees them in the right letters at once.
 */
export async function loadFonts() {
  for (const [name, weight] of Object.entries(weights)) {
    for (const [file, unicodeRange] of files) {
      const face = new FontFace(name, `url(${file})`, { weight, unicodeRange, display: 'swap' });
      document.fonts.add(face);
      if (file !== moreLatin) face.load().catch(() => {});
    }
  }
}
