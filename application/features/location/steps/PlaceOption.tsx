import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomCard, Icon, Spinner, Text, useTheme, type IconName } from '@/design-system';

interface Props {
  icon: IconName;
  isIconGrey?: boolean;
  isDisabled?: boolean;
  /** The member has pressed it, and the answer is on its way. */
  isBusy?: boolean;
  onPress: () => void;
  children: string;
}

/** One way to a place. */
export function PlaceOption({
  icon,
  isIconGrey = false,
  isDisabled = false,
  isBusy = false,
  onPress,
  children,
}: Props) {
  const { colors } = useTheme();
  const [first] = useState(children);
  return (
    <CustomCard
      role="button"
      // A text with `aria-live` gets its new words a moment late. Without this label, so would the button's name.
      aria-label={children}
      aria-disabled={isDisabled}
      aria-busy={isBusy}
      onPress={isDisabled || isBusy ? undefined : onPress}
      style={styles.option}
    >
      <Icon name={icon} size={20} color={isDisabled || isIconGrey ? colors.GRAY_TIMELINE : colors.PRIMARY} />
      <Text
        aria-live={children === first ? undefined : 'polite'}
        style={styles.name}
        color={isDisabled ? 'GRAY_TEXT' : 'GRAY_DARK'}
      >
        {children}
      </Text>
      {isBusy ? (
        <Spinner size={20} label="" />
      ) : (
        <Icon name="arrow-right-filled" size={20} color={isDisabled ? colors.GRAY_TIMELINE : colors.PRIMARY} />
      )}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
});
