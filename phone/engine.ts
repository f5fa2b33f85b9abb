// Turns Node's global object into that of a phone's engine, with what React Native's C++ adds to it.
import { performance } from 'node:perf_hooks';
import vm from 'node:vm';
import { uiManager } from './screen.ts';

interface Callable {
  AppRegistry: { runApplication: (name: string, parameters: object) => void };
  RCTDeviceEventEmitter: { emit: (event: string, ...values: unknown[]) => void };
}

/** What React Native registers for calls from the native side. */
const callable = {} as { [Name in keyof Callable]: () => Callable[Name] };

/** Saved here because `becomePhone` removes it from the global object. */
export const { queueMicrotask } = globalThis;

/** What phones have in common with Node, besides the language itself. */
const common = ['atob', 'btoa', 'clearInterval', 'clearTimeout', 'setInterval', 'setTimeout', 'TextEncoder'];

const phone = {
  global: globalThis,
  HermesInternal: { enqueueJob: queueMicrotask, hasPromise: () => true },
  nativeFabricUIManager: uiManager,
  // React Native also reports logged errors to `ExceptionsManager`.
  nativeLoggingHook: () => undefined,
  nativePerformanceNow: () => performance.now(),
  requestAnimationFrame: (run: (now: number) => void) => setTimeout(() => run(performance.now()), 16),
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, get: () => unknown) => Object.assign(callable, { [name]: get }),
};

export function becomePhone(native: object) {
  const language: string[] = vm.runInNewContext('Object.getOwnPropertyNames(globalThis)');
  const kept = new Set([...language, ...common]);
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!kept.has(name)) Reflect.deleteProperty(globalThis, name);
  }
  Object.assign(globalThis, phone, native);
}

/** Sends an event of a native module to the application. */
export const emit = (event: string, ...values: unknown[]) => callable.RCTDeviceEventEmitter().emit(event, ...values);

export const startApplication = () =>
  callable.AppRegistry().runApplication('quellora', { rootTag: 1, initialProps: {}, fabric: true });
