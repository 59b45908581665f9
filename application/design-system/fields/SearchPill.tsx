import type { ReactNode, Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { t } from '@/core/translations';

import Icon, { type IconName } from '../foundation/Icon';
import { IconButton } from '../foundation/IconButton';
import { fontFamily } from '../foundation/Text';
import { useTheme } from '../theme';
import { keepFocus } from './keepFocus';

export type SearchPillProps = Omit<TextInputProps, 'style' | 'onPress'> & {
  /** A press on the field. On phones that is all that gives it the focus; in browsers Tab does so too. */
  onPress?: () => void;
  icon?: IconName;
  iconColor?: string;
  /** the pill around the text */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
};

type PillProps = Pick<SearchPillProps, 'icon' | 'iconColor' | 'style'> & { children: ReactNode };

export function Pill({ icon = 'search-lens', iconColor, style, children }: PillProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, { backgroundColor: colors.WHITE }, style]}>
      <Icon name={icon} size={22} color={iconColor ?? colors.GRAY_TRANSPARENT} />
      {children}
    </View>
  );
}

/** The rounded field that all searches share. */
export function SearchPill({ icon, iconColor, style, onPress, ...input }: SearchPillProps) {
  const { colors } = useTheme();
  return (
    <Pill icon={icon} iconColor={iconColor} style={style}>
      <TextInput
        role="searchbox"
        returnKeyType="search"
        autoCorrect={false}
        aria-label={input.placeholder}
        placeholderTextColor={colors.GRAY_PLACEHOLDER}
        style={[styles.input, { color: colors.GRAY_DARK }]}
        {...(onPress && (Platform.OS === 'web' ? { onClick: onPress } : { onFocus: onPress }))}
        {...input}
      />
      {input.value ? (
        <IconButton
          label={t('COMMON.CLEAR')}
          icon="close-filled"
          borderless
          color={iconColor ?? colors.GRAY_PLACEHOLDER}
          onPress={() => input.onChangeText?.('')}
          tabIndex={-1}
          {...keepFocus}
        />
      ) : null}
    </Pill>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 20,
  },
  input: {
    flex: 1,
    minWidth: 0,
    // a finger finds the field just outside its drawing too
    minHeight: 44,
    marginVertical: -2,
    padding: 1,
    borderWidth: 0,
    fontFamily: fontFamily(),
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
