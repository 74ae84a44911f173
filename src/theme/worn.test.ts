/*
 * Reads the sources as text, without running them, and follows their imports to learn which files
 * a screen brings with it. A class that such a file wears by name must come from a file that is
 * loaded too.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file => /(?<!\.test)\.tsx?$/.test(file));
const texts = new Map(files.map(file => [join('src', file), readFileSync(join('src', file), 'utf8')]));

/** A file and all that is loaded with it. */
function loadedWith(file: string, loaded = new Set<string>()) {
  // Ends the walk where files import each other in a circle.
  if (loaded.has(file)) return loaded;
  loaded.add(file);
  // Type imports are passed over because they load nothing at run time, and so are packages, whose
  // paths don't start with a dot.
  for (const [, path] of texts.get(file)!.matchAll(/^(?:import|export)(?! type)[^'();]*'(\.[^']+)'/gm)) {
    const to = join(dirname(file), path!);
    const found = ['.tsx', '.ts', '/index.tsx', '/index.ts'].map(end => to + end).find(each => texts.has(each));
    if (found) loadedWith(found, loaded);
  }
  return loaded;
}

test('each screen loads the style classes that it wears, whatever was opened before', () => {
  const origins = new Map<string, string>();
  for (const [file, text] of texts) {
    const [, classes = ''] = text.split('addClasses({\n');
    for (const [, name] of classes.matchAll(/^ {2}(\w+):/gm)) origins.set(name!, file);
  }
  const missing = new Set<string>();
  for (const [screen] of [...texts].filter(([, text]) => text.includes('export default '))) {
    // What the app loads at its start counts for each screen.
    const loaded = loadedWith(screen, loadedWith(join('src', 'start', 'App.tsx')));
    for (const file of loaded) {
      for (const [, worn] of texts.get(file)!.matchAll(/\blook(?:="|\(')([^"']+)/g)) {
        for (const name of worn!.split(' ')) {
          // Names that no addClasses call brings have no origin here and are passed over.
          const origin = origins.get(name);
          if (origin && !loaded.has(origin)) missing.add(`${file} wears ${name}, and ${screen} doesn't load ${origin}`);
        }
      }
    }
  }
  expect([...missing], 'These have their looks only when another screen was opened before: import the file that brings the class').toEqual(
    [],
  );
});
