import { yupResolver } from '@hookform/resolvers/yup';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { SignedOffFlows } from '@/navigation/names';

import { defaultValuesWithoutEmailAndPhone, personalDataSchema, type PasswordForm } from '../rules/password';
import { ManualBanner } from './ManualBanner';
import { NewPassword, type NewPasswordProps } from './NewPassword';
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
  /** For members who are signed in. */
  logged?: boolean;
  clearErrors: () => void;
  onSubmit: (password: PasswordForm) => Promise<void>;
}

/** Takes the new password. */
export function PasswordStep({
  intro,
  label,
  judgesOnSubmit,
  logged,
  flow = SignedOffFlows.FORGOT_PASSWORD,
  clearErrors,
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
        icon: 'success',
        disabled: !judgesOnSubmit && !form.formState.isValid,
        hideKeyboardWhenPressed: true,
        onPress: form.handleSubmit(onSubmit),
      }}
    >
      {intro}
      <ManualBanner logged={logged} />
      <FormProvider {...form}>
        <NewPassword flow={flow} clearErrors={clearErrors} onChangeNewPasswordCallback={onChangeNewPasswordCallback} />
      </FormProvider>
    </StepFrame>
  );
}
