import type { ReactNode } from 'react';

import { laterPiece } from './laterPiece';

// The setting's name is written out in full, so that the bundler can leave the tester mode out of builds that have no
// password for it.
const QAMode = process.env.EXPO_PUBLIC_PASS_QA_MODE
  ? laterPiece(() => import('@/features/tester-mode'), 'QAMode')
  : undefined;

/** Puts the tester mode above the whole app, in builds that have it. */
export function QAModeProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      {QAMode && <QAMode />}
    </>
  );
}
