const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

const items = [
  // Since Android 15, a text field breaks its lines by the outlines of its letters, which can be wider than what React
  // Native measures, mostly in Vietnamese. The last line of a long text would then be missing.
  { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' },
  // Otherwise a phone of Xiaomi changes the application's colours while its dark mode is on, and some texts can't be read.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

module.exports = (config) =>
  withAndroidStyles(config, (config) => {
    for (const item of items) assignStylesValue(config.modResults, { add: true, parent: getAppThemeGroup(), ...item });
    return config;
  });
