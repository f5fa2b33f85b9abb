const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

// Expo's native projects start the component "main", but this application is registered under its own name.
const rename = (config) => {
  const { modResults } = config;
  const renamed = modResults.contents.replace(
    /(getMainComponentName\(\): String = |withModuleName: )"(main|quellora)"/,
    '$1"quellora"',
  );
  if (!renamed.includes('"quellora"')) throw new Error('the native project no longer names its component as expected');
  modResults.contents = renamed;
  return config;
};

module.exports = (config) => withAppDelegate(withMainActivity(config, rename), rename);
