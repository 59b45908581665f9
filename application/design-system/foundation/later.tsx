import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';

import { SendError } from '@/core/reporting';

/** After each failure the next try waits twice as long. */
const FIRST_WAIT = 2000;

/** A piece whose code comes when it is first drawn. When it does not come, the rest of the screen stands, and it is asked for again. */
export function later<Name extends string, Props extends object = object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): FunctionComponent<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function Later(props) {
    const [Piece, setPiece] = useState(() => loaded);
    useEffect(() => {
      if (loaded) return undefined;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const fetchCode = (wait: number) =>
        load().then(
          (module) => {
            loaded = module[name];
            setPiece(() => loaded);
          },
          (error: unknown) => {
            SendError(error);
            timer = setTimeout(() => void fetchCode(wait * 2), wait);
          },
        );
      void fetchCode(FIRST_WAIT);
      return () => clearTimeout(timer);
    }, []);
    return Piece ? <Piece {...props} /> : null;
  };
}
