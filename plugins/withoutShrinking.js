const { withGradleProperties } = require('expo/config-plugins');

// Expo's project lets a release drop and rename code that seems to be unused. If a library needs that code after all,
// only a release on a phone would show it.
const key = 'android.enableMinifyInReleaseBuilds';

module.exports = (config) =>
  withGradleProperties(config, (config) => {
    const others = config.modResults.filter((line) => line.type !== 'property' || line.key !== key);
    config.modResults = [...others, { type: 'property', key, value: 'false' }];
    return config;
  });
