import type { ReactNode } from 'react';

export function If({ condition, children }: { condition: unknown; children?: ReactNode }) {
  return condition ? <>{children}</> : null;
}
