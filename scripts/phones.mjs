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

// The native projects are made in a copy, so that nobody's own android and ios folders are touched.
async function makeProjects() {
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
  const settings = {
    BUILD_NUMBER: '7',
    EXPO_PUBLIC_APP_STORE_APP_ID: 'id123456',
    EXPO_PUBLIC_UNIVERSAL_LINKS: 'https://portal.example',
    EXPO_PUBLIC_URL_TELEHEALTH_APP: 'doctor://call',
    GOOGLE_SERVICES_JSON: 'services.json',
    GOOGLE_SERVICES_PLIST: 'services.plist',
    UPDATES_URL: 'https://updates.example',
  };
  const made = await run(process.execPath, [...expoCli, 'prebuild', '--no-install'], {
    silent: true,
    cwd: copy,
    env: { ...quietExpo, CI: '1', ...settings },
  });
  const manifest = join(copy, 'android/app/src/main/AndroidManifest.xml');
  const plist = join(copy, 'ios/RirudIvir/Info.plist');
  if (made.status !== 0 || !existsSync(manifest) || !existsSync(plist)) {
    faults.push(`The native projects could not be generated.\n${made.output.slice(-3000)}`);
  } else {
    const expected = {
      [manifest]: [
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
      [join(copy, 'android/app/src/main/java/br/com/rirudivir/app/MainActivity.kt')]: ['intent.data = null'],
      [join(copy, 'android/app/src/main/java/br/com/rirudivir/app/MainApplication.kt')]: ['endWithReactNative(it)'],
      [join(copy, 'android/app/build.gradle')]: [
        'versionCode 7',
        "signingConfig signingConfigs.create('upload')",
        "apply plugin: 'com.google.gms.google-services'",
      ],
      [join(copy, 'android/app/src/main/res/values/strings.xml')]: ['user_interface_style" translatable="false">light'],
      [plist]: [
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
      [join(copy, 'ios/RirudIvir/RirudIvir.entitlements')]: ['applinks:portal.example'],
      [join(copy, 'ios/RirudIvir/Supporting/Expo.plist')]: [
        'https://updates.example',
        'the certificate',
        'EXUpdatesCodeSigningMetadata',
      ],
      [join(copy, 'ios/Podfile.properties.json')]: ['"ios.buildReactNativeFromSource": "true"'],
      [join(copy, 'ios/RirudIvir.xcodeproj/project.pbxproj')]: [
        'RCTI18nStrings.bundle in Resources */,',
        'GoogleService-Info.plist in Resources */,',
      ],
      [join(copy, 'ios/RirudIvir/RCTI18nStrings.bundle/pt.lproj/Localizable.strings')]: ['= "marcado";'],
    };
    if (!existsSync(join(copy, 'android/app/src/main/assets/fonts/crvsuperapp.ttf'))) {
      faults.push('The Android project lacks the fonts.');
    }
    for (const [file, texts] of Object.entries(expected)) {
      const content = readFileSync(file, 'utf8');
      for (const text of texts)
        if (!content.includes(text)) faults.push(`${file.slice(copy.length + 1)} lacks ${text}`);
      if (/Allow \$\(PRODUCT_NAME\)/.test(content))
        faults.push(`${file.slice(copy.length + 1)} asks for a permission in English.`);
    }
  }
  rmSync(copy, { recursive: true, force: true });
}

await Promise.all([walkThroughBundles(), makeProjects()]);
for (const fault of faults) console.log(fault);
console.log(
  faults.length === 0
    ? 'In both phone apps a member opens every screen, books and sends a file; both native projects were made.'
    : 'The phone apps have faults.',
);
process.exit(faults.length > 0 ? 1 : 0);
