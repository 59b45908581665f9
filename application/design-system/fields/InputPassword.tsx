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
  const { value, onChangeText, error } = field;
  const clear = () => {
    onChangeText?.('');
    onClearPress?.();
  };

  const buttons = (focused: boolean) =>
    value ? (
      <View style={styles.buttons}>
        {focused || error ? (
          <>
            <RoundButton label={t('COMMON.CLEAR')} icon="close-filled" onPress={clear} tabIndex={-1} />
            <View style={[styles.divider, { backgroundColor: colors.GRAY_BORDER }]} />
          </>
        ) : null}
        <RoundButton
          label={t(showPassowrd ? 'FIELDS.HIDE_PASSWORD' : 'FIELDS.SHOW_PASSWORD')}
          icon={showPassowrd ? 'visibility-filled' : 'visibility-off-filled'}
          onPress={handleShowPassowrd}
        />
      </View>
    ) : null;

  return <TextField {...field} right={buttons} />;
}

type RoundButtonProps = { label: string; icon: IconName; onPress?: () => void; tabIndex?: -1 };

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
