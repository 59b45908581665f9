import { File } from 'expo-file-system';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import { Platform } from 'react-native';

import { showedNewView } from '@/core/feedback';

import { CameraBlocked, shortPhotoName, type PickedFile } from './pickers.types';

export type { PickedFile } from './pickers.types';

/** Lets the member choose a document of one of these types. Undefined if they change their mind. */
export async function pickDocument(types: readonly string[]): Promise<PickedFile | undefined> {
  const { getDocumentAsync } = await import('expo-document-picker');
  showedNewView();
  const [document] = (await getDocumentAsync({ type: [...types] })).assets ?? [];
  if (!document) return undefined;
  // Android doesn't send a file that has no type.
  const type = document.mimeType || 'application/octet-stream';
  // Some apps hand over a PDF document with a name such as "Laudo" or "Laudo 12.03.2026". Without the right ending,
  // whoever gets it could not open it.
  const lacksEnding = type === 'application/pdf' && !/\.pdf$/i.test(document.name);
  return { name: document.name + (lacksEnding ? '.pdf' : ''), type, size: document.size, uri: document.uri };
}

function photoOf({ fileName, mimeType, fileSize, uri }: ImagePickerAsset): PickedFile {
  // The phone may not know the name of a photo, but its file always has one.
  const name = fileName || (uri.split('/').pop() ?? '');
  if (Platform.OS !== 'android') return { name, type: mimeType ?? 'image/jpeg', size: fileSize, uri };
  // Android gives the name, type and size that the photo had before it was made smaller. All photos except PNG become
  // JPEG by that, even if the file's name still ends in ".webp".
  const [ending, type] = /\.png$/i.test(uri) ? ['.png', 'image/png'] : ['.jpg', 'image/jpeg'];
  return { name: name.replace(/(\.\w+)?$/, ending), type, size: new File(uri).size, uri };
}

// At this quality a photographed page is easy to read, and the file has a fifth of its full size. On Android, a photo
// becomes a JPEG only if the quality is below 1.
const options: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.8 };

/** Lets the member choose one of their photos. */
export async function pickPhoto(): Promise<PickedFile | undefined> {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await import('expo-image-picker');
  showedNewView();
  // iPhones keep photos in a format that few other systems can read, so they are asked for a common one.
  const preferredAssetRepresentationMode = UIImagePickerPreferredAssetRepresentationMode.Compatible;
  const [photo] = (await launchImageLibraryAsync({ ...options, preferredAssetRepresentationMode })).assets ?? [];
  return photo && photoOf(photo);
}

/**
 * Lets the member take a photo. Undefined if they change their mind or refuse the camera. Throws `CameraBlocked` if the
 * phone did not ask them at all.
 */
export async function takePhoto(): Promise<PickedFile | undefined> {
  const { getCameraPermissionsAsync, launchCameraAsync, requestCameraPermissionsAsync } =
    await import('expo-image-picker');
  showedNewView();
  const known = await getCameraPermissionsAsync();
  if (!known.granted) {
    // After a member has closed Android's question by the back button, Android says that it won't ask again, and yet it
    // does. So the only way to know is to ask.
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
