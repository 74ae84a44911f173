// How the browser loads a part of the app. What several parts share lies in a script of its own, which the first screen
// doesn't need: it comes before the first part.
const scripts = new Map();

function load(address) {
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

if (process.env.EXPO_OS === 'web') {
  globalThis.__loadBundleAsync = async part => {
    const shared = document.getElementById('shared-code');
    if (shared) await load(shared.href);
    await load(part);
  };
}
module.exports = require('expo/internal/async-require-module');
