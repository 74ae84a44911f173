import { File, Paths } from 'expo-file-system';

/** Keeps a sound that came as base64 text as a file: a phone plays no other. */
export function soundFile(name: string, base64: string): string {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}
