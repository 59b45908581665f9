import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import withFirebase from '@react-native-firebase/app/app.plugin';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ExportedConfig,
  IOSConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withXcodeProject,
} from 'expo/config-plugins';

// Everything native is said here; the android and ios folders are generated and never edited by hand.
// Names and links that differ between brands stand in companies/<brand>.

function stop(message: string): never {
  // oxlint-disable-next-line no-console
  console.error(message);
  process.exit(1);
}

const portalHosts: string[] = (process.env.EXPO_PUBLIC_UNIVERSAL_LINKS ?? '')
  .split(',')
  .filter(Boolean)
  .map((origin: string): string => {
    const host = /^https:\/\/([\w.-]+)$/.exec(origin)?.[1];
    return (
      host ?? stop(`EXPO_PUBLIC_UNIVERSAL_LINKS must hold addresses such as "https://portal.example", not "${origin}".`)
    );
  });

// What of the portals the app can show: all else stays in the browser. The navigation's table of links is behind it.
const stay = '/servicos/minha-internacao';
const linkedPaths = [
  ...['', '/visitas-medicas', '/pareceres', '/prescricoes', '/procedimentos'].map((page) => stay + page),
  ...['/exames', '/exames/solicitados', '/orientacoes-gerais', '/dados-do-paciente'].map((page) => stay + page),
  ...['/my-profile', '/report-bug', '/contact-us', '/chat-options', '/perks-club'],
].map((path) => ({ path }));
const linkedFolders = ['/embed/', '/schedule/'].map((pathPrefix) => ({ pathPrefix }));

// Stores take each number once, and only a higher one than before.
const buildNumber = process.env.BUILD_NUMBER || '1';

// Phones run signed updates only: whoever gets hold of the address that they come from can't send code.
const certificate = './companies/RirudIvir/updates/certificate.pem';
if (process.env.UPDATES_URL && !existsSync(certificate))
  stop(`UPDATES_URL needs ${certificate}. This makes it, once, and the key that signs updates:
npx expo-updates codesigning:generate --certificate-output-directory ${dirname(certificate)} --key-output-directory ../updates-key --certificate-validity-duration-years 20 --certificate-common-name RirudIvir`);

// Firebase enters each system with its own file: without it, it would stop the native project.
const androidServices = process.env.GOOGLE_SERVICES_JSON;
const iosServices = process.env.GOOGLE_SERVICES_PLIST;

// The store refuses an iPhone app that lacks the text for anything its packages could ask for, asked or not: also for
// movements and reminders.
const reasons = {
  camera: 'Para fotografar pedidos médicos, notas fiscais e outros documentos que você envia pelo app.',
  photos: 'Para anexar fotos de documentos e salvar a sua carteirinha.',
  location: 'Para mostrar médicos, clínicas e hospitais perto de você.',
  microphone: 'Para você falar com o médico na teleconsulta.',
  calendar: 'Para colocar suas consultas e exames na agenda do celular.',
  faceId: 'Para você entrar sem digitar a senha.',
};

const fonts = [
  'SourceSansPro-Light',
  'SourceSansPro-Regular',
  'SourceSansPro-SemiBold',
  'SourceSansPro-Bold',
  'crvsuperapp',
];

const icons = './companies/RirudIvir/app-icon';
const brandColor = '#1539AA';

// Phones tell whether another app can open an address only for the kinds named here. Web pages inside the app link to them.
const telehealthScheme = /^[a-z][\w.+-]*(?=:)/i.exec(process.env.EXPO_PUBLIC_URL_TELEHEALTH_APP ?? '');
const foreignSchemes = ['tel', 'mailto', 'whatsapp', 'maps', 'geo', 'itms-apps', 'market', ...(telehealthScheme ?? [])];

/** The app has one look, a light one: under a phone's dark theme Android would write white on white. */
function withLightTheme(app: ExpoConfig): ExpoConfig {
  return withAndroidStyles(app, (styles) => {
    const theme = styles.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The generated Android project has no theme "AppTheme".');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: theme.$,
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return styles;
  });
}

const debugSigned = `signingConfig signingConfigs.debug
            def enableShrinkResources`;
const uploadSigned = `if (project.hasProperty('uploadStoreFile')) {
                signingConfig signingConfigs.create('upload') {
                    storeFile file(uploadStoreFile)
                    storePassword uploadStorePassword
                    keyAlias uploadKeyAlias
                    keyPassword uploadKeyPassword
                }
            } else signingConfig signingConfigs.debug
            def enableShrinkResources`;

/** Google Play refuses what is signed with the key that everybody has. */
function withUploadKey(app: ExpoConfig): ExpoConfig {
  return withAppBuildGradle(app, (gradle) => {
    const { contents } = gradle.modResults;
    if (!contents.includes(debugSigned)) throw new Error('The generated build.gradle signs in another way.');
    gradle.modResults.contents = contents.replace(debugSigned, uploadSigned);
    return gradle;
  });
}

const startOfActivity = `super.onCreate(null)
  }
`;
const startWithLinks = `// An app that the system had ended is given the link of its first start again, which was followed then.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
    ${startOfActivity}
  // A link that comes before the app is ready is asked for as the one that it was started with.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

function withFreshLinks(app: ExpoConfig): ExpoConfig {
  return withMainActivity(app, (activity) => {
    const { contents } = activity.modResults;
    if (!contents.includes(startOfActivity)) throw new Error('The generated MainActivity starts in another way.');
    activity.modResults.contents = contents.replace(startOfActivity, startWithLinks);
    return activity;
  });
}

const endOfHost = `        }
    )
  }
`;
const endOfHostWithApp = `        }
    ).also { endWithReactNative(it) }
  }

  // expo-updates keeps to itself what ended React Native, and its empty screen would stay.
  private fun endWithReactNative(host: ReactHost) = host.addBeforeDestroyListener {
    android.os.Handler(android.os.Looper.getMainLooper()).postDelayed({
      if (!BuildConfig.DEBUG && host.currentReactContext == null) throw IllegalStateException("React Native has ended.")
    }, 3000)
  }
`;

/** An app that fails closes, as any other does: members open it again, and crash reports tell of it. */
function withoutEmptyScreen(app: ExpoConfig): ExpoConfig {
  return withMainApplication(app, (application) => {
    const { contents } = application.modResults;
    if (!contents.includes(endOfHost))
      throw new Error('The generated MainApplication makes React Native in another way.');
    application.modResults.contents = contents.replace(endOfHost, endOfHostWithApp);
    return application;
  });
}

const transferRules = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `<exclude domain="${domain}" path="."/>`)
  .join('');

/** Since Android 12 a move to a new phone copies an app's files even where it has no backup. */
function withoutTransfer(app: ExpoConfig): ExpoConfig {
  const withRules = withDangerousMod(app, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(
        join(folder, 'transfer_rules.xml'),
        `<data-extraction-rules><device-transfer>${transferRules}</device-transfer></data-extraction-rules>\n`,
      );
      return project;
    },
  ]);
  return withAndroidManifest(withRules, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['android:dataExtractionRules'] = '@xml/transfer_rules';
    return manifest;
  });
}

// What VoiceOver says of a control, under React Native's own keys. It ships without them, and members would hear
// "checkbox, checked".
const spokenStates = {
  nRsHXLIm: 'caixa de seleção',
  '-klAA4UZ': 'botão de opção',
  fQm6AybK: 'marcado',
  pOmNq0xe: 'desmarcado',
  dlNf9vdU: 'misto',
  '2lvaPbP3': 'expandido',
  HzPjT6Bm: 'ocupado',
};

function withSpokenStates(app: ExpoConfig): ExpoConfig {
  return withXcodeProject(app, (project) => {
    const { platformProjectRoot, projectName = '' } = project.modRequest;
    const bundle = `${projectName}/RCTI18nStrings.bundle`;
    const folder = join(platformProjectRoot, bundle, 'pt.lproj');
    mkdirSync(folder, { recursive: true });
    const lines = Object.entries(spokenStates).map(([key, text]) => `"${key}" = "${text}";\n`);
    writeFileSync(join(folder, 'Localizable.strings'), lines.join(''));
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: bundle,
      groupName: projectName,
      isBuildFile: true,
      project: project.modResults,
    });
    return project;
  });
}

/** Android's half of this plug-in stops a project without its file, and all that it does there Expo does too. */
function withFirebaseOnIphones(app: ExportedConfig): ExportedConfig {
  const android = { ...app.mods?.android };
  const { mods, ...both }: ExportedConfig = withFirebase(app, { ios: { disableSPM: true } });
  return { ...both, mods: { ...mods, android } };
}

const config: ExpoConfig = {
  name: 'RirudIvir',
  slug: 'rirudivir',
  scheme: 'rirudivir',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: `${icons}/icon.png`,
  primaryColor: brandColor,
  runtimeVersion: { policy: 'appVersion' },
  // An update over the air is published as mandatory with MANDATORY_UPDATE=1: members then wait for it.
  // Each build, also one over the air, asks anew for the answers that the one before it has kept.
  extra: { isMandatory: process.env.MANDATORY_UPDATE === '1', builtAt: Date.now() },
  updates: process.env.UPDATES_URL
    ? {
        url: process.env.UPDATES_URL,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: certificate,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  ios: {
    bundleIdentifier: 'br.com.rirudivir.app',
    buildNumber,
    supportsTablet: false,
    associatedDomains: portalHosts.map((host) => `applinks:${host}`),
    // The app asks the phone's wallet for the member card's pass.
    entitlements: { 'com.apple.developer.pass-type-identifiers': ['$(TeamIdentifierPrefix)*'] },
    infoPlist: {
      CFBundleDevelopmentRegion: 'pt-BR',
      CFBundleLocalizations: ['pt-BR'],
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: foreignSchemes,
      // Where the app looks for a newer version of itself.
      AppStoreID: (process.env.EXPO_PUBLIC_APP_STORE_APP_ID ?? '').replace(/^id/, ''),
      AppStoreCountry: 'br',
      NSCameraUsageDescription: reasons.camera,
      NSMicrophoneUsageDescription: reasons.microphone,
      NSPhotoLibraryAddUsageDescription: reasons.photos,
    },
    ...(iosServices && { googleServicesFile: iosServices }),
  },
  android: {
    package: 'br.com.rirudivir.app',
    versionCode: Number(buildNumber),
    adaptiveIcon: {
      foregroundImage: `${icons}/adaptive-foreground.png`,
      monochromeImage: `${icons}/monochrome.png`,
      backgroundColor: brandColor,
    },
    permissions: [
      'CAMERA',
      'RECORD_AUDIO',
      // Without it Android's web view gives no page the microphone, and the doctor hears nothing.
      'MODIFY_AUDIO_SETTINGS',
      'ACCESS_FINE_LOCATION',
      'ACCESS_COARSE_LOCATION',
      'POST_NOTIFICATIONS',
      'USE_BIOMETRIC',
    ],
    // Analytics asks for the phone's advertising number; firebase.json keeps that and members' answers out of ads.
    blockedPermissions: ['SYSTEM_ALERT_WINDOW', 'com.google.android.gms.permission.AD_ID'],
    // Tokens and member data must not travel to another phone in a backup.
    allowBackup: false,
    intentFilters: portalHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [...linkedPaths, ...linkedFolders].map((place) => ({ scheme: 'https', host, ...place })),
      category: ['BROWSABLE', 'DEFAULT'],
    })),
    ...(androidServices && { googleServicesFile: androidServices }),
  },
  web: { bundler: 'metro', output: 'single', lang: 'pt-BR', name: 'RirudIvir' },
  plugins: [
    ['expo-splash-screen', { image: `${icons}/splash-icon.png`, imageWidth: 200, backgroundColor: '#FFFFFF' }],
    [
      'expo-build-properties',
      {
        ios: {
          // What Xcode 27 builds is ended at its start without it. Expo SDK 58 does so by itself.
          enableSceneSupport: true,
          // React Native's ready-made core has its assertions on: each that fails would end the app, in a release too.
          buildReactNativeFromSource: true,
          ...(iosServices && {
            useFrameworks: 'static' as const,
            forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBPerf'],
          }),
        },
        android: {
          manifestQueries: { intent: foreignSchemes.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
        },
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: reasons.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: reasons.location,
      },
    ],
    [
      'expo-image-picker',
      { photosPermission: reasons.photos, cameraPermission: reasons.camera, microphonePermission: reasons.microphone },
    ],
    ['expo-calendar', { calendarPermission: reasons.calendar, remindersPermission: reasons.calendar }],
    ['expo-local-authentication', { faceIDPermission: reasons.faceId }],
    ['expo-secure-store', { configureAndroidBackup: false, faceIDPermission: reasons.faceId }],
    ['react-native-permissions', { iosPermissions: ['Camera', 'LocationWhenInUse', 'Microphone'] }],
    ['expo-notifications', { icon: `${icons}/notification.png`, color: brandColor, defaultChannel: 'avisos' }],
    // Android finds fonts by their files' names, iOS by names inside them: there the app loads them itself.
    ['expo-font', { android: { fonts: fonts.map((name) => `./application/assets/fonts/${name}.ttf`) } }],
    // The member's tokens lie in the database: its file is encrypted.
    ['expo-sqlite', { useSQLCipher: true }],
    'expo-sharing',
    ...(iosServices
      ? [
          // Plug-ins may be functions, though their type says no.
          withFirebaseOnIphones as unknown as string,
          ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }] as [string, object],
        ]
      : []),
    ...(androidServices ? ['@react-native-firebase/crashlytics', '@react-native-firebase/perf'] : []),
  ],
};

export default withUploadKey(
  withSpokenStates(withoutEmptyScreen(withFreshLinks(withoutTransfer(withLightTheme(config))))),
);
