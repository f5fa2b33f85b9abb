const { withMainActivity } = require('expo/config-plugins');

// Android often ends an application in the background. If the user then taps a message, Android first repeats the intent
// of the earlier start, which may be that of another message, and then delivers the new one. React Native drops an
// intent that arrives before its context exists.
const forgetEarlier = 'if (savedInstanceState != null) intent.removeExtra("google.message_id")';
const waitForContext = `
  override fun onNewIntent(intent: android.content.Intent) {
    if (reactHost?.currentReactContext != null) super.onNewIntent(intent)
    else window.decorView.postDelayed({ onNewIntent(intent) }, 100)
  }
`;

module.exports = (config) =>
  withMainActivity(config, (config) => {
    const { modResults } = config;
    if (modResults.contents.includes(forgetEarlier)) return config;
    const changed = modResults.contents.replace(
      /^( *)super\.onCreate\(null\)\n *}\n/m,
      `$1${forgetEarlier}\n$&${waitForContext}`,
    );
    if (!changed.includes(forgetEarlier)) throw new Error('the native project no longer starts as expected');
    modResults.contents = changed;
    return config;
  });
