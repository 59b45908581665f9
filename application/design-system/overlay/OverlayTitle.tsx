import type { ReactNode } from 'react';

import { Title } from '../foundation/Title';
import type { ThemeColor } from '../theme';

/** The heading that names a dialog or a drawer; with large letters it leaves room for the content. */
export function OverlayTitle({ color, children }: { color: ThemeColor; children: ReactNode }) {
  return (
    <Title size={20} weight={600} bold color={color} wrap maxFontSizeMultiplier={1.4}>
      {children}
    </Title>
  );
}
