import { createContext, useContext, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type ViewStyle } from 'react-native';
import { useController, type FieldPath, type FieldPathValue, type FieldValues } from 'react-hook-form';

import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { Mark } from './Mark';
import type { FormBinding } from './props';

type Group = { value?: string; choose: (value: string) => void };
const GroupContext = createContext<Group>({ choose: () => undefined });

export type ControlledRadioButtonProps<Values extends FieldValues, Sent = Values> = FormBinding<Values, Sent> & {
  defaultValue?: FieldPathValue<Values, FieldPath<Values>>;
  /** called after each choice, once the form holds it */
  onChangeProp?: (value: string) => void;
  /** read out with the group */
  'aria-label'?: string;
  children?: ReactNode;
};

/** One choice bound to a field of a form. Every radio among its children belongs to it. */
export function ControlledRadioButton<Values extends FieldValues, Sent = Values>({
  control,
  name,
  rules,
  defaultValue,
  onChangeProp,
  children,
  ...others
}: ControlledRadioButtonProps<Values, Sent>) {
  const { field } = useController({ control, name, rules, defaultValue });
  const current: unknown = field.value;
  const group: Group = {
    value: typeof current === 'string' ? current : JSON.stringify(current ?? undefined),
    choose: (value) => {
      if (value === group.value) return;
      field.onChange(value);
      onChangeProp?.(value);
    },
  };
  return (
    <GroupContext value={group}>
      <View role="radiogroup" {...others}>
        {children}
      </View>
    </GroupContext>
  );
}

type LabelProps = { label: string; labelSize?: number; labelColor?: string };

function Label({ label, labelSize = 16, labelColor }: LabelProps) {
  return (
    <View style={styles.heading}>
      <Text bold weight={600} size={labelSize} customColor={labelColor}>
        {label}
      </Text>
    </View>
  );
}

type RadioProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<View>;
  value: string;
  uncheckedColor?: string;
  /** decides the mark while the group has no value */
  status?: 'checked' | 'unchecked';
  style: ViewStyle;
  children: ReactNode;
};

/** The whole row answers a press, not the ring alone. */
function Radio({ value, uncheckedColor, status, style, children, ...others }: RadioProps) {
  const group = useContext(GroupContext);
  const checked = group.value === undefined ? status === 'checked' : group.value === value;
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      onPress={() => group.choose(value)}
      style={[styles.row, style]}
      {...others}
    >
      <Mark kind="radio" checked={checked} uncheckedColor={uncheckedColor} />
      {children}
    </Pressable>
  );
}

export type RadioButtonComponentProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<View>;
  value: string;
  /** what stands after the ring */
  component: ReactNode;
  hasError?: boolean;
  alignItems?: ViewStyle['alignItems'];
  status?: 'checked' | 'unchecked';
};

function RadioButtonComponent({
  component,
  hasError = false,
  alignItems = 'center',
  ...others
}: RadioButtonComponentProps) {
  const { colors } = useTheme();
  return (
    <Radio
      uncheckedColor={hasError ? colors.error : undefined}
      style={{ width: '100%', gap: 8, alignItems }}
      {...others}
    >
      {component}
    </Radio>
  );
}

type RadioButtonTextProps = { value: string; text: string; textSize?: number; textColor?: string; hasError?: boolean };

function RadioButtonText({ value, text, textSize, textColor, hasError = false }: RadioButtonTextProps) {
  const { colors } = useTheme();
  return (
    <Radio value={value} uncheckedColor={hasError ? colors.RED_MID : undefined} style={styles.text}>
      <Text wrap size={textSize} customColor={textColor}>
        {text}
      </Text>
    </Radio>
  );
}

ControlledRadioButton.Label = Label;
ControlledRadioButton.RadioButtonComponent = RadioButtonComponent;
ControlledRadioButton.RadioButtonText = RadioButtonText;

const styles = StyleSheet.create({
  heading: { width: '100%', paddingVertical: 16 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  text: { maxWidth: '100%' },
});
