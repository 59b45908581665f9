import { yupResolver } from '@hookform/resolvers/yup';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { SignedOffFlows } from '@/navigation/names';

import { defaultValuesWithoutEmailAndPhone, personalDataSchema, type PasswordForm } from '../rules/password';
import { ManualBanner } from './ManualBanner';
import { NewPassword, type NewPasswordProps } from './NewPassword';
import { Refusal } from './Refusal';
import { StepFrame, type StepFrameProps } from './StepFrame';

interface PasswordStepProps
  extends
    Omit<StepFrameProps, 'action' | 'children'>,
    Partial<Pick<NewPasswordProps, 'flow' | 'onChangeNewPasswordCallback'>> {
  intro: ReactNode;
  label: string;
  /**
   * The button can be pressed from the start, and then shows what is wrong. Otherwise it is disabled until the password
   * is right.
   */
  judgesOnSubmit?: boolean;
  errorState?: string;
  onLogin?: () => void;
  onSubmit: (password: PasswordForm) => Promise<void>;
}

/** Takes the new password. */
export function PasswordStep({
  intro,
  label,
  judgesOnSubmit,
  errorState,
  onLogin,
  flow = SignedOffFlows.FORGOT_PASSWORD,
  onChangeNewPasswordCallback,
  onSubmit,
  ...frame
}: PasswordStepProps) {
  const form = useForm({
    defaultValues: defaultValuesWithoutEmailAndPhone,
    resolver: yupResolver(personalDataSchema),
    mode: 'onChange',
  });
  return (
    <StepFrame
      {...frame}
      isSending={frame.isLoading}
      action={{
        label,
        icon: judgesOnSubmit ? undefined : 'success',
        disabled: !judgesOnSubmit && !form.formState.isValid,
        hideKeyboardWhenPressed: true,
        onPress: form.handleSubmit(onSubmit),
      }}
    >
      {intro}
      <ManualBanner />
      <FormProvider {...form}>
        <NewPassword flow={flow} onChangeNewPasswordCallback={onChangeNewPasswordCallback} />
      </FormProvider>
      <Refusal text={errorState} onLogin={onLogin} />
    </StepFrame>
  );
}
