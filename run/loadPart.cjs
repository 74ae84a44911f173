// How the app loads a part of itself. What several parts share lies in a script of its own, which the browser's first
// screen doesn't need: it comes before the first part.
const loadPart = require('expo/internal/async-require-module');

const scripts = new Map();
function fetchScript(address) {
  if (!scripts.has(address)) {
    const loading = new Promise((loaded, failed) => {
      const onerror = () => failed(new Error('A part of the app could not be loaded'));
      document.head.append(Object.assign(document.createElement('script'), { src: address, onload: loaded, onerror }));
    });
    loading.catch(() => scripts.delete(address)); // the next attempt asks again
    scripts.set(address, loading);
  }
  return scripts.get(address);
}

async function fetchPart(id, paths) {
  const shared = document.getElementById('shared-code');
  if (shared) await fetchScript(shared.href);
  if (paths?.[id]) await fetchScript(paths[id]);
  return require.importAll(id);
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
