import type { ReactNode } from 'react';

import { t } from '@/core/translations';

import Icon, { type IconName } from '../foundation/Icon';
import { IconButton } from '../foundation/IconButton';
import { useTheme } from '../theme';
import { keepFocus } from './keepFocus';
import { shownText, type MaskName } from './masks';
import type { FieldProps } from './props';
import { TextField } from './TextField';

export type InputProps = FieldProps & {
  mask?: MaskName;
  iconName?: IconName;
  iconColor?: string;
  /** shown while the field has a value */
  leftIcon?: { name: IconName; color?: string };
  left?: ReactNode;
  right?: ReactNode;
  disableClear?: boolean;
  /** called after the clear button emptied the field */
  onClearPress?: () => void;
  /** the right icon always shows and calls `onPressRightIcon` instead of clearing */
  rightFixedIcon?: boolean;
  onPressRightIcon?: () => void;
};

export function Input({
  mask,
  iconName = 'close-filled',
  iconColor,
  leftIcon,
  left,
  right,
  disableClear = false,
  onClearPress,
  rightFixedIcon = false,
  onPressRightIcon,
  ...field
}: InputProps) {
  const { colors } = useTheme();
  const color = iconColor ?? colors.GRAY_PLACEHOLDER;
  const { value, onChangeText, error, label = '', multiline } = field;

  const clear = () => {
    onChangeText?.('');
    onClearPress?.();
  };
  const button = (focused: boolean) => {
    if (rightFixedIcon) return <IconButton label={label} icon={iconName} color={color} onPress={onPressRightIcon} />;
    // one tap would empty a long text
    if (!value || disableClear || multiline || !(focused || error)) return null;
    return (
      <IconButton
        label={t('COMMON.CLEAR')}
        icon={iconName}
        color={color}
        onPress={clear}
        tabIndex={-1}
        style={{ marginRight: -8 }}
        {...keepFocus}
      />
    );
  };

  return (
    <TextField
      {...field}
      value={mask ? shownText(value, mask) : value}
      left={
        left ??
        (leftIcon && value ? <Icon name={leftIcon.name} color={leftIcon.color ?? colors.GRAY_PLACEHOLDER} /> : null)
      }
      right={right ?? button}
    />
  );
}
