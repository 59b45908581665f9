import type { ReactNode } from 'react';

import { laterPiece } from './laterPiece';

// Written out for the bundler: a build without the password holds nothing of the tester mode.
const QAMode = process.env.EXPO_PUBLIC_PASS_QA_MODE
  ? laterPiece(() => import('@/features/tester-mode'), 'QAMode')
  : undefined;

/** Lays the tester mode over the whole app. */
export function QAModeProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      {QAMode && <QAMode />}
    </>
  );
}
