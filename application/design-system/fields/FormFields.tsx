import { useState } from 'react';
import { useFormContext, useFormState, type FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { t, translate } from '@/core/translations';

import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';
import { HelperText } from './HelperText';

export type FieldProps = Omit<ControlledTextFieldProps<FieldValues>, 'control'> & {
  /** The fault is told elsewhere. */
  isSilent?: boolean;
  /** The field to which the keyboard leads on. */
  next?: string;
};

/** A field of the form around it, with its first fault under it. */
export function Field({ isSilent, next, ...props }: FieldProps) {
  const { control, setFocus } = useFormContext();
  const { errors } = useFormState({ control, name: props.name, exact: true });
  const message = errors[props.name]?.message;
  const isWrong = typeof message === 'string';
  return (
    <View>
      <ControlledTextField
        autoCapitalize="none"
        autoCorrect={false}
        error={isWrong}
        returnKeyType={next ? 'next' : 'done'}
        submitBehavior={next ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={() => next && setFocus(next)}
        {...props}
        control={control}
      />
      <HelperText error={isWrong && !isSilent} field={props.label}>
        {isWrong ? translate(message) : ''}
      </HelperText>
    </View>
  );
}

/** Hides what is typed until the member wants to see it. */
export function PasswordField(props: FieldProps) {
  const [isShown, setIsShown] = useState(false);
  return (
    <Field
      type="password"
      // A password made up by the phone would not fit the rules.
      autoComplete="off"
      secureTextEntry={!isShown}
      showPassowrd={isShown}
      handleShowPassowrd={() => setIsShown(!isShown)}
      {...props}
    />
  );
}

export const BirthDateField = (props: FieldProps) => (
  <Field
    mask="date"
    label={t('COMMON.BIRTH_PLACEHOLDER')}
    keyboardType="number-pad"
    // Phones would put the year first.
    autoComplete="off"
    {...props}
  />
);

export const EmailField = (props: FieldProps) => (
  <Field
    mask="email"
    label={t('COMMON.EMAIL_PLACEHOLDER')}
    keyboardType="email-address"
    autoComplete="email"
    maxLength={256}
    {...props}
  />
);

export const PhoneField = (props: FieldProps) => (
  <Field
    mask="phone"
    label={t('SEND_VERIFICATION_CODE.PHONE_NUMBER_PLACEHOLDER')}
    keyboardType="number-pad"
    autoComplete="tel-national"
    {...props}
  />
);

interface TwiceProps {
  as: typeof EmailField;
  name: string;
  repetition: string;
  repetitionLabel: string;
  next?: string;
  /** Called with each change of either field. */
  onChange?: () => void;
}

/** A contact typed twice. The repetition is judged anew when the first one changes, not before anything stands there. */
export function Twice({ as: Kind, name, repetition, repetitionLabel, next, onChange }: TwiceProps) {
  const { getValues, trigger, clearErrors } = useFormContext();
  const change = () => {
    onChange?.();
    if (getValues(repetition)) void trigger(repetition);
  };
  return (
    <>
      <Kind name={name} next={repetition} onChangeTextCallback={change} />
      <Kind
        name={repetition}
        next={next}
        label={repetitionLabel}
        onFocus={() => clearErrors(repetition)}
        onChangeTextCallback={onChange}
      />
    </>
  );
}
