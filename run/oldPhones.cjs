const { withAndroidManifest } = require('expo/config-plugins');

/** Up to Android 9 a phone lets an app take pictures only with leave to write to its storage; all others aren't asked for it. */
module.exports = config =>
  withAndroidManifest(config, ({ modResults, ...more }) => {
    for (const { $: permission } of modResults.manifest['uses-permission'])
      if (permission['android:name'].endsWith('.WRITE_EXTERNAL_STORAGE')) permission['android:maxSdkVersion'] = '28';
    return { modResults, ...more };
  });
