const { withAndroidManifest } = require('expo/config-plugins');

// Since Android 11 (API 30), applications can add pictures and share their files without the storage permissions. Expo
// asks for them up to Android 12.
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    for (const { $ } of config.modResults.manifest['uses-permission'] ?? []) {
      if ($['android:name'].endsWith('_EXTERNAL_STORAGE')) $['android:maxSdkVersion'] = '29';
    }
    return config;
  });
