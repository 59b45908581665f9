import { Platform, Share } from 'react-native';

import { copyAs } from './copies';
import { askPermission } from './permissions';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';

/** Lets the member choose another app, and hands it the file. */
export async function shareFile(file: SharedFile, title: string): Promise<ShareOutcome> {
  const url = await copyAs(file.uri, file.name);
  if (Platform.OS === 'ios') {
    const { action, activityType } = await Share.share({ url, title });
    return { isShared: action === Share.sharedAction, activity: activityType ?? undefined };
  }
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(url, { mimeType: file.type, dialogTitle: title });
  return { isShared: false };
}

const pathOf = (uri: string) => decodeURIComponent(uri.replace('file://', ''));

async function saveToDownloads({ uri, name, type }: SharedFile, title: string): Promise<SaveOutcome> {
  const permission = await askPermission('storage');
  if (permission !== 'granted') return permission === 'blocked' ? 'blocked' : 'denied';
  const { default: files } = await import('react-native-blob-util');
  const path = pathOf(uri);
  let saved: string;
  // Since Android 10 an app can add files to the downloads without seeing the others. If a name exists already, the
  // system adds a number.
  if (Number(Platform.Version) >= 29) {
    saved = await files.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType: type }, 'Download', path);
  } else {
    const [, stem = name, ending = ''] = /^(.+?)(\.\w+)?$/.exec(name) ?? [];
    saved = `${files.fs.dirs.LegacyDownloadDir}/${name}`;
    for (let number = 1; await files.fs.exists(saved); number += 1) {
      saved = `${files.fs.dirs.LegacyDownloadDir}/${stem} (${number})${ending}`;
    }
    await files.fs.cp(path, saved);
  }
  // Android's notice that a download has finished, which also opens the file. If it can't be shown, the file is saved
  // all the same.
  const notice = { title: name, description: title, mime: type, path: saved, showNotification: true };
  await files.android.addCompleteDownload(notice).catch(() => undefined);
  return 'saved';
}

/** Shows a saved file in another app, on Android alone. Without an app for it nothing opens. */
export async function openFile({ uri, type }: SharedFile): Promise<void> {
  if (Platform.OS !== 'android') return;
  const { default: files } = await import('react-native-blob-util');
  try {
    await files.android.actionViewIntent(pathOf(uri), type);
  } catch {
    // It is saved all the same.
  }
}

/**
 * The entries of the iPhone's share sheet that save a file, such as "Save Image" and "Save to Files". All others send,
 * copy or print it.
 */
const savesFile = /\.(SaveToCameraRoll|SaveToFiles|AddToiCloudDrive)$/;

/** Saves a file where the member finds it: in Android's downloads, or on an iPhone wherever the member chooses. */
export async function saveFile(file: SharedFile, title: string): Promise<SaveOutcome> {
  if (Platform.OS === 'android') return saveToDownloads(file, title);
  const { isShared, activity = '' } = await shareFile(file, title);
  return isShared && savesFile.test(activity) ? 'saved' : 'cancelled';
}
