// A phone in miniature: the native half that the app's own bundle needs to start, draw and be used. It draws nothing,
// but knows what would be on the screen.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

import { expoModules, reactNativeModules } from './modules.mjs';

const size = { width: 390, height: 844 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };

// What lives on the app's side. The engine of the phones lacks some newer functions: the app must do without them.
const inside = `
  for (const name of ['allSettled', 'any', 'withResolvers']) delete Promise[name];
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  delete Object.groupBy;
  delete Array.fromAsync;
  class EventEmitter {
    #all = new Map();
    #of(name) { if (!this.#all.has(name)) this.#all.set(name, new Set()); return this.#all.get(name); }
    addListener(name, listener) { this.#of(name).add(listener); return { remove: () => this.#of(name).delete(listener) }; }
    removeAllListeners(name) { this.#all.delete(name); }
    emit(name, ...values) { this.#of(name).forEach((listener) => listener(...values)); }
  }
  class SharedObject extends EventEmitter { release() {} }
  globalThis.expo = {
    EventEmitter, SharedObject, NativeModule: class extends EventEmitter {}, SharedRef: class extends SharedObject {},
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
  ({
    copy: (text) => JSON.parse(text),
    promise: (work) => new Promise((done, fail) => work(done, (message, code) => fail(Object.assign(new Error(message), { code })))),
    module: (members) => Object.assign(new expo.NativeModule(), members),
  });
`;

/** `kept` is what another phone of this kind had stored: the app then starts as after a restart. */
export function startApp({ os, bundle, kept = { values: new Map(), secrets: new Map(), files: new Map() }, isOnline }) {
  const context = vm.createContext({});
  const global = vm.runInContext('globalThis', context);
  const app = vm.runInContext(inside, context);
  const errors = [];
  const timers = new Set();
  const callable = {};
  let surface = [];
  let handleEvent;

  // Nothing of this side may reach the app as it is: its lists and promises would be of another kind.
  const copy = (value) => (value !== null && typeof value === 'object' ? app.copy(JSON.stringify(value)) : value);
  const promise = (work) =>
    app.promise(async (done, fail) => {
      try {
        done(copy(await work()));
      } catch (error) {
        fail(error.message, error.code);
      }
    });
  const guarded =
    (work) =>
    (...values) => {
      try {
        return work(...values);
      } catch (error) {
        errors.push(error.stack ?? String(error));
      }
    };
  const tell = guarded((name, ...values) => callable.RCTDeviceEventEmitter().emit(name, ...values.map(copy)));
  const later =
    (start) =>
    (work, time, ...values) => {
      const timer = start(guarded(work), time, ...values);
      timers.add(timer);
      return Number(timer);
    };

  // ---- the engine and its clock
  Object.assign(global, {
    global,
    atob,
    btoa,
    TextEncoder,
    __DEV__: false,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, make) => (callable[name] = make),
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: () => {},
    setTimeout: later(setTimeout),
    setInterval: later(setInterval),
    clearTimeout,
    clearInterval: clearTimeout,
    setImmediate: (work, ...values) => global.setTimeout(work, 0, ...values),
    clearImmediate: clearTimeout,
    requestAnimationFrame: (work) => global.setTimeout(() => work(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    queueMicrotask: (work) => queueMicrotask(guarded(work)),
    nativeRuntimeScheduler: {
      unstable_NormalPriority: 3,
      unstable_now: () => performance.now(),
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_cancelCallback: (task) => (task.work = undefined),
      unstable_scheduleCallback(_priority, work) {
        const task = { work };
        const run = () => {
          task.work = task.work?.(false);
          if (typeof task.work === 'function') global.setTimeout(run, 0);
        };
        global.setTimeout(run, 0);
        return task;
      },
    },
  });

  // ---- the screen: a tree of nodes, each with its name, properties and children
  const emit = guarded((node, event, data) => handleEvent(node.instance, event, copy({ ...data, target: node.tag })));
  const drawn = new WeakSet();
  const settle = (node) => {
    if (!drawn.has(node.instance)) {
      drawn.add(node.instance);
      const layout = { x: 0, y: 0, width: size.width, height: 100 };
      if (node.props.onLayout) emit(node, 'topLayout', { layout });
      if (node.name === 'RNCSafeAreaProvider')
        emit(node, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...size } });
    }
    node.children.forEach(settle);
  };
  const clone = (node, props, children = node.children) => ({
    ...node,
    props: { ...node.props, ...props },
    children: [...children],
  });
  global.nativeFabricUIManager = {
    registerEventHandler: (handler) => (handleEvent = handler),
    createNode: (tag, name, _root, props, instance) => ({ tag, name, props: { ...props }, instance, children: [] }),
    cloneNode: (node) => clone(node),
    cloneNodeWithNewProps: clone,
    cloneNodeWithNewChildren: (node) => clone(node, {}, []),
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
    createChildSet: () => [],
    appendChild: (node, child) => (node.children.push(child), node),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      surface = set;
      global.setTimeout(() => set.forEach(settle), 0);
    },
    measure: (_node, answer) => answer(0, 0, size.width, 100, 0, 0),
    measureInWindow: (_node, answer) => answer(0, 0, size.width, 100),
    dispatchCommand() {},
    setNativeProps() {},
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_getCurrentEventPriority: () => 32,
  };

  // ---- native modules
  const phone = { os, size, insets, kept, isOnline, errors, copy, promise, tell, later: global.setTimeout };
  global.nativeModuleProxy = reactNativeModules(phone);
  const modules = expoModules({ ...phone, ...global.expo });
  global.expo.modules = Object.fromEntries(Object.entries(modules).map(([name, it]) => [name, app.module(it)]));

  guarded(() => vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: `${os}.bundle` }))();
  guarded(() => global.RN$AppRegistry.runApplication('main', copy({ rootTag: 1, initialProps: {} })))();

  // ---- what a member sees and does
  function* visible(nodes = surface) {
    for (const node of nodes) {
      if (node.props.display === 'none' || node.props.activityState === 0) continue;
      yield node;
      yield* visible(node.name === 'RNSScreenStack' ? node.children.slice(-1) : node.children);
    }
  }
  const textOf = (node) => node.props.text ?? node.children.map(textOf).join('');
  const texts = () => [...visible()].filter(({ name }) => name === 'RCTText').map(textOf);
  const isText = ({ name }) => name === 'RCTText';
  const isField = ({ name }) => name.includes('TextInput');
  const isReady = ({ name, props }) =>
    name === 'RCTView' && props.accessible === true && !props.accessibilityState?.disabled;

  /** Waits until something with this text or label is on the screen. */
  async function see(text, isWanted = (node) => isText(node) || isReady(node)) {
    const end = Date.now() + 20_000;
    for (;;) {
      const says = (node) => (node.props.accessibilityLabel ?? textOf(node)).includes(text);
      const found = [...visible()].findLast((node) => isWanted(node) && says(node));
      if (found) return found;
      if (errors.length > 0) throw new Error(errors.join('\n'));
      if (Date.now() > end) throw new Error(`"${text}" does not appear. The screen says: ${texts().join(' | ')}`);
      await new Promise((done) => setTimeout(done, 50));
    }
  }
  return {
    kept,
    see,
    async press(text) {
      const node = await see(text, isReady);
      const touch = { pageX: 1, pageY: 1, locationX: 1, locationY: 1, identifier: 0, timestamp: Date.now() };
      emit(node, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      emit(node, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },
    async fill(text, value) {
      const node = await see(text, isField);
      emit(node, 'topFocus', {});
      emit(node, 'topChange', { text: value, eventCount: 1 });
      emit(node, 'topBlur', {});
    },
    stop() {
      timers.forEach(clearTimeout);
      if (errors.length > 0) throw new Error(errors.join('\n'));
    },
  };
}
