// What can be checked of the phone apps without a phone: they link nothing that is known not to build, both bundles
// resolve every import and take a member home, and both native projects are generated from app.config.ts with the
// permissions and links that the app needs.
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { cacheFolder, expoCli, install, portIsFree, quietExpo, root, run, start, tsx } from './lib.mjs';
import { linkFaults } from './phones/linked.mjs';

install();
const faults = await linkFaults();

let port = 4400;
while (!(await portIsFree(port))) port += 1;
const backEnd = `127.0.0.1:${port}`;
const sandbox = start(process.execPath, [tsx, 'sandbox/server.ts'], {
  env: { SANDBOX_PORT: String(port) },
  stdio: ['ignore', 'ignore', 'inherit'],
});
const bundles = join(cacheFolder(), 'phones');
const bundled = await run(
  process.execPath,
  [
    ...expoCli,
    ...'export --platform android --platform ios --no-bytecode --no-minify --output-dir'.split(' '),
    bundles,
  ],
  { silent: true, env: { ...quietExpo, EXPO_PUBLIC_API_URL_V2: `http://${backEnd}` } },
);
if (bundled.status !== 0) faults.push(`The phone bundles could not be made.\n${bundled.output.slice(-3000)}`);
else {
  const walks = ['android', 'ios'].map((os) => {
    const folder = join(bundles, '_expo/static/js', os);
    return run(process.execPath, ['scripts/phones/walk.mjs', os, join(folder, readdirSync(folder)[0])], {
      silent: true,
    });
  });
  for (const { status, output } of await Promise.all(walks)) if (status !== 0) faults.push(output);
}
sandbox.kill();
rmSync(bundles, { recursive: true, force: true });

// The native projects are made in a copy, so that nobody's own android and ios folders are touched.
const copy = mkdtempSync(join(tmpdir(), 'native-'));
for (const name of ['package.json', 'app.config.ts', 'companies', 'application/assets', 'tsconfig.json', 'index.ts']) {
  cpSync(resolve(root, name), join(copy, name), { recursive: true });
}
symlinkSync(resolve(root, 'node_modules'), join(copy, 'node_modules'));
const made = await run(process.execPath, [...expoCli, 'prebuild', '--no-install'], {
  silent: true,
  cwd: copy,
  env: { ...quietExpo, CI: '1', EXPO_PUBLIC_UNIVERSAL_LINKS: 'https://portal.example' },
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
      'android:host="portal.example"',
      'allowBackup="false"',
      'dataExtractionRules="@xml/transfer_rules"',
      'AD_ID" tools:node="remove"',
    ],
    [join(copy, 'android/app/src/main/res/values/strings.xml')]: ['user_interface_style" translatable="false">light'],
    [plist]: [
      'NSCameraUsageDescription',
      'NSMicrophoneUsageDescription',
      'NSPhotoLibraryUsageDescription',
      'NSCalendarsFullAccessUsageDescription',
      'NSFaceIDUsageDescription',
      '<string>rirudivir</string>',
    ],
    [join(copy, 'ios/RirudIvir.xcodeproj/project.pbxproj')]: ['RCTI18nStrings.bundle in Resources */,'],
    [join(copy, 'ios/RirudIvir/RCTI18nStrings.bundle/pt.lproj/Localizable.strings')]: ['= "marcado";'],
  };
  if (!existsSync(join(copy, 'android/app/src/main/assets/fonts/crvsuperapp.ttf'))) {
    faults.push('The Android project lacks the fonts.');
  }
  for (const [file, texts] of Object.entries(expected)) {
    const content = readFileSync(file, 'utf8');
    for (const text of texts) if (!content.includes(text)) faults.push(`${file.slice(copy.length + 1)} lacks ${text}`);
    if (/Allow \$\(PRODUCT_NAME\)/.test(content))
      faults.push(`${file.slice(copy.length + 1)} asks for a permission in English.`);
  }
}
rmSync(copy, { recursive: true, force: true });

for (const fault of faults) console.log(fault);
console.log(
  faults.length === 0
    ? 'Both phone apps start and take a member home; both native projects were made.'
    : 'The phone apps have faults.',
);
process.exit(faults.length > 0 ? 1 : 0);
