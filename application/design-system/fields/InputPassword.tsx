import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import Icon, { type IconName } from '../foundation/Icon';
import { TouchReach } from '../foundation/TouchReach';
import { useTheme } from '../theme';
import { keepFocus } from './keepFocus';
import type { FieldProps } from './props';
import './texts';
import { TextButton } from './TextButton';
import { TextField } from './TextField';
import { addedTo } from './usePasted';

export type InputPasswordProps = FieldProps & {
  /** whether the characters show; the caller also passes the opposite as `secureTextEntry` */
  showPassowrd?: boolean;
  handleShowPassowrd?: () => void;
  /** called after the clear button emptied the field */
  onClearPress?: () => void;
};

export function InputPassword({
  showPassowrd = false,
  handleShowPassowrd,
  onClearPress,
  ...field
}: InputPasswordProps) {
  const { colors } = useTheme();
  const { value = '', onChangeText, error } = field;
  const clear = () => {
    onChangeText?.('');
    onClearPress?.();
  };
  // Both buttons act a moment after the press: whoever types meanwhile goes on from what they asked for.
  const clearing = useRef<() => void>(undefined);
  const turning = useRef<() => void>(undefined);
  const type = (text: string) => {
    turning.current?.();
    const typed = clearing.current ? addedTo(value, text) : text;
    clearing.current?.();
    onChangeText?.(typed);
  };

  const buttons = (focused: boolean) =>
    value ? (
      <View style={styles.buttons}>
        {focused || error ? (
          <>
            <RoundButton
              label={t('COMMON.CLEAR')}
              icon="close-filled"
              onPress={clear}
              onWait={(act) => (clearing.current = act)}
              tabIndex={-1}
            />
            <View style={[styles.divider, { backgroundColor: colors.GRAY_BORDER }]} />
          </>
        ) : null}
        <RoundButton
          label={t(showPassowrd ? 'FIELDS.HIDE_PASSWORD' : 'FIELDS.SHOW_PASSWORD')}
          icon={showPassowrd ? 'visibility-filled' : 'visibility-off-filled'}
          onPress={handleShowPassowrd}
          onWait={(act) => (turning.current = act)}
        />
      </View>
    ) : null;

  return <TextField {...field} onChangeText={type} right={buttons} />;
}

type RoundButtonProps = Pick<ComponentProps<typeof TextButton>, 'onPress' | 'onWait' | 'tabIndex'> & {
  label: string;
  icon: IconName;
};

function RoundButton({ label, icon, ...others }: RoundButtonProps) {
  const { colors } = useTheme();
  return (
    <TextButton aria-label={label} style={styles.button} {...others} {...keepFocus}>
      <Icon name={icon} color={colors.GRAY_PLACEHOLDER} />
      <TouchReach />
    </TextButton>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', marginRight: -4 },
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: 24, marginHorizontal: 2 },
});
