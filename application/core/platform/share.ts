import { File, Paths } from 'expo-file-system';
import { Platform, Share } from 'react-native';

import { askPermission } from './permissions';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';

/** A copy under the name that the receiver is to see. */
async function withName({ uri, name }: SharedFile): Promise<string> {
  const named = new File(Paths.cache, name);
  if (named.uri === uri) return uri;
  if (named.exists) named.delete();
  await new File(uri).copy(named);
  return named.uri;
}

/** Hands a file to another app that the member chooses. */
export async function shareFile(file: SharedFile, title: string): Promise<ShareOutcome> {
  const url = await withName(file);
  if (Platform.OS === 'ios') {
    const { action, activityType } = await Share.share({ url, title });
    return { isShared: action === Share.sharedAction, activity: activityType ?? undefined };
  }
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(url, { mimeType: file.type, dialogTitle: title });
  return { isShared: false };
}

async function saveToDownloads({ uri, name, type }: SharedFile): Promise<SaveOutcome> {
  const permission = await askPermission('storage');
  if (permission !== 'granted') return permission === 'blocked' ? 'blocked' : 'denied';
  const { default: files } = await import('react-native-blob-util');
  const path = decodeURIComponent(uri.replace('file://', ''));
  // Since Android 10 an app adds to the downloads without seeing what else lies there.
  if (Number(Platform.Version) >= 29) {
    await files.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType: type }, 'Download', path);
  } else {
    await files.fs.cp(path, `${files.fs.dirs.LegacyDownloadDir}/${name}`);
  }
  return 'saved';
}

/** Puts a file where the member finds it: into the downloads, or on iOS wherever the member says. */
export async function saveFile(file: SharedFile, title: string): Promise<SaveOutcome> {
  if (Platform.OS === 'android') return saveToDownloads(file);
  return (await shareFile(file, title)).isShared ? 'saved' : 'cancelled';
}
