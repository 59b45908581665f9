import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldValues } from 'react-hook-form';

import CrvDivider from '../foundation/CrvDivider';
import { ControlledRadioButton } from './ControlledRadioButton';
import type { FormBinding } from './props';

export type ControlledRadioButtonTextProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> & {
  /** called after each choice, once the form holds it */
  onChange?: (value: string) => void;
  label?: string;
  labelSize?: number;
  labelColor?: string;
  options?: readonly { text: string; value: string }[];
  optionTextSize?: number;
  optionTextColor?: string;
  divider?: boolean;
  /** side by side, or one under the other */
  isRow?: boolean;
  hasError?: boolean;
};

/** A ready group of options that are texts. */
export function ControlledRadioButtonText<Values extends FieldValues, Sent = Values>({
  onChange,
  label,
  labelSize,
  labelColor,
  options = [],
  optionTextSize,
  optionTextColor,
  divider = false,
  isRow = true,
  hasError = false,
  ...binding
}: ControlledRadioButtonTextProps<Values, Sent>) {
  return (
    <ControlledRadioButton {...binding} onChangeProp={onChange} aria-label={label}>
      {label ? <ControlledRadioButton.Label label={label} labelSize={labelSize} labelColor={labelColor} /> : null}
      <View style={isRow ? styles.row : styles.column}>
        {options.map(({ text, value }, index) => (
          <Fragment key={value}>
            <ControlledRadioButton.RadioButtonText
              text={text}
              value={value}
              textSize={optionTextSize}
              textColor={optionTextColor}
              hasError={hasError}
            />
            {divider && index < options.length - 1 ? <CrvDivider /> : null}
          </Fragment>
        ))}
      </View>
    </ControlledRadioButton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 },
  column: { alignItems: 'flex-start', gap: 8 },
});
