import { ActivityIndicator, Platform } from 'react-native';

import { t } from '@/core/translations';

import { useTheme } from '../theme';

export interface SpinnerProps {
  size?: number;
  color?: string;
  /** For screen readers; an empty text keeps the spinner from them. */
  label?: string;
}

export function Spinner({ size = 24, color, label = t('COMMON.LOADING') }: SpinnerProps) {
  const { colors } = useTheme();
  // iOS knows two sizes only
  const drawn = Platform.OS === 'ios' ? (size < 28 ? 'small' : 'large') : size;
  return (
    <ActivityIndicator
      aria-label={label}
      aria-hidden={!label}
      size={drawn}
      color={color ?? colors.PRIMARY}
      style={{ width: size, height: size }}
    />
  );
}
