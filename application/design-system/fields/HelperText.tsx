import type { ReactNode } from 'react';

import { Text } from '../foundation/Text';

export type HelperTextProps = {
  children?: ReactNode;
  error?: boolean;
  /** shows the line without an error too */
  alwaysShow?: boolean;
  paddingLeft?: number;
  marginBottom?: number;
};

/** The hint or the error under a field. */
export function HelperText({
  children,
  error = false,
  alwaysShow = false,
  paddingLeft = 12,
  marginBottom = 0,
}: HelperTextProps) {
  if (!error && !alwaysShow) return null;
  return (
    <Text
      aria-live={error ? 'polite' : undefined}
      size={12}
      color={error ? 'RED_MID' : 'GRAY_PLACEHOLDER'}
      style={{ paddingLeft, marginBottom }}
    >
      {children}
    </Text>
  );
}
