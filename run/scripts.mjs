import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

/**
 * Expo puts all that any two parts of the app need into one large script. Here its modules are dealt out anew, so that each
 * screen waits for its own code alone:
 * - `start1` and `start2` are home: the page asks for them itself.
 * - `shared` is what many parts need: it comes beside the first of them.
 * - Each part has a script with all else that it needs: loadPart.cjs fetches it.
 * A module can lie in several scripts: the first that arrives counts.
 */
export function dealOut(folder) {
  const place = '/_expo/static/js/web/';
  const modules = takeApart(folder + place);
  const all = [...modules.values()];
  const home = gather(0, modules);
  const parts = new Map(all.flatMap(({ later }) => later).map(id => [id, gather(id, modules, home)]));
  const uses = new Map();
  for (const id of [...parts.values()].flat()) uses.set(id, (uses.get(id) ?? 0) + 1);
  const isShared = id => uses.get(id) > parts.size / 10;
  const ownOf = part => parts.get(part).filter(id => !isShared(id));

  /** Tells loadPart.cjs which scripts each part needs; what home has needs none. */
  function withNames({ code, later }) {
    const scriptsOf = id => [...(parts.get(id).some(isShared) ? ['shared'] : []), ...(ownOf(id).length ? [modules.get(id).name] : [])];
    const names = later.map(id => [id, scriptsOf(id)]);
    return code.replace(/"paths":\{[^{}]*\}(?=\}\);$)/, () => `"paths":${JSON.stringify(Object.fromEntries(names))}`);
  }
  const build = createHash('sha1').update(all.map(withNames).join('')).digest('hex');
  function write(name, ids, head = '') {
    const script = `${place}${name}-${build}.js`;
    writeFileSync(folder + script, head + ids.map(id => withNames(modules.get(id))).join('\n'));
    return script;
  }
  for (const id of parts.keys()) if (ownOf(id).length) write(modules.get(id).name, ownOf(id));
  const start = halves(home, id => modules.get(id).code.length).map((half, i) => write(`start${i + 1}`, half, compiledAhead));
  return { start, shared: write('shared', [...uses.keys()].filter(isShared)) };
}

/** Takes the scripts that Expo has written apart, and away. */
function takeApart(folder) {
  const modules = new Map();
  for (const file of readdirSync(folder).filter(name => !name.startsWith('__expo'))) {
    const name = file.replace(/^__common.*|-.*/, '') || 'part';
    for (const code of readFileSync(folder + file, 'utf8').split(/\n(?=__[dr]\()/)) {
      if (!code.startsWith('__d(')) continue; // the call that begins
      const [, id, list] = ending.exec(code) ?? [];
      if (!id) throw new Error(`Expo ends its modules in another way than this knows: ${code.slice(-100)}`);
      const named = JSON.parse(list);
      const later = [...code.matchAll(/\w\[(\d+)\],\w+\.paths/g)].map(([, at]) => at);
      const needs = Object.keys(named).filter(at => at !== 'paths' && !later.includes(at));
      const idsAt = places => places.map(at => named[at]);
      modules.set(Number(id), { name: name + id, code, needs: idsAt(needs), later: idsAt(later) });
    }
    rmSync(folder + file);
  }
  return modules;
}
/** A module ends with its number and those that it names: `,5,[3,4]);` or, when it loads some of them later, `,5,{"0":3,"1":4,"paths":{…}});`. */
const ending = /,(\d+),(\[[^[\]]*\]|\{[^{}]*\{[^{}]*\}\})\);$/;

/** The number of a module and of all that it needs at once, but for those that are there already. */
function gather(id, modules, there = []) {
  const found = new Set(there);
  const add = id => {
    if (found.has(id)) return;
    found.add(id);
    modules.get(id).needs.forEach(add);
  };
  add(id);
  return [...found].slice(there.length);
}

/** A browser that knows this line makes a script ready to run while the rest is still on its way; others pass over it. */
const compiledAhead = '//# allFunctionsCalledOnLoad\n';

/** A browser reads several scripts side by side, but one from end to end. More than two cost more than they save. */
function halves(ids, sizeOf) {
  const half = ids.reduce((sum, id) => sum + sizeOf(id), 0) / 2;
  let size = 0;
  const middle = ids.findIndex(id => (size += sizeOf(id)) > half);
  return [ids.slice(0, middle), ids.slice(middle)];
}
