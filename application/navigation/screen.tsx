import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';

import { FirstScreenDrawn, ScreenLoading } from './ScreenFrame';

export interface RouteEntry {
  component: FunctionComponent<object>;
  enabled: boolean;
  showHeader?: boolean;
  /**
   * Returns an id for the route's parameters. If the same route is opened with another id, it opens once more, above
   * the one that is open.
   */
  getId?: (options: { params?: object }) => string | undefined;
  /** Loads the code of the screen before anybody opens it. */
  prepare?: () => Promise<void>;
}

/**
 * A screen of a feature whose code is loaded when it is first drawn. React's own `lazy` isn't used: it shows its
 * placeholder for at least a third of a second, even if the code is there sooner.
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
        // The error is thrown while drawing, so that the frame around the screen can offer another try.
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
