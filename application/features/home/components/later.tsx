import { useEffect, useState, type ComponentType } from 'react';

import { SendError } from '@/core/reporting';

/** A piece whose code comes after the first drawing of the home. When it does not come, the rest of the home stands. */
export function later<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType {
  let loaded: ComponentType | undefined;

  return function Later() {
    const [Piece, setPiece] = useState(() => loaded);
    useEffect(() => {
      if (loaded) return;
      load().then((module) => {
        loaded = module[name];
        setPiece(() => loaded);
      }, SendError);
    }, []);
    return Piece ? <Piece /> : null;
  };
}
