const { withInfoPlist } = require('expo/config-plugins');

// The library for background tasks asks iPhones to start the application now and then, which is not needed here.
module.exports = (config) =>
  withInfoPlist(config, (config) => {
    const { UIBackgroundModes: modes = [] } = config.modResults;
    config.modResults.UIBackgroundModes = modes.filter((mode) => mode !== 'fetch');
    return config;
  });
