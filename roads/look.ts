import { parseArgs } from 'node:util';
import { onBench, takePictures } from './pictures';
import { endCity, openApp, startCity } from './walk';

// Opens screens by their names, as nobody can in the app, and leaves pictures of them.

const { values, positionals } = parseArgs({ allowPositionals: true, options: { as: { type: 'string' } } });

await startCity();
const { page, sees, signIn } = await openApp();
page.on('console', said => /error|warning/.test(said.type()) && console.error(said.text()));
page.on('pageerror', error => console.error(error));
await sees('Happy home');
if (values.as) await signIn(values.as);
for (const name of positionals) {
  await onBench(page, 'show', name);
  await takePictures(page, name);
}
await endCity();
