// A phone in miniature: the native half that the app's own bundle needs to start, draw and be used. It draws nothing,
// but knows what would be on the screen.
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

import { bundleOf } from './bundles.mjs';
import { createFinger } from './finger.mjs';
import { createKeyboard } from './keyboard.mjs';
import { expoModules, reactNativeModules } from './modules.mjs';
import { isControl, isField, isText, nameOf, wordsOf } from './nodes.mjs';
import { createScreen } from './screen.mjs';

// The members' phones are in Brazil, wherever this one runs.
process.env.TZ = 'America/Fortaleza';

const usualSize = { width: 390, height: 844 };
/** Small phones have neither a camera in their screen nor a bar below it. */
const insetsOf = ({ height }) =>
  height < 700 ? { top: 24, right: 0, bottom: 0, left: 0 } : { top: 47, right: 0, bottom: 34, left: 0 };

// What lives on the app's side. The engine of the phones lacks some newer functions: the app must do without them.
const inside = `
  for (const name of ['allSettled', 'any', 'withResolvers']) delete Promise[name];
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  delete Object.groupBy;
  delete Array.fromAsync;
  const Clock = Date;
  let ahead = 0;
  globalThis.Date = class Date extends Clock {
    constructor(...values) { if (values.length > 0) super(...values); else super(Clock.now() + ahead); }
    static now() { return Clock.now() + ahead; }
  };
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
    pass: (time) => { ahead += time; },
  });
`;

/** What outlives the app: stored values, databases, files, and by its cookie the sandbox's own copy of the members. */
const emptyPhone = () => ({
  values: new Map(),
  secrets: new Map(),
  files: new Map(),
  disk: new Map(),
  cookie: `sandbox=phone${randomUUID().slice(0, 8)}`,
});

/**
 * Starts the app on an `android` or `ios` phone. With the `kept` of another one it starts as after a restart. Whatever it
 * asks the network for, the sandbox at `port` answers. Without `allows` the member refuses all that the phone asks for it.
 */
export function startApp({
  os,
  port = Number(process.env.SANDBOX_PORT || 4100),
  kept = emptyPhone(),
  isOnline = true,
  allows = true,
  hasBiometry = false,
  size = usualSize,
  letters = 1,
}) {
  const backEnd = { host: '127.0.0.1', port };
  const context = vm.createContext({});
  const global = vm.runInContext('globalThis', context);
  const app = vm.runInContext(inside, context);
  const errors = [];
  let hasNetwork = isOnline;
  const timers = new Set();
  const callable = {};
  /** What the app has opened, shared, saved or asked of the member outside its own screen. */
  const opened = [];
  const said = [];
  /** Where the app has led the screen reader. */
  let read;
  const running = new Map();
  /** Files that the member chooses next, as `{ name, type, content }`. */
  const picks = [];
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
  const settings = { os, size, letters, port };
  const tools = { settings, emit, tell, later: global.setTimeout };
  const keyboard = createKeyboard(tools);
  const insets = insetsOf(size);
  const screen = createScreen({ ...tools, insets, keyboard, copy });
  const clone = (node, props, children = node.children) => ({
    ...node,
    props: props ? { ...node.props, ...props } : node.props,
    children: [...children],
  });
  global.nativeFabricUIManager = {
    registerEventHandler: (handler) => (handleEvent = handler),
    createNode: (tag, name, _root, props, instance) => ({ tag, name, props: { ...props }, instance, children: [] }),
    cloneNode: (node) => clone(node),
    cloneNodeWithNewProps: clone,
    cloneNodeWithNewChildren: (node) => clone(node, undefined, []),
    cloneNodeWithNewChildrenAndProps: (node, props) => clone(node, props, []),
    createChildSet: () => [],
    appendChild: (node, child) => (node.children.push(child), node),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot: (_root, set) => screen.draw(set),
    ...screen.measures,
    // They take their time: what the phone does by itself when it is touched comes first.
    dispatchCommand: (node, command, values) =>
      void global.setTimeout(() => (isField(node) ? keyboard : screen).command(node, command, values), 0),
    configureNextLayoutAnimation: (_wishes, end) => later(() => end?.(), 0),
    setNativeProps() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    setIsJSResponder: (node, isGiven, isAlone) => finger.give(isGiven ? { node, isAlone } : undefined),
    sendAccessibilityEvent: (node) => (read = node),
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_getCurrentEventPriority: () => 2,
  };

  // ---- native modules
  const phone = {
    ...{ os, size, insets, letters, kept, running, allows, hasBiometry },
    ...{ backEnd, errors, opened, said, picks, copy, promise, tell, measures: screen.measures },
    isOnline: () => hasNetwork,
    later: global.setTimeout,
  };
  global.nativeModuleProxy = reactNativeModules(phone);
  const modules = expoModules({ ...phone, ...global.expo });
  global.expo.modules = Object.fromEntries(Object.entries(modules).map(([name, it]) => [name, app.module(it)]));

  const code = readFileSync(bundleOf(os), 'utf8');
  guarded(() => vm.runInContext(code, context, { filename: `${os}.bundle` }))();
  guarded(() => global.RN$AppRegistry.runApplication('main', copy({ rootTag: 1, initialProps: {} })))();

  // ---- what a member sees and does
  function* visible(nodes = screen.tree()) {
    for (const node of nodes) {
      if (node.props.display === 'none' || node.props.activityState === 0) continue;
      yield node;
      yield* visible(node.name === 'RNSScreenStack' ? node.children.slice(-1) : node.children);
    }
  }
  const isReady = (node) => isControl(node) && !node.props.accessibilityState?.disabled;
  const texts = () => [...visible()].flatMap((node) => (isText(node) || isField(node) ? wordsOf(node) || [] : []));
  const says = (text) => (node) => (text instanceof RegExp ? text.test(nameOf(node)) : nameOf(node).includes(text));
  const pause = (time) => new Promise((done) => setTimeout(done, time));

  async function until(find, missing) {
    const end = Date.now() + 20_000;
    for (;;) {
      const found = find();
      if (found) return found;
      if (errors.length > 0) throw new Error(errors.join('\n'));
      if (Date.now() > end) throw new Error(`${missing()}. The screen says: ${texts().join(' | ')}`);
      await pause(20);
    }
  }

  /** Waits until something with this text or label is on the screen; of several it is the last, which lies above. */
  const find = (text, isWanted = (node) => isText(node) || isReady(node)) =>
    [...visible()].findLast((node) => isWanted(node) && says(text)(node));
  const see = (text, isWanted) =>
    until(
      () => find(text, isWanted),
      () => `"${text}" does not appear`,
    );

  const finger = createFinger({ settings, screen, keyboard, emit, pause });
  /** Touches this as soon as a finger can, and gives what it then was. */
  async function touch(text, isWanted, move) {
    let cover;
    const [node, place] = await until(
      () => {
        const there = find(text, isWanted);
        const found = there ? finger.find(there) : {};
        cover = found.cover;
        return found.touched && [there, found];
      },
      () => (cover ? `"${text}" can't be touched, ${cover} is in the way` : `"${text}" does not appear`),
    );
    await (move ? finger.drag(place, move) : finger.touch(place));
    return node;
  }

  /** Waits until the app has made of a field's new text what it makes of it, as a mask does. */
  async function answered(node) {
    const field = keyboard.fieldOf(node);
    const isAnswered = () => {
      const { props } = screen.placeOf(node).node ?? node;
      return props.mostRecentEventCount === field.changes && (props.text ?? '') === field.state().text;
    };
    await until(isAnswered, () => `The app makes nothing of "${field.state().text}"`);
    await pause(20);
  }

  /** As phones do: what goes beyond the longest text never reaches the app. */
  async function write(node, value) {
    const field = keyboard.fieldOf(node);
    field.setSelection(0, Infinity);
    field.press(value.slice(0, node.props.maxLength));
    keyboard.tellOf(node, 'topChange');
    await answered(node);
  }

  async function ask(path, wishes) {
    const headers = { cookie: kept.cookie, 'content-type': 'application/json' };
    return (await fetch(`http://127.0.0.1:${port}/sandbox/control${path}`, { headers, ...wishes })).json();
  }

  /** Something is there to read and to press, and nothing is still on its way. */
  const isAtRest = () => {
    const all = [...visible()];
    return (
      running.size === 0 &&
      all.filter(isText).map(wordsOf).join('').length > 5 &&
      all.some(isReady) &&
      !all.some((node) => (isText(node) || node.props.accessibilityLabel) && nameOf(node).startsWith('Carregando'))
    );
  };

  return {
    kept,
    opened,
    /** What the screen reader was given to say by the app itself. */
    said,
    picks,
    texts,
    see,
    /** Waits until nothing on the screen says this any more. */
    gone: (text) =>
      until(
        () => ![...visible()].some((node) => isText(node) && says(text)(node)),
        () => `"${text}" stays`,
      ),
    async press(text) {
      await touch(text, isReady);
      // Nobody presses the next button before this one has shown what it did.
      await pause(50);
    },
    /** Presses a text that is a link by itself. */
    async tap(text) {
      await touch(text, isText);
      await pause(50);
    },
    /** Presses with a shaking hand: once more, before anybody has read what came. Gives what the second touch met. */
    async pressTwice(text) {
      await touch(text, isReady);
      await pause(120);
      const met = await finger.touchAgain();
      await pause(50);
      return met && nameOf(met);
    },
    /** Presses as Android's screen reader does, which touches nothing. */
    async activate(text) {
      emit(await see(text, isReady), 'topClick');
      await pause(50);
    },
    /** Waits until the app has led the screen reader to what says this. */
    hear: (text) =>
      until(
        () => read && says(text)(read),
        () => `The screen reader is on "${read && nameOf(read)}", not on "${text}"`,
      ),
    /** Drags this by so many points, as `{ y: -300 }` to read on. */
    drag: (text, by) => touch(text, undefined, by),
    /** Types into the field of this name. */
    fill: async (text, value) => write(await touch(text, isField), value),
    /** Types into the field that has the keyboard. */
    type: (value) => write(keyboard.focused(), value),
    /** The field that has the keyboard. */
    focused: keyboard.focused,
    /** Presses the keyboard's own key, which leads on or ends it. */
    async next() {
      const node = keyboard.focused();
      emit(node, 'topSubmitEditing', { text: keyboard.fieldOf(node).state().text });
      if ((screen.placeOf(node).node ?? node).props.submitBehavior === 'blurAndSubmit') keyboard.leave(node);
      await pause(400);
    },
    /** Taps the field of this name before this part of its text, presses these keys, and reads what then stands there. */
    async correct(text, part, keys) {
      const node = await touch(text, isField);
      const field = keyboard.fieldOf(node);
      const place = field.state().text.indexOf(part);
      field.setSelection(place, place);
      keyboard.tellOf(node, 'topSelectionChange');
      for (const key of keys) {
        field.press(key);
        keyboard.tellOf(node, 'topChange');
        keyboard.tellOf(node, 'topSelectionChange');
        await answered(node);
      }
      return field.state().text;
    },
    /** Opens a route by its name, as `app.goTo` does in a browser's console. */
    goTo: (...values) => guarded(() => global.app.goTo(...values.map(copy)))(),
    get routes() {
      return [...global.app.signedInRoutes];
    },
    /** What the app has told its error reports, as "TypeError: ...". */
    get reports() {
      const all = [...(global.__recorded ?? [])].filter(({ service }) => service === 'crashReports');
      return all.map(({ name, details }) => `${name}: ${details}`);
    },
    /** Android's own way back. */
    pressBack: () => tell('hardwareBackPress'),
    /** An address that another app opens. */
    follow: (url) => tell('url', { url }),
    /** `background` or `active`. */
    turn: (state) => tell('appStateDidChange', { app_state: state }),
    /** The phone finds a network, or loses it. */
    connect(isConnected) {
      hasNetwork = isConnected;
      tell('netInfo.networkStatusDidChange', { isConnected, isInternetReachable: isConnected });
    },
    /** The member is back after so many hours. */
    leaveFor(hours) {
      tell('appStateDidChange', { app_state: 'background' });
      app.pass(hours * 3_600_000);
      tell('appStateDidChange', { app_state: 'active' });
    },
    /** What the sandbox's control path is told, and the requests that it has received from this phone. */
    control: (wishes) => ask('', { method: 'POST', body: JSON.stringify(wishes) }),
    requests: () => ask('/requests'),
    pause,
    /** What shows now, for whoever draws or judges it. */
    look: screen.look,
    /** Waits until the screen has come to rest. */
    rest: () => until(isAtRest, () => 'The screen does not come to rest'),
    stop() {
      timers.forEach(clearTimeout);
      if (errors.length > 0) throw new Error(errors.join('\n'));
    },
  };
}
