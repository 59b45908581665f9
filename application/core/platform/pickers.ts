import { File } from 'expo-file-system';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import { Platform } from 'react-native';

import { showedNewView } from '@/core/feedback';

import { CameraBlocked, shortPhotoName, type PickedFile } from './pickers.types';

export type { PickedFile } from './pickers.types';

/** One document of these kinds, or nothing when the member changed their mind. */
export async function pickDocument(types: readonly string[]): Promise<PickedFile | undefined> {
  const { getDocumentAsync } = await import('expo-document-picker');
  showedNewView();
  const [document] = (await getDocumentAsync({ type: [...types] })).assets ?? [];
  if (!document) return undefined;
  // Android sends no file whose kind is left open.
  const type = document.mimeType || 'application/octet-stream';
  // Some apps hand over "Laudo", or "Laudo 12.03.2026": whoever receives it could not open that.
  const lacksEnding = type === 'application/pdf' && !/\.pdf$/i.test(document.name);
  return { name: document.name + (lacksEnding ? '.pdf' : ''), type, size: document.size, uri: document.uri };
}

function photoOf({ fileName, mimeType, fileSize, uri }: ImagePickerAsset): PickedFile {
  // The phone may not know a photo's name; its file always has one.
  const name = fileName || (uri.split('/').pop() ?? '');
  if (Platform.OS !== 'android') return { name, type: mimeType ?? 'image/jpeg', size: fileSize, uri };
  // Android tells the name, kind and size that the photo had before it was made smaller: all but PNG become JPEG then,
  // also in a file that still ends in .webp.
  const [ending, type] = /\.png$/i.test(uri) ? ['.png', 'image/png'] : ['.jpg', 'image/jpeg'];
  return { name: name.replace(/(\.\w+)?$/, ending), type, size: new File(uri).size, uri };
}

// A page stays easy to read and weighs a fifth of a photo in full quality. Android hands over a JPEG only below it.
const options: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.8 };

/** One photo of the member's own. */
export async function pickPhoto(): Promise<PickedFile | undefined> {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await import('expo-image-picker');
  showedNewView();
  // iPhones keep photos in a form that few others can read.
  const preferredAssetRepresentationMode = UIImagePickerPreferredAssetRepresentationMode.Compatible;
  const [photo] = (await launchImageLibraryAsync({ ...options, preferredAssetRepresentationMode })).assets ?? [];
  return photo && photoOf(photo);
}

/** A new photo; nothing also when the member has just refused the camera. Fails with `CameraBlocked` when nobody was asked. */
export async function takePhoto(): Promise<PickedFile | undefined> {
  const { getCameraPermissionsAsync, launchCameraAsync, requestCameraPermissionsAsync } =
    await import('expo-image-picker');
  showedNewView();
  const known = await getCameraPermissionsAsync();
  if (!known.granted) {
    // A question that was closed by "back" counts as the last one on Android, and yet it asks again: only asking tells.
    const answer = await requestCameraPermissionsAsync();
    if (!answer.granted && !answer.canAskAgain && !known.canAskAgain) throw new CameraBlocked();
    if (!answer.granted) return undefined;
  }
  const [photo] = (await launchCameraAsync(options)).assets ?? [];
  if (!photo) return undefined;
  const picked = photoOf(photo);
  return { ...picked, name: shortPhotoName(picked.name) };
}

/** The same file under another name. */
export const renamed = (file: PickedFile, name: string): PickedFile => ({ ...file, name });
