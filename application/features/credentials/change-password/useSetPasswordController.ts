import { useState } from 'react';

import { useAuth } from '@/core/session';
import { BiometryReponsesTypes, useFingerPrint } from '@/features/biometrics';
import { useMyProfile } from '@/features/password-operations';

import { useNeeded } from '../kit/Flow';
import type { PasswordForm } from '../rules/password';

export function useSetPasswordController() {
  const cdPessoa = useNeeded('cdPessoa');
  const token = useNeeded('code');
  const { handleSignOff } = useAuth();
  const { isLoading, errorState, newPassword } = useMyProfile();
  const { getFingerPrintStorageValue, verifyFingerPrint, readCredentials, keepCredentials } = useFingerPrint();
  const [outcome, setOutcome] = useState<'changed' | 'refused'>();
  const [isLeaving, setIsLeaving] = useState(false);

  /** Without a biometric confirmation the phone keeps the former password. The new one stands in any case. */
  const keepForBiometrics = async (password: string) => {
    if ((await verifyFingerPrint()) !== BiometryReponsesTypes.AUTHENTICATE_SUCCESS) return;
    const kept = await readCredentials();
    if (kept) await keepCredentials(kept.user, password);
  };

  const validateNewPassword = async ({ novaSenha: cdSenha, contraSenha }: PasswordForm) => {
    const isBiometric = await getFingerPrintStorageValue();
    const isChanged = await newPassword({ cdPessoa, token, cdSenha, contraSenha });
    if (!isChanged) return setOutcome(isChanged === false ? 'refused' : undefined);
    if (isBiometric) await keepForBiometrics(cdSenha);
    setOutcome('changed');
  };

  const goToLogin = async () => {
    setIsLeaving(true);
    await handleSignOff();
    setIsLeaving(false);
    setOutcome(undefined);
  };

  return {
    isLoading,
    errorState,
    validateNewPassword,
    outcome,
    closeError: () => setOutcome(undefined),
    goToLogin,
    isLeaving,
  };
}
