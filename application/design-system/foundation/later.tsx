import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type FunctionComponent,
  type RefObject,
} from 'react';

import { SendError } from '@/core/reporting';

import type { BottomDrawerHandle } from '../overlay/BottomSheet';

/** After each failure the next try waits twice as long. */
const FIRST_WAIT = 2000;

/** A drawer that the member opens before its code is there opens as soon as it is. */
function useEarlyOpening(drawer: RefObject<BottomDrawerHandle | null> | undefined, isThere: boolean) {
  const isWanted = useRef(false);
  useImperativeHandle(isThere ? undefined : drawer, () => ({
    open: () => {
      isWanted.current = true;
    },
    close: () => {
      isWanted.current = false;
    },
  }));
  useEffect(() => {
    if (isThere && isWanted.current) drawer?.current?.open();
  }, [drawer, isThere]);
}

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
    useEarlyOpening((props as { modalRef?: RefObject<BottomDrawerHandle | null> }).modalRef, Piece !== undefined);
    return Piece ? <Piece {...props} /> : null;
  };
}
