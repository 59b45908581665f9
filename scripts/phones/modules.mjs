// The native modules that the phone apps are built with, each doing as little as the app needs. One that is missing here
// is missing for the app too: a package with a native part of its own has to be named.
import sqlite from 'node-sqlite3-wasm';

import { networkModules } from './network.mjs';

/** Answers every question with nothing, now or later. */
const quiet = (members = {}) =>
  new Proxy(members, {
    get: (all, name) => (name in all ? all[name] : name === 'then' ? undefined : () => undefined),
  });

export function reactNativeModules(phone) {
  const { os, size, insets, letters, kept, allows, isOnline, errors, opened, said, copy, promise, later } = phone;
  const { measures } = phone;
  const constants = (values, members) => quiet({ getConstants: () => copy(values), ...members });
  const display = { ...size, scale: 3, fontScale: letters, densityDpi: 420 };
  const pixels = { ...display, width: size.width * display.scale, height: size.height * display.scale };
  const dimensions =
    os === 'ios'
      ? { window: display, screen: display }
      : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
  const network = () => {
    const isConnected = isOnline();
    return { type: isConnected ? 'wifi' : 'none', isConnected, isInternetReachable: isConnected };
  };
  const links = quiet({
    getInitialURL: () => promise(() => null),
    canOpenURL: () => promise(() => true),
    openURL: (url) => promise(() => void opened.push(url)),
    openSettings: () => promise(() => void opened.push('settings')),
  });

  /** No screen reader, no less motion, no bold letters. What the app gives a reader to say is kept. */
  const accessibility = new Proxy(
    {},
    {
      get: (_, name) => (given) =>
        String(name).startsWith('announce') ? void said.push(given) : typeof given === 'function' && given(false),
    },
  );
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
    ImageLoader: quiet(),
    SoundManager: quiet(),
    KeyboardObserver: quiet(),
    [os === 'ios' ? 'AccessibilityManager' : 'AccessibilityInfo']: accessibility,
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
    NativeDOMCxx: quiet({ ...measures, linkRootNode: () => copy({}), isConnected: () => true }),
    [os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: animated,
    [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: links,
    ShareModule: { share: (content) => promise(() => (opened.push(content), { action: 'sharedAction' })) },
    ActionSheetManager: quiet({
      showShareActionSheetWithOptions(content, _fail, done) {
        opened.push(content);
        later(() => done(true, 'com.apple.UIKit.activity.SaveToCameraRoll'), 0);
      },
    }),
    ...networkModules({ ...phone, quiet }),

    // packages
    RNCAsyncStorage: quiet({
      multiGet: (keys, answer) => answer(null, copy(keys.map((key) => [key, kept.values.get(key) ?? null]))),
      multiSet: (pairs, answer) => answer(pairs.forEach(([key, text]) => kept.values.set(key, text))),
      multiRemove: (keys, answer) => answer(keys.forEach((key) => kept.values.delete(key))),
    }),
    RNCNetInfo: quiet({ getCurrentState: () => promise(network) }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } }),
    RNPermissions: quiet({
      check: () => promise(() => 'denied'),
      request: (name) => promise(() => (opened.push(`question: ${name}`), allows ? 'granted' : 'blocked')),
    }),
    RNSModule: quiet(),
    RNCWebViewModule: quiet(),
    RNViewShot: quiet({
      captureRef: () =>
        promise(() => {
          kept.disk.set('file:///cache/shot.png', Buffer.from('picture'));
          return 'file:///cache/shot.png';
        }),
    }),
    ReactNativeBlobUtil: quiet({
      getConstants: () => ({}),
      copyToMediaStore: (file, _folder, path) =>
        promise(() => (opened.push({ ...file, path }), 'content://downloads/1')),
      addCompleteDownload: () => promise(() => null),
    }),
    NativeWalletManager: quiet(),
  };
}

export function expoModules({ kept, allows, hasBiometry, opened, picks, copy, promise, SharedObject }) {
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
  const { disk } = kept;
  class FileSystemPath extends SharedObject {
    constructor(uri) {
      super();
      this.uri = uri;
    }
    validatePath() {}
    create({ overwrite = false, idempotent = false } = {}) {
      if (this.exists && !overwrite && !idempotent) throw new Error(`${this.uri} exists already.`);
      disk.set(this.uri, Buffer.alloc(0));
    }
  }
  class FileSystemFile extends FileSystemPath {
    get exists() {
      return disk.has(this.uri);
    }
    get size() {
      return disk.get(this.uri)?.length ?? 0;
    }
    write(content) {
      disk.set(this.uri, Buffer.from(content));
    }
    delete() {
      if (!disk.delete(this.uri)) throw new Error(`There is no ${this.uri}.`);
    }
    copy(to) {
      return promise(() => {
        if (!this.exists || to.exists) throw new Error(`${this.uri} can't be copied to ${to.uri}.`);
        disk.set(to.uri, disk.get(this.uri));
      });
    }
  }
  class FileSystemDirectory extends FileSystemPath {
    get exists() {
      return [...disk.keys()].some((uri) => uri.startsWith(this.uri));
    }
    delete() {
      for (const uri of disk.keys()) if (uri.startsWith(this.uri)) disk.delete(uri);
    }
  }

  /** What the member chooses next; without anything they change their mind. A promise comes late, as from the cloud. */
  const picked = (folder, describe) => () =>
    promise(async () => {
      const file = await picks.shift();
      if (!file) return { canceled: true, assets: null };
      const uri = `file:///cache/${folder}/${disk.size}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`;
      disk.set(uri, Buffer.from(file.content));
      return { canceled: false, assets: [{ uri, mimeType: file.type, ...describe(file, disk.get(uri).length) }] };
    });
  const pickPhoto = picked('ImagePicker', ({ name }, fileSize) => ({ fileName: name, fileSize, width: 9, height: 9 }));
  const granted = copy({
    status: allows ? 'granted' : 'denied',
    granted: allows,
    canAskAgain: allows,
    expires: 'never',
  });
  const notices = { status: 'denied', granted: false, canAskAgain: false, expires: 'never' };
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
    ExpoClipboard: { setStringAsync: (text) => promise(() => (opened.push(text), true)) },
    ExpoDevice: { modelName: 'Phone' },
    ExpoDocumentPicker: { getDocumentAsync: picked('DocumentPicker', ({ name }, size) => ({ name, size })) },
    ExponentImagePicker: {
      ...answers({ getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted }),
      launchCameraAsync: pickPhoto,
      launchImageLibraryAsync: pickPhoto,
    },
    ExpoFetchModule: { NativeRequest: class extends SharedObject {}, NativeResponse: class extends SharedObject {} },
    ExpoFontLoader: { loadAsync: () => promise(() => undefined), getLoadedFonts: () => copy([]) },
    ExpoFontUtils: {},
    ExpoInAppUpdates: answers({ checkForUpdate: { updateAvailable: false } }),
    ExpoLocalAuthentication: {
      ...answers({ hasHardwareAsync: hasBiometry, isEnrolledAsync: hasBiometry }),
      authenticateAsync: () =>
        promise(() => (opened.push('question: biometry'), { success: allows, error: 'user_cancel' })),
    },
    ExpoLocation: answers({
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      hasServicesEnabledAsync: true,
      getLastKnownPositionAsync: { coords: { latitude: -3.73, longitude: -38.52 } },
    }),
    ExpoSecureStore: {
      getValueWithKeyAsync: (key) => promise(() => kept.secrets.get(key) ?? null),
      setValueWithKeyAsync: (text, key) => promise(() => void kept.secrets.set(key, text)),
      deleteValueWithKeyAsync: (key) => promise(() => void kept.secrets.delete(key)),
    },
    ExpoSharing: { shareAsync: (url) => promise(() => void opened.push({ url })) },
    ExpoSplashScreen: answers({ preventAutoHideAsync: true, hideAsync: true }),
    ExpoSQLite: {
      ...answers({ ensureDatabasePathExistsAsync: null }),
      defaultDatabaseDirectory: '/',
      NativeDatabase,
      NativeStatement,
    },
    ExpoUpdates: { isEnabled: false, initialContext: copy({}) },
    FileSystem: { FileSystemFile, FileSystemDirectory, cacheDirectory: 'file:///cache/' },

    ExpoBackgroundNotificationTasksModule: {},
    ExpoBadgeModule: {},
    ExpoNotificationCategoriesModule: {},
    ExpoNotificationChannelGroupManager: {},
    ExpoNotificationChannelManager: answers({ setNotificationChannelAsync: null }),
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: () => promise(() => notices),
      requestPermissionsAsync: () => promise(() => (opened.push('question: notifications'), notices)),
    },
    ExpoNotificationPresenter: answers({ dismissAllNotificationsAsync: null }),
    ExpoNotificationScheduler: {},
    ExpoNotificationsEmitter: {},
    ExpoNotificationsHandlerModule: {},
    ExpoPushTokenManager: answers({ getDevicePushTokenAsync: 'address' }),
    ExpoTopicSubscriptionModule: {},
    NotificationsServerRegistrationModule: {},
  };
}
