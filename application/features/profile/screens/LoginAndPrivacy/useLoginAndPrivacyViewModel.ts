import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { useAuth, useIsAccountLogged } from '@/core/session';
import { t } from '@/core/translations';
import { checkUserRequestType } from '@/core/utils';
import { BeneficiaryTypesEnum, HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';
import type { OptionRow } from '@/design-system';
import { useFingerPrint } from '@/features/biometrics';
import { ChangePasswordScreens, useMyProfile } from '@/features/password-operations';
import { goBack, goTo } from '@/navigation/moves';
import { Navigators, Screens } from '@/navigation/names';

import { useAccessPermission } from '../../company-access/useAccessPermission';

type FingerPrintModal = 'disable' | 'disable-success';

export type LoginAndPrivacyViewModel = ReturnType<typeof useLoginAndPrivacyViewModel>;

export function useLoginAndPrivacyViewModel() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { data: isOwnAccount } = useIsAccountLogged();
  const { changePasswordUser, requestState, errorState, setErrorState } = useMyProfile();
  const { canUseFingerPrint, getFingerPrintStorageValue, updateFingerPrintStorageValue, removeKeyChainValue } =
    useFingerPrint();

  const [isFingerPrintOn, setIsFingerPrintOn] = useState(false);
  const [hasBiometrics, setHasBiometrics] = useState<boolean>();
  const { showCardAccessPermission, checkedAccessPermission } = useAccessPermission();
  const [isRevoking, setIsRevoking] = useState(false);
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const [openModal, setOpenModal] = useState<FingerPrintModal>();

  useFocusEffect(
    useCallback(() => {
      void canUseFingerPrint().then(setHasBiometrics);
      getFingerPrintStorageValue().then(setIsFingerPrintOn, SendError);
    }, [canUseFingerPrint, getFingerPrintStorageValue]),
  );

  const handleToggleFingerPrintModal = (name: FingerPrintModal) =>
    setOpenModal((open) => (open === name ? undefined : name));

  const disableFingerPrint = async () => {
    await updateFingerPrintStorageValue(false);
    setIsFingerPrintOn(false);
    await removeKeyChainValue();
    handleToggleFingerPrintModal('disable-success');
  };
  const enableFingerPrint = () => goTo(Screens.ACTIVE_FINGERPRINT);

  const changeCompanyAccess = (isOn: boolean) => (isOn ? goTo(Screens.ACCESS_PERMISSION) : setIsRevoking(true));

  const cannotChangePassword = (reason: string) => {
    SendError(`[goToChangePassword] ${reason}`);
    showUnexpectedError();
  };
  const goToChangePassword = async () => {
    // Each request makes the code of the one before it worthless.
    if (requestState === loadingStatesEnum.PENDING) return;
    const dtNascimento = infosBeneficiary?.beneficiary.dtNascimentoUsuarioC;
    if (!selectedBeneficiary) return cannotChangePassword('Nenhum beneficiário selecionado');
    if (!dtNascimento) return cannotChangePassword('Data de nascimento não disponível para mudança de senha');
    const { cdUsuarioC: id, cdPessoaC: cdPessoa } = selectedBeneficiary;
    if (!id) return cannotChangePassword('Código de usuário não disponível para mudança de senha');

    const answer = await changePasswordUser({ dtNascimento, id, tipoId: String(checkUserRequestType(id)), phone: '' });
    if (answer?.statusCode === HttpStatusCode.ok) {
      goTo(Navigators.CHANGE_PASSWORD, ChangePasswordScreens.VERIFICATION_CODE, { cdPessoa });
    } else {
      SendError(`[goToChangePassword] Falha ao solicitar mudança de senha. Status: ${answer?.statusCode ?? ''}`);
    }
  };

  const options: OptionRow[] = [
    {
      title: t('LOGIN_AND_PRIVACY.CHANGE_PASSWORD.TITLE'),
      icon: 'closed-padlock',
      description: t('LOGIN_AND_PRIVACY.CHANGE_PASSWORD.DESCRIPTION'),
      notificationType: null,
      disabled: !isOwnAccount,
      onPress: () => void goToChangePassword().catch(SendError),
    },
    {
      title: t('LOGIN_AND_PRIVACY.FINGERPRINT.TITLE'),
      icon: 'finger-print',
      description: t('LOGIN_AND_PRIVACY.FINGERPRINT.DESCRIPTION'),
      disabled: !hasBiometrics,
      onPress: enableFingerPrint,
      isSwitch: true,
      switchValue: isFingerPrintOn,
      onSwitchChange: (isOn) => (isOn ? enableFingerPrint() : handleToggleFingerPrintModal('disable')),
    },
    {
      title: t('LOGIN_AND_PRIVACY.ACCESS_PERMISSION.TITLE'),
      icon: 'laptop-chromebook-filled',
      description: t(isHolder ? 'ACCOUNT_OPTIONS.RH_PERMISSION_HOLDER' : 'ACCOUNT_OPTIONS.RH_PERMISSION_DEPENDENT'),
      disabled: !showCardAccessPermission,
      onPress: () => changeCompanyAccess(!checkedAccessPermission),
      isSwitch: true,
      switchValue: checkedAccessPermission,
      onSwitchChange: changeCompanyAccess,
    },
  ];

  return {
    handleGoBack: goBack,
    options,
    /** Somebody else's account, on a phone without biometrics. */
    hasNoOptions: isOwnAccount === false && hasBiometrics === false && !showCardAccessPermission,
    fingerPrintModalsIsVisible: {
      isDisable: openModal === 'disable',
      isDisableSuccess: openModal === 'disable-success',
    },
    handleToggleFingerPrintModal,
    disableFingerPrint,
    isHolder,
    isRevoking,
    handleCloseRevoking: () => setIsRevoking(false),
    refusal: errorState,
    handleCloseRefusal: () => setErrorState(undefined),
  };
}
