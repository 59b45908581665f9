import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef, type ReactNode } from 'react';
import { FormProvider, useForm, useFormContext, useWatch } from 'react-hook-form';

import { t } from '@/core/translations';
import { CrvDivider } from '@/design-system';
import type { RecoveryIdentity } from '@/features/password-operations';
import { RegisterAndTermsTextsAndLinks } from '@/features/sign-in';

import { checkUserSchema, emptyIdentity, identityOf, validation, type IdentityForm } from '../rules/identity';
import { InsertUser } from './InsertUser';
import { Refusal } from './Refusal';
import { StepFrame, type StepFrameProps } from './StepFrame';
import { TermsBox } from './TermsBox';
import { useTermsGate } from './useTermsGate';

interface IdentityStepProps extends Pick<StepFrameProps, 'title' | 'onBack' | 'onClose' | 'progress' | 'isLoading'> {
  errorState?: string;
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
  const {
    intro,
    children,
    isStrict = false,
    isOpen = false,
    errorState,
    clearErrors,
    onAttempt,
    onFilled,
    onSubmit,
  } = props;
  const form = useForm({
    defaultValues: emptyIdentity,
    resolver: yupResolver(isStrict ? checkUserSchema : validation),
    mode: isStrict ? 'onSubmit' : 'onTouched',
    reValidateMode: isStrict ? 'onSubmit' : 'onChange',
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
      <Refusal text={errorState} />
      {!isStrict && <CrvDivider />}
      {isOpen ? <RegisterAndTermsTextsAndLinks /> : <TermsBox gate={gate} />}
      {children}
    </StepFrame>
  );
}

/** Judges the form as soon as both fields hold something, and again with each change until they are right. */
function Filled({ onFilled }: { onFilled: () => void }) {
  const { trigger } = useFormContext<IdentityForm>();
  const [id, dtNascimento] = useWatch<IdentityForm, ['id', 'dtNascimento']>({ name: ['id', 'dtNascimento'] });
  const isTold = useRef(false);
  useEffect(() => {
    if (!id || !dtNascimento) {
      isTold.current = false;
      return;
    }
    if (isTold.current) return;
    void trigger().then((isRight) => {
      if (!isRight || isTold.current) return;
      isTold.current = true;
      onFilled();
    });
  }, [id, dtNascimento, trigger, onFilled]);
  return null;
}
