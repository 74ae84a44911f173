// How the app loads a part of itself. What several parts share lies in one file of its own, which the first screen
// doesn't need: in the browser it comes with the first part that isn't there yet.
const loadPart = require('expo/internal/async-require-module');

let shared;
function loadShared() {
  const link = document.getElementById('shared-code');
  if (!link) return Promise.resolve();
  return (shared ??= new Promise((loaded, failed) => {
    const script = Object.assign(document.createElement('script'), { src: link.href, onload: loaded });
    script.onerror = () => {
      shared = undefined; // the next part tries again
      failed(new Error('A part of the app could not be loaded'));
    };
    document.head.append(script);
  }));
}

function load(id, paths, name) {
  if (process.env.EXPO_OS !== 'web') return loadPart(id, paths, name);
  try {
    return Promise.resolve(require.importAll(id));
  } catch {
    return loadShared().then(() => loadPart(id, paths, name));
  }
}
module.exports = Object.assign(load, loadPart);
