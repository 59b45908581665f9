import { View, type DimensionValue, type ViewProps } from 'react-native';

import { useTheme } from '../theme';

export interface CrvDividerProps extends ViewProps {
  color?: string;
  width?: DimensionValue;
  /** Points above and below the line. */
  spacing?: number;
  spacingTop?: number;
  spacingBottom?: number;
}

export default function CrvDivider({
  color,
  width = '100%',
  spacing,
  spacingTop,
  spacingBottom,
  style,
  ...others
}: CrvDividerProps) {
  const { colors } = useTheme();
  const line = {
    height: 1,
    width,
    backgroundColor: color ?? colors.DIVIDER,
    marginTop: spacingTop || spacing,
    marginBottom: spacingBottom || spacing,
  };
  return <View style={[line, style]} {...others} />;
}
