const { withGradleProperties } = require('expo/config-plugins');

// Expo's project gives Gradle 512 MB for classes. A release also checks all libraries and needs more. It would stop
// with "OutOfMemoryError: Metaspace".
const memory = { type: 'property', key: 'org.gradle.jvmargs', value: '-Xmx4g -XX:MaxMetaspaceSize=2g' };

module.exports = (config) =>
  withGradleProperties(config, (config) => {
    config.modResults = [...config.modResults.filter((item) => item.key !== memory.key), memory];
    return config;
  });
