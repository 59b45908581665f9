import { useController, type FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Text } from '../foundation/Text';
import { HelperText } from './HelperText';
import { Input, type InputProps } from './Input';
import type { FormBinding } from './props';

export type MessageFieldProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> &
  Omit<InputProps, 'mask' | 'error'> & {
    title: string;
    /** The caller draws the title, and the length stands beside the hint. */
    isTitled?: boolean;
    /** The longest text that is accepted; the member may go on typing unless `maxLength` is given too, which cuts what is pasted. */
    longest: number;
    hint: string;
    error?: boolean;
    /** Stands in the place of the hint. */
    errorText?: string;
    lines?: number;
  };

/** A long text of a form, with its length and what is asked of it. */
export function MessageField<Values extends FieldValues, Sent = Values>({
  control,
  name,
  rules,
  title,
  isTitled = false,
  longest,
  hint,
  errorText,
  error = !!errorText,
  lines = 4,
  ...others
}: MessageFieldProps<Values, Sent>) {
  const { field } = useController({ control, name, rules });
  const text: string = field.value ?? '';
  const isWrong = text.length > longest || (isTitled && error);
  const count = (
    <Text size={isTitled ? 12 : 14} color={isWrong ? 'RED_MID' : 'GRAY_PLACEHOLDER'}>
      {text.length}/{longest}
    </Text>
  );
  return (
    <View style={styles.field}>
      {!isTitled && (
        <View style={styles.row}>
          <Text size={16} weight={600} color="GRAY_TEXT" wrap>
            {title}
          </Text>
          {count}
        </View>
      )}
      <Input
        multiline
        // a placeholder is gone with the first letter, and names nothing
        aria-label={others.label ?? title}
        // It grows with its text instead: iPhones leave what scrolls by itself under the keyboard.
        scrollEnabled={false}
        style={{ minHeight: lines * 20 + 28 }}
        value={text}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        error={error}
        {...others}
      />
      <View style={styles.row}>
        <View style={styles.hint}>
          <HelperText error={error} field={title} alwaysShow>
            {errorText || hint}
          </HelperText>
        </View>
        {isTitled && count}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  hint: { flexShrink: 1 },
});
