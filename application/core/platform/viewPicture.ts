import type { View } from 'react-native';

import { saveFile, shareFile } from './share';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';
import { withPicture } from './viewCapture';

const pictureFile = (uri: string, name: string): SharedFile => ({
  uri,
  // Each picture has a name of its own: a second one doesn't take the place of the first.
  name: `${name}-${Date.now()}.png`,
  type: 'image/png',
});

/** Keeps what a view shows as a picture, where the member finds it. */
export const saveViewPicture = (view: View, name: string, title: string): Promise<SaveOutcome> =>
  withPicture(view, (uri) => saveFile(pictureFile(uri, name), title));

/** Hands what a view shows to another app. */
export const shareViewPicture = (view: View, name: string, title: string): Promise<ShareOutcome> =>
  withPicture(view, (uri) => shareFile(pictureFile(uri, name), title));
