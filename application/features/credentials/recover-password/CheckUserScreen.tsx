import type { ReactNode } from 'react';

import { t } from '@/core/translations';
import type { RecoveryIdentity } from '@/features/password-operations';
import { goBack, goTo } from '@/navigation/moves';

import { useKeep } from '../kit/Flow';
import { IdentityStep } from '../kit/IdentityStep';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { useForgotPassword } from '../services/useForgotPassword';

interface CheckUserScreenProps {
  title: string;
  /** Stands between the heading and the fields. */
  notice: ReactNode;
  next: string;
  /** Runs without asking for the terms. */
  isOpen?: boolean;
  /** Says the same for every refusal. */
  hasOneAnswer?: boolean;
  onDone?: () => void;
}

export function CheckUserScreen({ title, notice, next, isOpen, hasOneAnswer, onDone }: CheckUserScreenProps) {
  const keep = useKeep();
  const { isLoading, errorState, setErrorState, clearErrors, checkUser } = useForgotPassword();
  const submit = async (identity: RecoveryIdentity) => {
    if (await checkUser(identity)) {
      keep({ identity });
      goTo(next);
      onDone?.();
    } else if (hasOneAnswer) setErrorState(t('FORGOT_PASSWORD.BENEFICIARY_NOT_FOUND_DATABASE'));
  };
  return (
    <IdentityStep
      title={title}
      onClose={goBack}
      isOpen={isOpen}
      isLoading={isLoading}
      errorState={errorState}
      clearErrors={clearErrors}
      onSubmit={submit}
      intro={
        <>
          <ScreenTopInfos
            dialogIcon="lock-circle-filled"
            title="COMMON.RECOVER_PASSWORD"
            description="FORGOT_PASSWORD.INFORM_CPF_USER_CARD_EMAIL"
          />
          {notice}
        </>
      }
    />
  );
}
