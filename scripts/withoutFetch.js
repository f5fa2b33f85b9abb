const { withInfoPlist } = require('expo/config-plugins');

// The library of background tasks asks that an iPhone starts the application now and then; nothing here needs it.
module.exports = (config) =>
  withInfoPlist(config, (config) => {
    const { UIBackgroundModes: modes = [] } = config.modResults;
    config.modResults.UIBackgroundModes = modes.filter((mode) => mode !== 'fetch');
    return config;
  });
