import { View } from 'react-native';

import '../texts';

import { LoadFailed } from '../LoadFailed';
import { CodePushUpdate } from './CodePushUpdate';
import { OutOfDateScreen } from './OutOfDateScreen';

globalThis.__updates = { overTheAir: { isMandatory: true }, takes: 60_000 };
const screens = { store: <OutOfDateScreen />, overTheAir: <CodePushUpdate onNotNeeded={() => undefined} /> };

/** Add &screen=overTheAir for the other update, &screen=failed for a failed load. */
export default function Updates() {
  const name = new URLSearchParams(globalThis.location.search).get('screen') ?? 'store';
  const failed = <LoadFailed onRetry={() => undefined} onSignOut={() => undefined} />;
  return <View style={{ flex: 1 }}>{screens[name as keyof typeof screens] ?? failed}</View>;
}
