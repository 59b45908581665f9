import { StyleSheet } from 'react-native';

import { CustomCard, Icon, Text, useTheme, type IconName } from '@/design-system';

interface Props {
  icon: IconName;
  isIconGrey?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  children: string;
}

/** One way to a place. */
export function PlaceOption({ icon, isIconGrey = false, isDisabled = false, onPress, children }: Props) {
  const { colors } = useTheme();
  return (
    <CustomCard
      role="button"
      aria-disabled={isDisabled}
      onPress={isDisabled ? undefined : onPress}
      style={styles.option}
    >
      <Icon name={icon} size={20} color={isDisabled || isIconGrey ? colors.GRAY_TIMELINE : colors.PRIMARY} />
      <Text style={styles.name} color={isDisabled ? 'GRAY_TEXT' : 'GRAY_DARK'}>
        {children}
      </Text>
      <Icon name="arrow-right-filled" size={20} color={isDisabled ? colors.GRAY_TIMELINE : colors.PRIMARY} />
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
});
