// How the app loads a part of itself. What several parts share lies in a script of its own, which the browser's first
// screen doesn't need: it comes before the first part.
const loadPart = require('expo/internal/async-require-module');

const ask = address =>
  new Promise((loaded, failed) => {
    const onerror = () => failed(new Error('A part of the app could not be loaded'));
    document.head.append(Object.assign(document.createElement('script'), { src: address, onload: loaded, onerror }));
  });
const pause = () => new Promise(over => setTimeout(over, 1000));

const scripts = new Map();
/** What doesn't arrive is asked for once more; after that whoever needs it is told, and the next attempt asks again. */
function fetchScript(address) {
  if (!scripts.has(address)) {
    const loading = ask(address).catch(() => pause().then(() => ask(address)));
    loading.catch(() => scripts.delete(address));
    scripts.set(address, loading);
  }
  return scripts.get(address);
}

async function fetchPart(id, paths) {
  const shared = document.getElementById('shared-code');
  try {
    if (shared) await fetchScript(shared.href);
    if (paths?.[id]) await fetchScript(paths[id]);
    return require.importAll(id);
  } catch (error) {
    if (await isRenewed()) error.name = 'Outdated'; // the app knows it by this name
    throw error;
  }
}
/** A newer build has taken the parts of this one away: its page begins with other scripts. */
async function isRenewed() {
  const begun = document.querySelector('script[src]').getAttribute('src');
  const page = await fetch('/', { cache: 'no-store' }).catch(() => undefined);
  return !!page?.ok && !(await page.text()).includes(begun);
}

function load(id, paths, name) {
  if (process.env.EXPO_OS !== 'web' || __DEV__) return loadPart(id, paths, name);
  try {
    return Promise.resolve(require.importAll(id));
  } catch {
    return fetchPart(id, paths); // it isn't there yet
  }
}
module.exports = Object.assign(load, loadPart);
