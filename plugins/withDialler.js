const { withAndroidManifest } = require('expo/config-plugins');

// Android hides applications that open `tel:` links if this is not declared. The libraries declare mail and web links.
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
