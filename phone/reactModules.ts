// Stands in for the native modules of React Native and its libraries.
import { performance } from 'node:perf_hooks';
import { queueMicrotask } from './engine.ts';
import { fail } from './fail.ts';
import { networkModules } from './network.ts';
import { type Node, uiManager, window } from './screen.ts';
import { workletModules } from './worklets.ts';

const nothing = () => undefined;
/** Native functions that return nothing. */
const quiet = (...names: string[]) => Object.fromEntries(names.map((name) => [name, nothing]));
const events = quiet('addListener', 'removeListeners');

/**
 * With a scale of 1, physical pixels equal the units of the layout, so both platforms see a window
 * of 390 by 800.
 */
const size = { ...window, scale: 1, fontScale: 1 };
/**
 * Android and the iPhone name their measurements differently, so the key of the platform chooses
 * the names while the numbers stay the same.
 */
const dimensions = {
  android: { windowPhysicalPixels: size, screenPhysicalPixels: size },
  ios: { window: size, screen: size },
};
/**
 * Animations that React Native hands to the native side do nothing here: `startAnimatingNode`
 * drops its arguments, so its end callback is not called and no value moves.
 */
const animated = {
  ...quiet('addAnimatedEventToView', 'connectAnimatedNodes', 'connectAnimatedNodeToView', 'createAnimatedNode'),
  ...quiet('disconnectAnimatedNodeFromView', 'disconnectAnimatedNodes', 'dropAnimatedNode', 'restoreDefaultValues'),
  ...quiet('removeAnimatedEventFromView', 'setAnimatedNodeValue', 'startAnimatingNode', 'stopAnimation'),
  ...quiet('startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue'),
  ...events,
};

/** Returns a module by its name; null if the phone has none. */
export function reactModules(platform: 'android' | 'ios', server: string) {
  // The table is built once for a phone, so a module asked for twice is the same object. It holds
  // the names of both platforms side by side; only the sizes and the networking depend on
  // `platform`.
  const modules: Record<string, object> = {
    AccessibilityInfo: quiet('announceForAccessibility'),
    AccessibilityManager: quiet('announceForAccessibility'),
    Appearance: { ...quiet('setColorScheme'), ...events },
    AppState: { getConstants: () => ({ initialAppState: 'active' }), ...quiet('getCurrentAppState'), ...events },
    DeviceInfo: { getConstants: () => ({ Dimensions: dimensions[platform] }) },
    ExceptionsManager: {
      // An error that the application reports ends the run, with the method names of its stack as
      // the only trace.
      reportException: ({ message, stack }: { message: string; stack: { methodName: string }[] }) =>
        fail(`${message}\n    at ${stack.map(({ methodName }) => methodName).join('\n    at ')}`),
    },
    I18nManager: { getConstants: () => ({ isRTL: false }) },
    KeyboardController: {
      getConstants: () => ({}),
      ...quiet('preload', 'setDefaultMode', 'setInputMode'),
      ...events,
    },
    KeyboardObserver: events,
    LinkingManager: events,
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    NativeDOMCxx: {
      ...uiManager,
      // Gives React's own handle instead of the node. The parent is set when a tree is shown, so a
      // node at the root, or one not yet shown, gives undefined.
      getParentNode: ({ view }: Node) => view.parent?.handle,
      linkRootNode: () => null,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    NativeReactNativeFeatureFlagsCxx: {},
    PlatformConstants: { getConstants: () => ({ reactNativeVersion: {}, Version: 34, osVersion: '18.1' }) },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: null }) },
    RNGestureHandlerModule: {
      getModuleId: () => 0,
      installUIRuntimeBindings: () => true,
      ...quiet('attachGestureHandler', 'configureRelations', 'createGestureHandler', 'dropGestureHandler'),
      ...quiet('flushOperations', 'setGestureHandlerConfig'),
    },
    RNSModule: {},
    SoundManager: quiet('playTouchSound'),
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }), ...quiet('setHidden', 'setStyle') },
    ...networkModules(platform, server),
    ...workletModules,
  };
  return (name: string) => modules[name] ?? null;
}
