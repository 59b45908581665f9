import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

import { pickDocument, pickPhoto, takePhoto } from './pickers';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));

const cancelled = { canceled: true, assets: null } as const;
const photo = { uri: 'file:///cache/0a1b-22c3-d4.jpeg', fileName: null, mimeType: 'image/jpeg', fileSize: 7 };

test('a changed mind and a refused camera give nothing; a photo always has a name', async () => {
  jest.mocked(getDocumentAsync).mockResolvedValue(cancelled);
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce(cancelled);
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  expect([await pickDocument(['application/pdf']), await pickPhoto(), await takePhoto()]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(launchCameraAsync).not.toHaveBeenCalled();

  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [photo] } as never);
  jest.mocked(launchCameraAsync).mockResolvedValue({ canceled: false, assets: [photo] } as never);
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted: true } as never);
  expect(await pickPhoto()).toEqual({ name: '0a1b-22c3-d4.jpeg', type: 'image/jpeg', size: 7, uri: photo.uri });
  expect(await takePhoto()).toMatchObject({ name: '0a1b.jpeg' });
});
