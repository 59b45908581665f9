import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';

import { FirstScreenDrawn, ScreenLoading } from './ScreenFrame';

export interface RouteEntry {
  component: FunctionComponent<object>;
  enabled: boolean;
  showHeader?: boolean;
  /** Routes with the same id are one and the same; with a new id the route opens anew, above one that is open already. */
  getId?: (options: { params?: object }) => string | undefined;
  /** Loads the screen's code before anybody opens it. */
  prepare?: () => Promise<void>;
}

/**
 * A screen of a feature, loaded when it is first drawn. React's own `lazy` would keep the waiting picture for a third of a
 * second, however quickly the code comes.
 */
export function screen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<never>>>,
  name: Name,
): RouteEntry {
  let loaded: ComponentType<object> | undefined;
  const prepare = async () => {
    loaded = (await load())[name] as ComponentType<object>;
  };

  function LoadedScreen(props: object) {
    const [Screen, setScreen] = useState(() => loaded);
    useEffect(() => {
      if (Screen) return;
      prepare().then(
        () => setScreen(() => loaded),
        // thrown while drawing, so that the frame around the screen offers another try
        (error: unknown) =>
          setScreen(() => {
            throw error;
          }),
      );
    }, [Screen]);

    if (!Screen) return <ScreenLoading />;
    return (
      <>
        <Screen {...props} />
        <FirstScreenDrawn />
      </>
    );
  }
  LoadedScreen.displayName = name;
  return { component: LoadedScreen, enabled: true, prepare };
}
