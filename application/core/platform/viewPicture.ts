import type { View } from 'react-native';

import { saveFile, shareFile } from './share';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';
import { withPicture } from './viewCapture';

const pictureFile = (uri: string, name: string): SharedFile => ({
  uri,
  // Each picture gets its own name, so that a second one doesn't replace the first.
  name: `${name}-${Date.now()}.png`,
  type: 'image/png',
});

/** Saves a picture of a view where the member finds it. */
export const saveViewPicture = (view: View, name: string, title: string): Promise<SaveOutcome> =>
  withPicture(view, (uri) => saveFile(pictureFile(uri, name), title));

/** Hands a picture of a view to another app that the member chooses. */
export const shareViewPicture = (view: View, name: string, title: string): Promise<ShareOutcome> =>
  withPicture(view, (uri) => shareFile(pictureFile(uri, name), title));
