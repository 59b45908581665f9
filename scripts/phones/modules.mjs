// The native modules that the phone apps are built with, each doing as little as the app needs. One that is missing here
// is missing for the app too: a package with a native part of its own has to be named.
import http from 'node:http';

import sqlite from 'node-sqlite3-wasm';

/** Answers every question with nothing, now or later. */
const quiet = (members = {}) =>
  new Proxy(members, {
    get: (all, name) => (name in all ? all[name] : name === 'then' ? undefined : () => undefined),
  });

export function reactNativeModules({ os, size, insets, kept, isOnline, errors, copy, promise, tell, later }) {
  const constants = (values) => quiet({ getConstants: () => copy(values) });
  const display = { ...size, scale: 3, fontScale: 1, densityDpi: 420 };
  const dimensions =
    os === 'ios'
      ? { window: display, screen: display }
      : { windowPhysicalPixels: display, screenPhysicalPixels: display };
  const network = { type: isOnline ? 'wifi' : 'none', isConnected: isOnline, isInternetReachable: isOnline };
  const links = quiet({ getInitialURL: () => promise(() => null) });
  let requests = 0;

  function send(id, { method, url, headers, data }) {
    const end = (message) => tell('didCompleteNetworkResponse', [id, message, false]);
    if (!isOnline) return void later(() => end('There is no network.'), 0);
    const request = http.request(url, { method, headers: { ...headers }, agent: false }, async (answer) => {
      const text = (await answer.toArray()).join('');
      tell('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
      tell('didReceiveNetworkData', [id, text]);
      end(null);
    });
    request.on('error', ({ message }) => end(message));
    request.end(data?.string);
  }

  /** No screen reader, no less motion, no bold letters. */
  const isNothingSpecial = new Proxy({}, { get: () => (answer) => typeof answer === 'function' && answer(false) });
  const animated = quiet({
    startAnimatingNode(_id, _node, { frames = [], iterations, toValue }, end) {
      if (iterations !== -1) later(() => end(copy({ finished: true, value: toValue })), frames.length * 16);
    },
  });

  return {
    // React Native's own
    PlatformConstants: constants({
      Version: 34,
      osVersion: '18.0',
      reactNativeVersion: { major: 0, minor: 86, patch: 0 },
    }),
    DeviceInfo: constants({ Dimensions: dimensions }),
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    I18nManager: constants({ isRTL: false }),
    StatusBarManager: constants({ HEIGHT: insets.top }),
    AppState: constants({ initialAppState: 'active' }),
    BlobModule: constants({}),
    ImageLoader: quiet(),
    SoundManager: quiet(),
    KeyboardObserver: quiet(),
    [os === 'ios' ? 'AccessibilityManager' : 'AccessibilityInfo']: isNothingSpecial,
    DeviceEventManager: quiet(),
    ExceptionsManager: quiet({
      reportException({ message, stack }) {
        // a package asks React Native for what the new architecture has no more, and does without
        if (message.includes('[ReactNative Architecture]')) return;
        errors.push([message, ...stack.map((at) => `  at ${at.methodName}:${at.lineNumber}`)].join('\n'));
      },
    }),
    NativeReactNativeFeatureFlagsCxx: {},
    NativeMicrotasksCxx: { queueMicrotask: (work) => queueMicrotask(work) },
    NativeDOMCxx: quiet({ linkRootNode: () => copy({}) }),
    [os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: animated,
    [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: links,
    Networking: quiet({
      sendRequest(...values) {
        if (os === 'ios') {
          const [request, started] = values;
          started((requests += 1));
          send(requests, request);
        } else {
          const [method, url, id, headers, data] = values;
          send(id, { method, url, data, headers: Object.fromEntries(headers) });
        }
      },
    }),

    // packages
    RNCAsyncStorage: quiet({
      multiGet: (keys, answer) => answer(null, copy(keys.map((key) => [key, kept.values.get(key) ?? null]))),
      multiSet: (pairs, answer) => answer(pairs.forEach(([key, text]) => kept.values.set(key, text))),
      multiRemove: (keys, answer) => answer(keys.forEach((key) => kept.values.delete(key))),
    }),
    RNCNetInfo: quiet({ getCurrentState: () => promise(() => network) }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } }),
    RNPermissions: quiet({ check: () => promise(() => 'denied') }),
    RNSModule: quiet(),
    RNCWebViewModule: quiet(),
    RNViewShot: quiet(),
    ReactNativeBlobUtil: quiet(),
    NativeWalletManager: quiet(),
  };
}

export function expoModules({ kept, copy, promise, SharedObject }) {
  const answers = (members) =>
    Object.fromEntries(Object.entries(members).map(([name, value]) => [name, () => promise(() => value)]));

  class NativeDatabase extends SharedObject {
    constructor(path) {
      super();
      const isNew = path === ':memory:' || !kept.files.has(path);
      this.file = isNew ? new sqlite.Database() : kept.files.get(path);
      if (path !== ':memory:') kept.files.set(path, this.file);
    }
    initAsync = () => promise(() => undefined);
    closeAsync = () => promise(() => undefined);
    execAsync = (source) => promise(() => this.file.exec(source));
    prepareAsync = (statement, source) => promise(() => void Object.assign(statement, { file: this.file, source }));
  }
  class NativeStatement extends SharedObject {
    runAsync = (_database, values) =>
      promise(() => {
        if (/^(select|pragma)/i.test(this.source)) this.rows = this.file.all(this.source, Object.values(values));
        else this.file.run(this.source, Object.values(values));
        return { changes: 0, lastInsertRowId: 0, firstRowValues: Object.values(this.rows?.[0] ?? {}) };
      });
    getColumnNamesAsync = () => promise(() => Object.keys(this.rows?.[0] ?? {}));
    getAllAsync = () => promise(() => this.rows.slice(1).map((row) => Object.values(row)));
    finalizeAsync = () => promise(() => undefined);
  }
  class FileSystemFile extends SharedObject {
    validatePath() {}
  }

  /** The member changes their mind about every file. */
  const nothingPicked = copy({ canceled: true, assets: null });
  const granted = copy({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
  class NativeCalendar extends SharedObject {
    allowsModifications = true;
    createEvent() {
      return promise(() => new SharedObject());
    }
  }

  return {
    CalendarNext: {
      ...answers({ getCalendarPermissions: granted, requestCalendarPermissions: granted }),
      getCalendars: () => promise(() => [new NativeCalendar()]),
      getDefaultCalendarSync: () => new NativeCalendar(),
      ExpoCalendar: NativeCalendar,
      ExpoCalendarEvent: class extends SharedObject {},
      ExpoCalendarAttendee: class extends SharedObject {},
      ExpoCalendarReminder: class extends SharedObject {},
    },
    ExpoCalendar: {},
    ExponentConstants: { manifest: copy({ version: '1.0.0' }), executionEnvironment: 'bare' },
    ExpoApplication: {},
    ExpoAsset: {},
    ExpoClipboard: {},
    ExpoDevice: { modelName: 'Phone' },
    ExpoDocumentPicker: answers({ getDocumentAsync: nothingPicked }),
    ExponentImagePicker: answers({
      requestCameraPermissionsAsync: granted,
      launchCameraAsync: nothingPicked,
      launchImageLibraryAsync: nothingPicked,
    }),
    ExpoFetchModule: { NativeRequest: class extends SharedObject {}, NativeResponse: class extends SharedObject {} },
    ExpoFontLoader: { loadAsync: () => promise(() => undefined), getLoadedFonts: () => copy([]) },
    ExpoFontUtils: {},
    ExpoInAppUpdates: answers({ checkForUpdate: { updateAvailable: false } }),
    ExpoLocalAuthentication: answers({ hasHardwareAsync: false, isEnrolledAsync: false }),
    ExpoLocation: {},
    ExpoSecureStore: {
      getValueWithKeyAsync: (key) => promise(() => kept.secrets.get(key) ?? null),
      setValueWithKeyAsync: (text, key) => promise(() => void kept.secrets.set(key, text)),
    },
    ExpoSharing: {},
    ExpoSplashScreen: answers({ preventAutoHideAsync: true, hideAsync: true }),
    ExpoSQLite: {
      ...answers({ ensureDatabasePathExistsAsync: null }),
      defaultDatabaseDirectory: '/',
      NativeDatabase,
      NativeStatement,
    },
    ExpoUpdates: { isEnabled: false, initialContext: copy({}) },
    FileSystem: { FileSystemFile, FileSystemDirectory: FileSystemFile, cacheDirectory: 'file:///cache/' },

    // notices: without the settings of a push service the phone gives no address
    ExpoBackgroundNotificationTasksModule: {},
    ExpoBadgeModule: {},
    ExpoNotificationCategoriesModule: {},
    ExpoNotificationChannelGroupManager: {},
    ExpoNotificationChannelManager: answers({ setNotificationChannelAsync: null }),
    ExpoNotificationPermissionsModule: answers({ requestPermissionsAsync: { granted: false } }),
    ExpoNotificationPresenter: {},
    ExpoNotificationScheduler: {},
    ExpoNotificationsEmitter: {},
    ExpoNotificationsHandlerModule: {},
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: () => promise(() => Promise.reject(new Error('There is no push service.'))),
    },
    ExpoTopicSubscriptionModule: {},
    NotificationsServerRegistrationModule: {},
  };
}
