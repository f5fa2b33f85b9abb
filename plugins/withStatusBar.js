const { withAppDelegate } = require('expo/config-plugins');

// An iPhone asks the screen in front for the colour of its clock and battery. Those of the navigation would answer
// without regard to React Native's `StatusBar`, so the phone asks the controller around them.
const askRoot = `
    let noScreen: @convention(block) (UIViewController) -> UIViewController? = { _ in nil }
    for name in ["childViewControllerForStatusBarStyle", "childViewControllerForStatusBarHidden"] {
      class_addMethod(ExpoRootViewController.self, Selector(name), imp_implementationWithBlock(noScreen), "@@:")
    }
`;

module.exports = (config) =>
  withAppDelegate(config, (config) => {
    const { modResults } = config;
    if (modResults.contents.includes(askRoot)) return config;
    const changed = modResults.contents.replace(/^ *reactNativeFactory = factory\n/m, `$&${askRoot}`);
    if (!changed.includes(askRoot)) throw new Error('the native project no longer creates its factory as expected');
    modResults.contents = changed;
    return config;
  });
