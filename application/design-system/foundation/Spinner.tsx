import { ActivityIndicator, Platform } from 'react-native';

import { useTheme } from '../theme';

interface SpinnerProps {
  size?: number;
  color?: string;
}

export function Spinner({ size = 24, color }: SpinnerProps) {
  const { colors } = useTheme();
  // iOS knows two sizes only
  const drawn = Platform.OS === 'ios' ? (size < 28 ? 'small' : 'large') : size;
  return <ActivityIndicator size={drawn} color={color ?? colors.PRIMARY} style={{ width: size, height: size }} />;
}
