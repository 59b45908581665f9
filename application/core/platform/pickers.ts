import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

import { showedNewView } from '@/core/feedback';

import { shortPhotoName, type PickedFile } from './pickers.types';

export type { PickedFile } from './pickers.types';

/** One document of these kinds, or nothing when the member changed their mind. */
export async function pickDocument(types: readonly string[]): Promise<PickedFile | undefined> {
  const { getDocumentAsync } = await import('expo-document-picker');
  showedNewView();
  const [document] = (await getDocumentAsync({ type: [...types] })).assets ?? [];
  return document && { name: document.name, type: document.mimeType ?? '', size: document.size, uri: document.uri };
}

// The phone may not know a photo's name; its file always has one.
const photoOf = ({ fileName, mimeType, fileSize, uri }: ImagePickerAsset): PickedFile => ({
  name: fileName || (uri.split('/').pop() ?? ''),
  type: mimeType ?? 'image/jpeg',
  size: fileSize,
  uri,
});

const options: ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

/** One photo of the member's own. */
export async function pickPhoto(): Promise<PickedFile | undefined> {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await import('expo-image-picker');
  showedNewView();
  // iPhones keep photos in a form that few others can read.
  const preferredAssetRepresentationMode = UIImagePickerPreferredAssetRepresentationMode.Compatible;
  const [photo] = (await launchImageLibraryAsync({ ...options, preferredAssetRepresentationMode })).assets ?? [];
  return photo && photoOf(photo);
}

/** A new photo; nothing also when the member doesn't let the app use the camera. */
export async function takePhoto(): Promise<PickedFile | undefined> {
  const { launchCameraAsync, requestCameraPermissionsAsync } = await import('expo-image-picker');
  showedNewView();
  if (!(await requestCameraPermissionsAsync()).granted) return undefined;
  const [photo] = (await launchCameraAsync(options)).assets ?? [];
  if (!photo) return undefined;
  const picked = photoOf(photo);
  return { ...picked, name: shortPhotoName(picked.name) };
}

/** The same file under another name. */
export const renamed = (file: PickedFile, name: string): PickedFile => ({ ...file, name });
