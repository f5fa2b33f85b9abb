const { withMainActivity } = require('expo/config-plugins');

// Expo fades out the start picture by itself. On Android 12 and 13, that can end the application if the user leaves it
// while it starts and then returns. Without Expo's animation, Android removes the picture.
const leaveToAndroid = 'if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()';

module.exports = (config) =>
  withMainActivity(config, (config) => {
    const { modResults } = config;
    if (modResults.contents.includes(leaveToAndroid)) return config;
    const changed = modResults.contents.replace(
      /^( *)SplashScreenManager\.registerOnActivity\(this\)\n/m,
      `$&$1${leaveToAndroid}\n`,
    );
    if (!changed.includes(leaveToAndroid)) throw new Error('the native project no longer starts as expected');
    modResults.contents = changed;
    return config;
  });
