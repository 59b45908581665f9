import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { androidLevel } from './androidLevel';
import type { RemoteDocument } from './documents.types';
import { shareFile } from './share';

/** Fetches a PDF document into the app's own folder and says where it lies. */
export async function fetchDocument({ address, headers, title }: RemoteDocument): Promise<string> {
  const file = new File(Paths.document, `${title}.pdf`);
  return (await File.downloadFileAsync(address, file, { headers, idempotent: true })).uri;
}

/** Writes a PDF document, given in Base64, into the app's own folder and says where it lies. */
export async function writeDocument(base64: string, title: string): Promise<string> {
  const file = new File(Paths.document, `${title}.pdf`);
  file.create({ overwrite: true });
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}

/** Saves a PDF document where the member finds it. */
export async function saveDocument(document: RemoteDocument): Promise<void> {
  const name = `${document.title}.pdf`;
  if (Platform.OS === 'ios') {
    await shareFile({ uri: await fetchDocument(document), name, type: 'application/pdf' }, document.title);
    return;
  }
  // The system's download manager fetches it, so that the member sees its notice and finds it among the downloads.
  const { default: files } = await import('react-native-blob-util');
  const { title, address, headers } = document;
  // Since Android 10 an app has no path of its own into the downloads.
  const place =
    Number(androidLevel) >= 29 ? { storeInDownloads: true } : { path: `${files.fs.dirs.LegacyDownloadDir}/${name}` };
  await files
    .config({
      appendExt: 'pdf',
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        title,
        description: title,
        mime: 'application/pdf',
        ...place,
      },
    })
    .fetch('GET', address, headers);
}
