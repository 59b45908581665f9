import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { useFingerPrint } from '@/features/biometrics';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { ModalFingerPrint } from './ModalFingerPrint';

/** The switch for signing in by biometrics, with its dialogs. */
export function useBiometrics() {
  const { canUseFingerPrint, getFingerPrintStorageValue, updateFingerPrintStorageValue, removeKeyChainValue } =
    useFingerPrint();
  const [isOn, setIsOn] = useState(false);
  const [isAvailable, setIsAvailable] = useState<boolean>();
  const [openModal, setOpenModal] = useState<'disable' | 'disable-success'>();
  const [hasFailed, setHasFailed] = useState(false);

  useFocusEffect(
    useCallback(() => {
      void canUseFingerPrint().then(setIsAvailable);
      getFingerPrintStorageValue().then(setIsOn, SendError);
    }, [canUseFingerPrint, getFingerPrintStorageValue]),
  );

  const enable = () => goTo(Screens.ACTIVE_FINGERPRINT);
  const disable = async () => {
    // Off means that the phone no longer holds the password.
    const isDone = (await removeKeyChainValue()) && (await updateFingerPrintStorageValue(false));
    setHasFailed(!isDone);
    if (!isDone) return;
    setIsOn(false);
    setOpenModal('disable-success');
  };
  const close = () => {
    setHasFailed(false);
    setOpenModal(undefined);
  };

  return {
    /** Nothing while the phone has not told. */
    isAvailable,
    isOn,
    enable,
    change: (wanted: boolean) => (wanted ? enable() : setOpenModal('disable')),
    dialogs: (
      <>
        <ModalFingerPrint
          type="disable"
          visible={openModal === 'disable'}
          title={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.TITLE')}
          text={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.TEXT')}
          description={t(
            hasFailed
              ? 'ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.FAILED'
              : 'ACCOUNT_OPTIONS.FINGERPRINT_MODAL_ADVICE.DESCRIPTION',
          )}
          onSuccess={() => void disable()}
          onCancel={close}
        />
        <ModalFingerPrint
          type="disable-success"
          visible={openModal === 'disable-success'}
          title={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_SUCCESS_DISABLED.TITLE')}
          text={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_SUCCESS_DISABLED.TEXT')}
          description={t('ACCOUNT_OPTIONS.FINGERPRINT_MODAL_SUCCESS_DISABLED.DESCRIPTION')}
          onSuccess={close}
          onCancel={close}
        />
      </>
    ),
  };
}
