import type { ReactNode } from 'react';

import { Text } from '../foundation/Text';
import type { ThemeColor } from '../theme';
import { useOverlayTitleId } from './Overlay';

/** The heading that names a dialog or a drawer; with large letters it leaves room for the content. */
export function OverlayTitle({ color, children }: { color: ThemeColor; children: ReactNode }) {
  return (
    <Text
      nativeID={useOverlayTitleId()}
      role="heading"
      size={20}
      weight={600}
      bold
      color={color}
      wrap
      maxFontSizeMultiplier={1.4}
    >
      {children}
    </Text>
  );
}
