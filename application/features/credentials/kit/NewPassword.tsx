import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import { t } from '@/core/translations';
import { PasswordField, Labelled } from '@/design-system';
import { SignedOffFlows } from '@/navigation/names';

import { LONGEST_TYPED, type PasswordForm } from '../rules/password';
import { PasswordStrength } from './PasswordStrength';

export interface NewPasswordProps {
  flow: (typeof SignedOffFlows)[keyof typeof SignedOffFlows];
  /** Called with each change of either field. */
  clearErrors?: () => void;
  /** Called with each change of the new password. */
  onChangeNewPasswordCallback?: (password: string) => void;
}

/** A new password, typed twice, with what it still lacks. Stands in a form that has these two fields. */
export function NewPassword({ flow, clearErrors, onChangeNewPasswordCallback }: NewPasswordProps) {
  const { getValues, setValue, trigger } = useFormContext<PasswordForm>();
  const password = useWatch<PasswordForm, 'novaSenha'>({ name: 'novaSenha' });
  const [isFocused, setIsFocused] = useState(false);
  const isFirst = flow === SignedOffFlows.REGISTER;
  const repeat = t(isFirst ? 'SET_PASSWORD.REPEAT_PASSWORD' : 'SET_PASSWORD.REPEAT_NEW_PASSWORD');

  const change = (text: string) => {
    setValue('novaSenha', text, { shouldValidate: true });
    clearErrors?.();
    onChangeNewPasswordCallback?.(text);
    if (getValues('contraSenha')) void trigger('contraSenha');
  };

  return (
    <>
      <Labelled label={t(isFirst ? 'SET_PASSWORD.PASSWORD' : 'SET_PASSWORD.NEW_PASSWORD')}>
        <PasswordField
          name="novaSenha"
          next="contraSenha"
          isSilent
          label={t(isFirst ? 'SET_PASSWORD.PASSWORD_PLACEHOLDER' : 'SET_PASSWORD.NEW_PASSWORD_PLACEHOLDER')}
          maxLength={LONGEST_TYPED}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      </Labelled>
      <PasswordStrength password={password} isFocused={isFocused} />
      <Labelled label={repeat}>
        <PasswordField
          name="contraSenha"
          label={repeat}
          maxLength={LONGEST_TYPED}
          contextMenuHidden
          onChange={clearErrors}
        />
      </Labelled>
    </>
  );
}
