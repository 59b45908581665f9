import type { ComponentType } from 'react';

import { Aside, later } from '@/design-system';

/** A feature's piece in the frame around the screens. When its code does not come, or it breaks, the rest stands without it. */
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
