// How the app loads a part of itself. A browser fetches the part's own script and, with the first part, what many of them
// share: scripts.mjs has written them side by side.
const loadPart = require('expo/internal/async-require-module');

const ask = address =>
  new Promise((loaded, failed) => {
    const onerror = () => failed(new Error('A part of the app could not be loaded'));
    document.head.append(Object.assign(document.createElement('script'), { src: address, onload: loaded, onerror }));
  });
const pause = () => new Promise(over => setTimeout(over, 1000));

const scripts = new Map();
const arrived = new Set();
/** What doesn't arrive is asked for once more; after that whoever needs it is told, and the next attempt asks again. */
function fetchScript(address) {
  if (!scripts.has(address)) {
    const loading = ask(address).catch(() => pause().then(() => ask(address)));
    loading.then(
      () => arrived.add(address),
      () => scripts.delete(address),
    );
    scripts.set(address, loading);
  }
  return scripts.get(address);
}

async function load(id, names) {
  const shared = document.getElementById('shared-code').getAttribute('href');
  try {
    if (!arrived.has(shared) || !isThere(id)) await Promise.all(names[id].map(name => fetchScript(shared.replace('shared', name))));
    return require.importAll(id);
  } catch (error) {
    if (await isRenewed(shared)) error.name = 'Outdated'; // the app knows it by this name
    throw error;
  }
}
/** Whether a part has come as a piece of another. */
function isThere(id) {
  try {
    return !!require.importAll(id);
  } catch {
    return false;
  }
}
/** A newer build has taken the parts of this one away: its page names other scripts. */
async function isRenewed(script) {
  const page = await fetch('/', { cache: 'no-store' }).catch(() => undefined);
  return !!page?.ok && !(await page.text()).includes(script);
}

module.exports = process.env.EXPO_OS !== 'web' || __DEV__ ? loadPart : Object.assign(load, loadPart);
