import { View } from 'react-native';

import { reachable } from './reachable';
import type { WebFrameProps } from './webFrame.types';

export { isWebAddress } from './webFrame.types';

// The page must not lead the whole app to another address. A page from the app's own address could read the member's
// stored data, so it gets fewer rights.
const rights = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';
const rightsFor = (url: string) =>
  new URL(url, window.location.href).origin === window.location.origin ? rights : `${rights} allow-same-origin`;

/** A web page inside the app. */
export function WebFrame({ url: given, title, onLoaded, style }: WebFrameProps) {
  const url = reachable(given);
  return (
    <View style={style}>
      <iframe
        src={url}
        title={title}
        onLoad={onLoaded}
        referrerPolicy="no-referrer"
        sandbox={rightsFor(url)}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}
