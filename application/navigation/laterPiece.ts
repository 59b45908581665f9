import { lazy, type ComponentType } from 'react';

/** A piece whose code comes after the first drawing, inside a `Suspense`. When it does not come, the rest stands without it. */
export function laterPiece<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  const nothing: ComponentType<Props> = () => null;
  return lazy(() =>
    load().then(
      (piece) => ({ default: piece }),
      () => ({ default: nothing }),
    ),
  );
}
