import type { ReactNode } from 'react';
import { View } from 'react-native';

type FormGroupProps = { children?: ReactNode; spacingTop?: number; spacingBottom?: number };

/** Holds a field together with its caption and the lines under it. */
export function FormGroup({ children, spacingTop, spacingBottom }: FormGroupProps) {
  return <View style={{ marginTop: spacingTop, marginBottom: spacingBottom }}>{children}</View>;
}
