import { getDocumentAsync } from 'expo-document-picker';
import {
  getCameraPermissionsAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';

import { pickDocument, pickPhoto, takePhoto } from './pickers';
import { CameraBlocked } from './pickers.types';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ size: 3 })) }));
jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: true })),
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

const no = { granted: false, canAskAgain: true };
const neverAgain = { granted: false, canAskAgain: false };

test.each([
  ['the first question is refused, or closed by "back"', no, neverAgain, undefined],
  ['the phone was told never to ask again, and asks nobody', neverAgain, neverAgain, CameraBlocked],
  ['the question that was closed comes again and is refused', neverAgain, no, undefined],
  ['the question that was closed comes again and is allowed', neverAgain, { granted: true }, '0a1b.jpeg'],
])('the camera: %s', async (_, known, answer, expected) => {
  jest.mocked(getCameraPermissionsAsync).mockResolvedValueOnce(known as never);
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValueOnce(answer as never);
  jest.mocked(launchCameraAsync).mockResolvedValue({ canceled: false, assets: [photo] } as never);
  const taken = takePhoto().then((file) => file?.name);
  if (expected === CameraBlocked) await expect(taken).rejects.toThrow(CameraBlocked);
  else expect(await taken).toBe(expected);
});

test('a document without a kind can be sent all the same, and a PDF without its ending gets it', async () => {
  const document = { name: 'nota', size: 7, uri: 'file:///cache/1' };
  const pick = (mimeType?: string, name = document.name) => {
    const assets = [{ ...document, name, mimeType }];
    jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: false, assets } as never);
    return pickDocument([]);
  };
  expect(await pick()).toEqual({ ...document, type: 'application/octet-stream' });
  expect(await pick('application/pdf')).toMatchObject({ name: 'nota.pdf' });
  expect(await pick('application/pdf', 'Laudo 12.03.2026')).toMatchObject({ name: 'Laudo 12.03.2026.pdf' });
  expect(await pick('application/pdf', 'Laudo.PDF')).toMatchObject({ name: 'Laudo.PDF' });
});

test('photos are made smaller; on Android they are then told as what they have become', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const photos = [
    { uri: 'file:///cache/1.jpeg', fileName: 'IMG_7.HEIC', mimeType: 'image/heic', fileSize: 9 },
    { uri: 'file:///cache/2.webp', fileName: 'desenho.webp', mimeType: 'image/webp', fileSize: 9 },
    { uri: 'file:///cache/3.png', fileName: 'tela.png', mimeType: 'image/png', fileSize: 9 },
  ];
  for (const asset of photos) {
    jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] } as never);
  }
  expect([await pickPhoto(), await pickPhoto(), await pickPhoto()]).toMatchObject([
    { name: 'IMG_7.jpg', type: 'image/jpeg', size: 3 },
    { name: 'desenho.jpg', type: 'image/jpeg', size: 3 },
    { name: 'tela.png', type: 'image/png', size: 3 },
  ]);
  for (const launch of [launchCameraAsync, launchImageLibraryAsync]) {
    expect(launch).toHaveBeenLastCalledWith(expect.objectContaining({ quality: 0.8 }));
  }
});
