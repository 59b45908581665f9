import { Platform, Share } from 'react-native';

import { copyAs } from './copies';
import { askPermission } from './permissions';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';

/** Hands a file to another app that the member chooses. */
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

async function saveToDownloads({ uri, name, type }: SharedFile, title: string): Promise<SaveOutcome> {
  const permission = await askPermission('storage');
  if (permission !== 'granted') return permission === 'blocked' ? 'blocked' : 'denied';
  const { default: files } = await import('react-native-blob-util');
  const path = decodeURIComponent(uri.replace('file://', ''));
  let saved: string;
  // Since Android 10 an app adds to the downloads without seeing what else lies there; the system numbers equal names.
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
  // The system's notice of a finished download, which opens the file. Without it the file is saved all the same.
  const notice = { title: name, description: title, mime: type, path: saved, showNotification: true };
  await files.android.addCompleteDownload(notice).catch(() => undefined);
  return 'saved';
}

/** What iPhones call "Save Image" and "Save to Files". All else in the share sheet sends the file, copies or prints it. */
const savesFile = /\.(SaveToCameraRoll|SaveToFiles|AddToiCloudDrive)$/;

/** Puts a file where the member finds it: into the downloads, or on iOS wherever the member says. */
export async function saveFile(file: SharedFile, title: string): Promise<SaveOutcome> {
  if (Platform.OS === 'android') return saveToDownloads(file, title);
  const { isShared, activity = '' } = await shareFile(file, title);
  return isShared && savesFile.test(activity) ? 'saved' : 'cancelled';
}
