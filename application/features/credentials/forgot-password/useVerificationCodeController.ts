import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { analyticsLogEvent, eventNames, RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { useCode, useToast } from '@/design-system';
import { ForgotPasswordScreens, ResetPasswordTaggingEnum } from '@/features/sign-in';
import { goTo } from '@/navigation/moves';

import { useKeep, useNeeded } from '../kit/Flow';
import { useForgotPassword } from '../services/useForgotPassword';

export function useVerificationCodeController() {
  const identity = useNeeded('identity');
  const contacts = useNeeded('contacts');
  const keep = useKeep();
  const code = useCode();
  const { createToast } = useToast();
  const { isLoading, tokenValidate, resend } = useForgotPassword();
  const [isConfirmModalVisible, setIsConfirmModalVisible] = useState(true);
  const attempts = useRef(0);
  const hasGoneOn = useRef(false);

  const validateCode = async () => {
    void RegisterEvent(ResetPasswordTaggingEnum.CLICK_VALIDATE_TOKEN);
    const { token } = code;
    const tentativas = attempts.current + 1;
    const tell = (isValid: boolean) =>
      RegisterEvent(ResetPasswordTaggingEnum.FILL_VERIFICATION_TOKEN, {
        token_informado: token ? 'sim' : 'nao',
        token_valido: isValid ? 'sim' : 'nao',
        tentativas,
      });

    const isValid = token !== '' && (await tokenValidate({ ...identity, token }));
    void tell(isValid === true);
    attempts.current = isValid ? 0 : tentativas;
    if (token) void analyticsLogEvent(eventNames.FORGOT_PASSWORD_VALIDATE_CODE);
    if (isValid === false) code.refuse();
    if (!isValid) return;
    keep({ code: token });
    code.setToken('');
    hasGoneOn.current = true;
    goTo(ForgotPasswordScreens.SET_PASSWORD);
  };

  const resendCode = async () => {
    void RegisterEvent(ResetPasswordTaggingEnum.CLICK_RESEND_TOKEN);
    code.setToken(code.token);
    const content = await resend(identity);
    createToast({
      title: t(content ? 'RESEND_VERIFICATION_CODE.CODE_RESENT' : 'RESEND_VERIFICATION_CODE.TRY_AGAIN'),
      duration: 3000,
    });
  };

  // Whoever comes back from the new password needs a fresh code: the one before is used up.
  const returned = useEffectEvent(() => {
    if (hasGoneOn.current) void resendCode();
    hasGoneOn.current = false;
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) returned();
  }, [isFocused]);

  const goToNeedHelp = () => {
    void RegisterEvent(ResetPasswordTaggingEnum.CLICK_NEED_HELP);
    goTo(ForgotPasswordScreens.NEED_HELP);
  };
  const onToggleConfirmModal = () => {
    void RegisterEvent(ResetPasswordTaggingEnum.CLICK_UNDERSTOOD_MODAL_TOKEN);
    setIsConfirmModalVisible(!isConfirmModalVisible);
  };

  return {
    contacts,
    code,
    validateCode,
    resendCode,
    goToNeedHelp,
    isConfirmModalVisible,
    onToggleConfirmModal,
    isLoading,
  };
}
