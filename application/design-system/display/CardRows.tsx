import { View, type ViewProps } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { useTheme } from '../theme';

/** The inner margin of a card. */
export function CardContentWrapper({ style, ...others }: ViewProps) {
  return <View style={[{ margin: 16 }, style]} {...others} />;
}

export function CardIcon({ name, size }: { name: IconName; size?: number }) {
  const { colors } = useTheme();
  return <Icon name={name} size={size} color={colors.PRIMARY} style={{ marginRight: 8 }} />;
}
