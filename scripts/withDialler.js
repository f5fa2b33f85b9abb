const { withAndroidManifest } = require('expo/config-plugins');

// Android tells only of the applications that are named here; the mail and web ones come with the libraries.
const dialler = {
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': 'tel' } }],
};

module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { manifest } = config.modResults;
    const others = (manifest.queries ?? []).filter((query) => !JSON.stringify(query).includes('"tel"'));
    manifest.queries = [...others, { intent: [dialler] }];
    return config;
  });
