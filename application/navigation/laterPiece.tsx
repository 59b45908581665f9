import type { ComponentType } from 'react';

import { Aside, later } from '@/design-system';

/**
 * A component of a feature that stands in the frame around the screens. If its code can't be loaded, or it fails,
 * everything else is drawn without it.
 */
export function laterPiece<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  const Piece = later(load, name);
  return function LaterPiece(props) {
    return (
      <Aside>
        <Piece {...props} />
      </Aside>
    );
  };
}
