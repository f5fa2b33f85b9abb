const { withAndroidManifest } = require('expo/config-plugins');

// Since its version 11 (API 30) Android lets every application add pictures and share its files; Expo asks until 12.
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    for (const { $ } of config.modResults.manifest['uses-permission'] ?? []) {
      if ($['android:name'].endsWith('_EXTERNAL_STORAGE')) $['android:maxSdkVersion'] = '29';
    }
    return config;
  });
