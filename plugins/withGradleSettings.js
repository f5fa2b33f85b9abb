const { withGradleProperties } = require('expo/config-plugins');

const settings = {
  // Expo's project gives Gradle 512 MB for classes. A release also checks all libraries and needs more. It would stop
  // with "OutOfMemoryError: Metaspace".
  'org.gradle.jvmargs': '-Xmx4g -XX:MaxMetaspaceSize=2g',
  // Expo's project lets a release drop and rename code that seems to be unused. If a library needs that code after all,
  // only a release on a phone would show it.
  'android.enableMinifyInReleaseBuilds': 'false',
};

module.exports = (config) =>
  withGradleProperties(config, (config) => {
    const others = config.modResults.filter((line) => line.type !== 'property' || !(line.key in settings));
    const own = Object.entries(settings).map(([key, value]) => ({ type: 'property', key, value }));
    config.modResults = [...others, ...own];
    return config;
  });
