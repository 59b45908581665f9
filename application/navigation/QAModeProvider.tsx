import { lazy, Suspense, type ComponentType, type ReactNode } from 'react';

const nothing: ComponentType = () => null;
// Written out for the bundler: a build without the password holds nothing of the tester mode.
const QAMode = process.env.EXPO_PUBLIC_PASS_QA_MODE
  ? lazy(() =>
      import('@/features/tester-mode').then(
        (feature) => ({ default: feature.QAMode as ComponentType }),
        () => ({ default: nothing }),
      ),
    )
  : nothing;

/** Lays the tester mode over the whole app. */
export function QAModeProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <Suspense>
        <QAMode />
      </Suspense>
    </>
  );
}
