import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef, type ReactNode } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';

import { t } from '@/core/translations';
import type { RecoveryIdentity } from '@/features/password-operations';
import { RegisterAndTermsTextsAndLinks } from '@/features/sign-in';

import { checkUserSchema, emptyIdentity, identityOf, validation, type IdentityForm } from '../rules/identity';
import { InsertUser } from './InsertUser';
import { StepFrame, type StepFrameProps } from './StepFrame';
import { TermsBox } from './TermsBox';
import { useTermsGate } from './useTermsGate';

interface IdentityStepProps extends Pick<
  StepFrameProps,
  'title' | 'onBack' | 'onClose' | 'progress' | 'isLoading' | 'errorState'
> {
  /** Stands above the fields. */
  intro: ReactNode;
  /** Stands at the end. */
  children?: ReactNode;
  /** Judges by the strict rules, once the button is pressed; otherwise the button waits until both fields are right. */
  isStrict?: boolean;
  /** Goes on without asking for the terms of use. There is only a line with links to them. */
  isOpen?: boolean;
  clearErrors: () => void;
  onAttempt?: () => void;
  /** Called once each time that both fields have come to be right. */
  onFilled?: () => void;
  onSubmit: (identity: RecoveryIdentity) => Promise<void>;
}

/** Who has forgotten a password. */
export function IdentityStep(props: IdentityStepProps) {
  const { intro, children, isStrict = false, isOpen = false, clearErrors, onAttempt, onFilled, onSubmit } = props;
  const form = useForm({
    defaultValues: emptyIdentity,
    resolver: yupResolver(isStrict ? checkUserSchema : validation),
    mode: isStrict ? 'onSubmit' : 'onTouched',
  });
  const gate = useTermsGate((values: IdentityForm) => onSubmit(identityOf(values)), onAttempt);
  const { isValid, isSubmitting } = form.formState;
  return (
    <StepFrame
      {...props}
      action={{
        label: t('COMMON.RECOVER_PASSWORD'),
        icon: isStrict ? undefined : 'arrow-right-filled',
        disabled: !isStrict && !isValid,
        loading: isSubmitting,
        onPress: form.handleSubmit(isOpen ? (values) => onSubmit(identityOf(values)) : gate.submit),
      }}
    >
      <FormProvider {...form}>
        {intro}
        <InsertUser clearErrors={clearErrors} />
        {onFilled && <Filled onFilled={onFilled} />}
      </FormProvider>
      {isOpen ? <RegisterAndTermsTextsAndLinks /> : <TermsBox gate={gate} />}
      {children}
    </StepFrame>
  );
}

function Filled({ onFilled }: { onFilled: () => void }) {
  const [id, dtNascimento] = useWatch<IdentityForm, ['id', 'dtNascimento']>({ name: ['id', 'dtNascimento'] });
  const isTold = useRef(false);
  useEffect(() => {
    if (!id || !dtNascimento) isTold.current = false;
    else if (!isTold.current && checkUserSchema.isValidSync({ id, dtNascimento })) {
      isTold.current = true;
      onFilled();
    }
  }, [id, dtNascimento, onFilled]);
  return null;
}
