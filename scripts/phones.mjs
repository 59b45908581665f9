// What can be checked of the phone apps without a phone: they link nothing that is known not to build, in both bundles a
// member opens every screen, books and sends a file, and both native projects are generated from app.config.ts with the
// permissions and links that the app needs, and with every setting that they hold.
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { expoCli, install, quietExpo, root, run } from './lib.mjs';
import { makeBundles, startBackEnd } from './phones/bundles.mjs';
import { linkFaults } from './phones/linked.mjs';

install();
const faults = await linkFaults();

async function walkThroughBundles() {
  const fault = await makeBundles();
  if (fault) {
    faults.push(fault);
    return;
  }
  const env = { SANDBOX_PORT: String(await startBackEnd()) };
  const walks = ['android', 'ios'].map((os) =>
    run(process.execPath, ['scripts/phones/walk.mjs', os], { silent: true, env }),
  );
  for (const { status, output } of await Promise.all(walks)) if (status !== 0) faults.push(output);
}

/** Makes both native projects in a copy, so that nobody's own android and ios folders are touched, and looks into them. */
async function makeProjects(settings, look) {
  const copy = mkdtempSync(join(tmpdir(), 'native-'));
  for (const name of [
    'package.json',
    'app.config.ts',
    'companies',
    'application/assets',
    'tsconfig.json',
    'index.ts',
  ]) {
    cpSync(resolve(root, name), join(copy, name), { recursive: true });
  }
  symlinkSync(resolve(root, 'node_modules'), join(copy, 'node_modules'));
  mkdirSync(join(copy, 'companies/RirudIvir/updates'), { recursive: true });
  writeFileSync(join(copy, 'companies/RirudIvir/updates/certificate.pem'), 'the certificate');
  writeFileSync(join(copy, 'services.json'), '{}');
  writeFileSync(join(copy, 'services.plist'), '<plist version="1.0"><dict/></plist>');
  const none = Object.fromEntries(Object.keys(allSettings).map((name) => [name, '']));
  const made = await run(process.execPath, [...expoCli, 'prebuild', '--no-install'], {
    silent: true,
    cwd: copy,
    env: { ...quietExpo, CI: '1', ...none, ...settings },
  });
  if (made.status !== 0) faults.push(`The native projects could not be generated.\n${made.output.slice(-3000)}`);
  else look((file) => (existsSync(join(copy, file)) ? readFileSync(join(copy, file), 'utf8') : ''));
  rmSync(copy, { recursive: true, force: true });
}

const allSettings = {
  BUILD_NUMBER: '7',
  EXPO_PUBLIC_APP_STORE_APP_ID: 'id123456',
  EXPO_PUBLIC_UNIVERSAL_LINKS: 'https://portal.example',
  EXPO_PUBLIC_URL_TELEHEALTH_APP: 'doctor://call',
  GOOGLE_SERVICES_JSON: 'services.json',
  GOOGLE_SERVICES_PLIST: 'services.plist',
  UPDATES_URL: 'https://updates.example',
};

const android = 'android/app/src/main';
const ios = 'ios/RirudIvir';
const expected = {
  [`${android}/AndroidManifest.xml`]: [
    'CAMERA"/>',
    'RECORD_AUDIO"/>',
    'MODIFY_AUDIO_SETTINGS"/>',
    'ACCESS_FINE_LOCATION"/>',
    'POST_NOTIFICATIONS"/>',
    'WRITE_CALENDAR"/>',
    'android:scheme="rirudivir"',
    'android:host="portal.example" android:path="/my-profile"',
    'allowBackup="false"',
    'dataExtractionRules="@xml/transfer_rules"',
    'AD_ID" tools:node="remove"',
    'android:scheme="doctor"',
    'EXPO_UPDATE_URL" android:value="https://updates.example"',
    'CODE_SIGNING_CERTIFICATE" android:value="the certificate"',
  ],
  [`${android}/java/br/com/rirudivir/app/MainActivity.kt`]: ['intent.data = null'],
  [`${android}/java/br/com/rirudivir/app/MainApplication.kt`]: ['endWithReactNative(it)'],
  'android/app/build.gradle': [
    'versionCode 7',
    "signingConfig signingConfigs.create('upload')",
    "apply plugin: 'com.google.gms.google-services'",
  ],
  [`${android}/res/values/strings.xml`]: ['user_interface_style" translatable="false">light'],
  [`${android}/assets/fonts/crvsuperapp.ttf`]: [''],
  [`${ios}/Info.plist`]: [
    'NSCameraUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSCalendarsFullAccessUsageDescription',
    'NSFaceIDUsageDescription',
    'NSMotionUsageDescription',
    'NSRemindersFullAccessUsageDescription',
    'EXExpoAppSceneDelegate',
    '<string>rirudivir</string>',
    '<string>7</string>',
    '<string>123456</string>',
    '<string>doctor</string>',
  ],
  [`${ios}/RirudIvir.entitlements`]: ['applinks:portal.example'],
  [`${ios}/AppDelegate.swift`]: ['FirebaseApp.configure()'],
  [`${ios}/Supporting/Expo.plist`]: ['https://updates.example', 'the certificate', 'EXUpdatesCodeSigningMetadata'],
  'ios/Podfile.properties.json': ['"ios.buildReactNativeFromSource": "true"'],
  'ios/RirudIvir.xcodeproj/project.pbxproj': [
    'RCTI18nStrings.bundle in Resources */,',
    'GoogleService-Info.plist in Resources */,',
  ],
  [`${ios}/RCTI18nStrings.bundle/pt.lproj/Localizable.strings`]: ['= "marcado";'],
};

const withAllSettings = () =>
  makeProjects(allSettings, (read) => {
    for (const [file, texts] of Object.entries(expected)) {
      const content = read(file);
      for (const text of texts) if (!content || !content.includes(text)) faults.push(`${file} lacks ${text}`);
      if (/Allow \$\(PRODUCT_NAME\)/.test(content)) faults.push(`${file} asks for a permission in English.`);
    }
  });

/** Each system has Firebase with its own file. */
const withOneSystem = () =>
  makeProjects({ GOOGLE_SERVICES_JSON: 'services.json' }, (read) => {
    if (!read('android/app/build.gradle').includes('com.google.gms.google-services'))
      faults.push('Android lacks Firebase when iPhones have none.');
    if (read(`${ios}/AppDelegate.swift`).includes('Firebase'))
      faults.push('iPhones start a Firebase without settings.');
  });

await Promise.all([walkThroughBundles(), withAllSettings().then(withOneSystem)]);
for (const fault of faults) console.log(fault);
console.log(
  faults.length === 0
    ? 'In both phone apps a member opens every screen, books and sends a file; both native projects were made.'
    : 'The phone apps have faults.',
);
process.exit(faults.length > 0 ? 1 : 0);
