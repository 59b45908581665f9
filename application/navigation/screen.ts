import { createElement, lazy, type ComponentType, type FunctionComponent } from 'react';

export interface RouteEntry {
  component: FunctionComponent<object>;
  enabled: boolean;
  showHeader?: boolean;
  /** Starts loading the screen early, while something else is still being waited for. */
  load?: () => void;
}

/** A screen of a feature, loaded when it is first drawn. After a failed load the next drawing tries again. */
export function screen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<never>>>,
  name: Name,
): RouteEntry {
  const fetch = () =>
    load().then(
      (feature) => ({ default: feature[name] as ComponentType<object> }),
      (error: unknown) => {
        Loaded = lazy(fetch);
        throw error;
      },
    );
  let Loaded = lazy(fetch);
  const LazyScreen: FunctionComponent<object> = (props) => createElement(Loaded, props);
  LazyScreen.displayName = name;
  return { component: LazyScreen, enabled: true, load: () => void load().catch(() => undefined) };
}
