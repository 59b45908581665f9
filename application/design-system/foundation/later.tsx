import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';

import { SendError } from '@/core/reporting';

/** A piece whose code comes when it is first drawn. When it does not come, the rest of the screen stands. */
export function later<Name extends string, Props extends object = object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): FunctionComponent<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function Later(props) {
    const [Piece, setPiece] = useState(() => loaded);
    useEffect(() => {
      if (loaded) return;
      load().then((module) => {
        loaded = module[name];
        setPiece(() => loaded);
      }, SendError);
    }, []);
    return Piece ? <Piece {...props} /> : null;
  };
}
