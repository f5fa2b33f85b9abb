const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// Since Android 16, a tablet ignores that an application only has upright screens, unless it declares this. Android won't
// read it any more once the application targets version 17 (API 37).
const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== name);
    application.property = [...others, { $: { 'android:name': name, 'android:value': 'true' } }];
    return config;
  });
