import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useFaultInSight } from '../foundation/sight';
import { Text } from '../foundation/Text';

export type HelperTextProps = {
  children?: ReactNode;
  error?: boolean;
  /** What the field is called; screen readers say it before the error. */
  field?: string;
  /** shows the line without an error too */
  alwaysShow?: boolean;
  paddingLeft?: number;
  marginBottom?: number;
};

/** The hint or the error under a field. A step with a `useFaultFinder` leads the member to the error. */
export function HelperText({
  children,
  error = false,
  field,
  alwaysShow = false,
  paddingLeft = 12,
  marginBottom = 0,
}: HelperTextProps) {
  const fault = useFaultInSight(error);
  if (!error && !alwaysShow) return null;
  return (
    <View ref={fault} accessible style={{ paddingLeft, marginBottom }}>
      <Text
        aria-live={error ? 'polite' : undefined}
        before={error ? field : undefined}
        size={12}
        color={error ? 'RED_MID' : 'GRAY_PLACEHOLDER'}
      >
        {children}
      </Text>
    </View>
  );
}
