import type { View } from 'react-native';

import { saveFile, shareFile } from './share';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';
import { captureView } from './viewCapture';

const pictureOf = async (view: View, name: string): Promise<SharedFile> => ({
  uri: await captureView(view),
  // Each picture has a name of its own: a second one doesn't take the place of the first.
  name: `${name}-${Date.now()}.png`,
  type: 'image/png',
});

/** Keeps what a view shows as a picture, where the member finds it. */
export const saveViewPicture = async (view: View, name: string, title: string): Promise<SaveOutcome> =>
  saveFile(await pictureOf(view, name), title);

/** Hands what a view shows to another app. */
export const shareViewPicture = async (view: View, name: string, title: string): Promise<ShareOutcome> =>
  shareFile(await pictureOf(view, name), title);
