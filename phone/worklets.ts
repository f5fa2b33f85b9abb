// Stands in for the second JavaScript engine, which runs the animations of react-native-worklets and Reanimated. Both
// engines share Node's, but each has a global object of its own.
import { performance } from 'node:perf_hooks';
import vm from 'node:vm';
import { queueMicrotask } from './engine.ts';
import { fail } from './fail.ts';

type Call = (...values: unknown[]) => unknown;
type Engine = Record<string, Call>;
type Handle = object | undefined;

/** A value on its way to another engine. */
interface Parcel {
  /** Returns the value for an engine. */
  unpack: (engine: Engine) => unknown;
}

/**
 * The application runs on Node's real global object. The animations get a plain object, which
 * becomes their global scope because `evaluate` runs their code inside `with`.
 */
const application = globalThis as unknown as Engine;
const animations: Engine = {};

/** The application holds parcels only as empty objects. */
const parcels = new WeakMap<object, Parcel>();

/**
 * Stores a parcel under a new handle. The handle carries only a mark, so its content is reached
 * through `receive`, and the parcel can be collected together with its handle.
 */
function send(parcel: Parcel) {
  const handle = { __serializableRef: true };
  parcels.set(handle, parcel);
  return handle;
}

/**
 * No handle means the value undefined. An object that was never registered in `parcels` throws, so
 * a forgotten copy shows at once.
 */
function receive(handle: Handle): Parcel {
  if (!handle) return { unpack: () => undefined };
  const parcel = parcels.get(handle);
  if (!parcel) throw new Error('A worklet uses a value that was not copied for its engine');
  return parcel;
}

const sendPlain = (value: unknown) => send({ unpack: () => value });

/** A value of which the engine of the animations has only one copy. */
function shared(parcel: Parcel): Parcel {
  // The wrapper tells a stored undefined from no copy yet, so the parcel is not unpacked for the
  // animations a second time even if it yielded undefined.
  let copy: { value: unknown } | undefined;
  return {
    unpack(engine) {
      if (engine === application) return parcel.unpack(engine);
      copy ??= { value: parcel.unpack(engine) };
      return copy.value;
    },
  };
}

/**
 * Members are resolved from their handles when the parcel is made, so an unknown handle throws
 * here; the object itself is built anew at each unpacking.
 */
function object(value: Record<string, Handle>): Parcel {
  const members = Object.entries(value).map(([name, handle]) => [name, receive(handle)] as const);
  return { unpack: (engine) => Object.fromEntries(members.map(([name, member]) => [name, member.unpack(engine)])) };
}

function array(handles: Handle[]) {
  const items = handles.map(receive);
  return { unpack: (engine: Engine) => items.map((item) => item.unpack(engine)) };
}

function worklet(value: Record<string, Handle>): Parcel {
  const code = object(value);
  // The members become values first; then the engine's own unpacker turns them into the worklet.
  // On the animations' side, `shared` keeps one result for all uses of the parcel.
  return shared({ unpack: (engine) => engine.__valueUnpacker?.(code.unpack(engine), 'Worklet') });
}

/** A function that only its own engine can call. The other one gets a stand-in for it. */
function remote(run: Call, home: Engine): Parcel {
  const parcel: Parcel = {
    unpack(engine) {
      if (engine === home) return run;
      const standIn = engine.__remoteFunctionUnpacker?.(run.name) as object;
      parcels.set(standIn, parcel);
      return standIn;
    },
  };
  return parcel;
}

/** A value that lives in the engine of the animations. */
function shareable(host: number, initial: Parcel, forHost: Parcel, forGuest: Parcel) {
  const value = shared({
    unpack: () => animations.__shareableHostUnpacker?.(initial.unpack(animations), forHost.unpack(animations)),
  });
  const parcel: Parcel = {
    // A guest gets a handle to this same parcel, so work that it sends to the animations reaches
    // the one value there.
    unpack: (engine) =>
      engine === animations
        ? value.unpack(animations)
        : engine.__shareableGuestUnpacker?.(host, send(parcel), forGuest.unpack(engine)),
  };
  return parcel;
}

/** A number or boolean that both engines read and write at once. */
interface Synchronizable extends Parcel {
  value: unknown;
}

const animate = (handle: Handle) => (receive(handle).unpack(animations) as Call)();
const later = (run: Call) => void setTimeout(run);

/** What an engine gets from the native side. */
function workletsProxy(engine: Engine) {
  // The worklet returns its result as a handle, which is then unpacked for the calling engine.
  const animateNow = (handle: Handle) => receive(animate(handle) as Handle).unpack(engine);
  return {
    createSerializableArray: (items: Handle[]) => send(array(items)),
    createSerializableBoolean: sendPlain,
    createSerializableHostObject: sendPlain,
    createSerializableNonWorkletFunction: (run: Call) => send(remote(run, engine)),
    createSerializableNull: () => sendPlain(null),
    createSerializableNumber: sendPlain,
    createSerializableObject: (value: Record<string, Handle>, isShared: boolean) =>
      send(isShared ? shared(object(value)) : object(value)),
    createSerializableRegExp: (pattern: string, flags: string) => sendPlain(new RegExp(pattern, flags)),
    createSerializableSet(items: Handle[]) {
      const values = array(items);
      // This `engine` hides the outer one: the set is made for whoever unpacks it, not for its
      // sender.
      return send({ unpack: (engine) => new Set(values.unpack(engine)) });
    },
    createSerializableString: sendPlain,
    createSerializableUndefined: () => sendPlain(undefined),
    createSerializableWorklet: (value: Record<string, Handle>) => send(worklet(value)),
    createShareable: (host: number, initial: Handle, _isSync: boolean, forHost: Handle, forGuest: Handle) =>
      send(shareable(host, receive(initial), receive(forHost), receive(forGuest))),
    createSynchronizable(value: unknown) {
      // `value` lives on the parcel, so however many handles lead to it, a write through one is
      // read through the others.
      const parcel: Synchronizable = {
        value,
        unpack: (engine) => engine.__synchronizableUnpacker?.(send(parcel), true),
      };
      return send(parcel);
    },
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
    loadUnpackersWithCode(...codes: string[]) {
      // Each unpacker comes as its code, its place and its source map.
      for (let index = 0; index < codes.length; index += 3) evaluate(`${codes[index]}`).call({ __closure: {} });
    },
    reportFatalErrorOnJS: fail,
    runOnRuntimeSyncWithId: (_engine: number, run: Handle) => animateNow(run),
    runOnUISync: animateNow,
    scheduleOnRN: (run: Handle, values?: Handle) =>
      later(() => (receive(run).unpack(application) as Call)(...((receive(values).unpack(application) ?? []) as []))),
    scheduleOnRuntimeWithId: (_engine: number, run: Handle) => later(() => animate(run)),
    // Unpacks at once, then gives each worklet a timer of its own. With values `[[1], [2, 3]]`,
    // the first runs with 1 and the second with 2 and 3.
    scheduleOnUI(runs: Handle, values: Handle) {
      const given = receive(values).unpack(animations) as unknown[][];
      (receive(runs).unpack(animations) as Call[]).forEach((run, index) => {
        later(() => run(...(given[index] ?? [])));
      });
    },
    setDynamicFeatureFlag: () => undefined,
    synchronizableGetDirty: (handle: Handle) => (receive(handle) as Synchronizable).value,
    synchronizableSetDirty(handle: Handle, value: unknown) {
      (receive(handle) as Synchronizable).value = value;
    },
  };
}

/** Runs the code of a worklet, for which the global object is that of the animations. */
const evaluate = (code: string): Call =>
  vm.runInThisContext(`(engine) => { with (engine) return ${code}; }`)(animations);

const nothing = () => undefined;
const proxy = workletsProxy(animations);
const now = () => performance.now();
Object.assign(animations, {
  global: animations,
  globalThis: animations,
  __DEV__: false,
  __drainMicrotasks: nothing,
  // A frame comes about 16 milliseconds after it is asked for, and its callback gets the time at
  // which it runs.
  __nativeRequestAnimationFrame: (run: Call) => void setTimeout(() => run(now()), 16),
  __RUNTIME_KIND: 2,
  __workletsModuleProxy: proxy,
  _getAnimationTimestamp: now,
  _maybeFlushUIUpdatesQueue: nothing,
  _updateProps: nothing,
  _WORKLET: true,
  HermesInternal: { enqueueJob: queueMicrotask },
  performance: { now },
});
// Worklets find these functions as globals with an underscore, such as
// `_createSerializableNumber`. They come from the proxy of the animations, so a function sent with
// them has its home there.
for (const [name, run] of Object.entries(proxy)) {
  if (name.startsWith('createSerializable')) animations[`_${name}`] = run as Call;
}

const reanimated = {
  getStaticFeatureFlag: () => false,
  markNodeAsRemovable: nothing,
  registerEventHandler: () => 1,
  setDynamicFeatureFlag: nothing,
  setViewStyle: nothing,
  setCSSEventHandler: nothing,
  unregisterEventHandler: nothing,
};

export const workletModules = {
  WorkletsModule: {
    // Makes a second proxy whose home is the application, so functions sent through it run there.
    installTurboModule: () => Object.assign(application, { __workletsModuleProxy: workletsProxy(application) }),
    start: nothing,
  },
  ReanimatedModule: {
    installTurboModule: () => Object.assign(application, { __reanimatedModuleProxy: reanimated }),
  },
};
