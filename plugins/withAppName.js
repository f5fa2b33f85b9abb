/**
 * Rewrites the source text of Android's main activity and the iPhone's app delegate, and stops
 * with an error where the expected text is not found.
 */
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

// Expo's native projects start the component "main", but this application is registered under its own name.
const rename = (config, from, to) => {
  const { modResults } = config;
  // A project that already has the name stays as it is, so a second run does not insert the Swift
  // line again.
  if (modResults.contents.includes('"quellora"')) return config;
  const renamed = modResults.contents.replace(from, to);
  if (!renamed.includes('"quellora"')) throw new Error('the native project no longer names its component as expected');
  modResults.contents = renamed;
  return config;
};

const onAndroid = (config) => rename(config, /(getMainComponentName\(\): String = )"main"/, '$1"quellora"');
const onIphone = (config) =>
  rename(config, /ExpoReactNativeFactoryProvider \{\n/, '$&  let reactNativeFactoryModuleName = "quellora"\n');

module.exports = (config) => withAppDelegate(withMainActivity(config, onAndroid), onIphone);
