import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';

import { t, translate } from '@/core/translations';

import { BorderLabel } from '../fields/BorderLabel';
import Icon, { type IconName } from '../foundation/Icon';
import { IconButton } from '../foundation/IconButton';
import { Text } from '../foundation/Text';
import { useTheme } from '../theme';

export type SelectBoxProps = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  /** in the field while nothing is chosen, then its small label */
  placeholder: string;
  /** what is chosen */
  text?: string;
  /** for screen readers, when the placeholder is not what the field is called */
  name?: string;
  icon?: IconName;
  /** The press leads to a search: a lens at the start in place of the icon. */
  isSearch?: boolean;
  /** takes the choice back */
  onClear?: () => void;
  disabled?: boolean;
  error?: unknown;
};

/** A field that is filled by choosing; the press opens what there is to choose from. */
export function SelectBox({
  placeholder,
  text,
  name = placeholder,
  icon = 'arrow-down-filled',
  isSearch = false,
  onClear,
  disabled = false,
  error,
  ...field
}: SelectBoxProps) {
  const { colors } = useTheme();
  const isClearable = Boolean(text && onClear && !disabled);
  const fault = (error as { message?: string } | undefined)?.message;
  return (
    <View style={[styles.room, { backgroundColor: colors.WHITE }]}>
      <Pressable
        role="button"
        aria-haspopup="dialog"
        aria-label={[name, text, fault && translate(fault)].filter(Boolean).join(', ')}
        disabled={disabled}
        style={[
          styles.field,
          { borderColor: error ? colors.RED_MID : colors.GRAY_CHIP_ICON },
          disabled && { borderStyle: 'dotted', backgroundColor: colors.GRAY_DISABLED },
        ]}
        {...field}
      >
        {isSearch && <Icon name="search-default" color={colors.GRAY_TRANSPARENT} />}
        <Text
          size={16}
          color={error ? 'RED_MID' : text ? 'GRAY_DARK' : 'GRAY_PLACEHOLDER'}
          style={[styles.text, isClearable && styles.besideClear]}
        >
          {text || placeholder}
        </Text>
        {!isSearch && <Icon name={icon} color={disabled ? colors.GRAY_DISABLED_ICON : colors.GRAY_TRANSPARENT} />}
      </Pressable>
      {isClearable && (
        <View style={[styles.clear, isSearch && styles.last]}>
          <IconButton
            borderless
            icon="close-filled"
            label={[t('COMMON.CLEAR'), name].join(', ')}
            color={colors.GRAY_SECONDARY}
            onPress={onClear}
          />
        </View>
      )}
      {text ? (
        <BorderLabel
          label={placeholder}
          color={colors.GRAY_PLACEHOLDER}
          background={disabled ? colors.GRAY_DISABLED : colors.WHITE}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // As text fields have it.
  room: { marginTop: 6, borderRadius: 4 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 15,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
  },
  text: { flex: 1 },
  besideClear: { paddingRight: 32 },
  clear: { position: 'absolute', top: 0, bottom: 0, right: 44, justifyContent: 'center' },
  last: { right: 12 },
});
