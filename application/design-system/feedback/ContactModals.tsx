import { useEffect, type ReactElement } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t, Trans, type TextKey } from '@/core/translations';
import { goHome, goTo } from '@/navigation/moves';
import { MyProfileV2Screens, Navigators, Screens } from '@/navigation/names';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { MessageDialog } from './MessageDialog';

export const WrongFieldEnum = { EMAIL: 'EMAIL', PHONE: 'PHONE', BOTH: 'BOTH' } as const;
export type WrongFieldEnum = (typeof WrongFieldEnum)[keyof typeof WrongFieldEnum];

const explanations: Record<WrongFieldEnum, TextKey> = {
  EMAIL: 'COMPONENTS.WRONG_EMAIL_MODAL_WARNING.THE_REGISTERED_EMAIL',
  PHONE: 'COMPONENTS.WRONG_EMAIL_MODAL_WARNING.THE_REGISTERED_PHONE',
  BOTH: 'COMPONENTS.WRONG_EMAIL_MODAL_WARNING.BOTH_INFOS_REGISTERED_WRONG',
};

/** Leads to where the member corrects the contact data: the toggle tells which profile they have. */
export function useProfileWay() {
  const { data: hasNewProfile } = useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_NEW_PROFILE);
  const [route, screen] = hasNewProfile
    ? ([Navigators.MY_PROFILE_V2_NAVIGATOR, MyProfileV2Screens.REGISTRATION_DATA] as const)
    : ([Screens.ACCOUNT_OPTIONS] as const);
  return () => goTo(route, screen);
}

export type WrongContactInfoModalWarningProps = {
  visible: boolean;
  wrongField?: WrongFieldEnum;
  /** in place of the way back to the home screen */
  customSecondaryButton?: ReactElement;
  /** called before the dialog's own buttons lead away */
  onDismiss?: () => void;
  /** Opens a profile of the caller's choice. */
  onGoToProfile?: () => void;
};

/** The stored e-mail address or phone cannot be used. */
export function WrongContactInfoModalWarning({
  visible,
  wrongField,
  customSecondaryButton,
  onDismiss,
  onGoToProfile,
}: WrongContactInfoModalWarningProps) {
  const goToProfile = useProfileWay();
  const explanation = wrongField && explanations[wrongField];
  const leave = (go: () => void) => () => {
    onDismiss?.();
    go();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info"
      icon="info-filled"
      heading={t('COMPONENTS.WRONG_EMAIL_MODAL_WARNING.TO_PROCEED')}
      headingWeight={600}
      text={explanation && <Trans i18nKey={explanation} components={{ 1: <Text bold weight={600} /> }} />}
      color="GRAY_DARK"
    >
      <Button mode="contained" onPress={leave(onGoToProfile ?? goToProfile)}>
        {t('COMPONENTS.WRONG_EMAIL_MODAL_WARNING.GO_TO_PROFILE')}
      </Button>
      {customSecondaryButton ?? (
        <Button mode="outlined" onPress={leave(goHome)}>
          {t('COMPONENTS.WRONG_EMAIL_MODAL_WARNING.GO_TO_INITIAL_SCREEN')}
        </Button>
      )}
    </MessageDialog>
  );
}

export type ProfileRequiredModalProps = {
  visible: boolean;
  /** called before the dialog's own buttons lead away */
  onClose: () => void;
  /** in place of the way back to the home screen */
  customSecondaryButton?: ReactElement;
};

/** The profile holds no contact data. */
export function ProfileRequiredModal({ visible, onClose, customSecondaryButton }: ProfileRequiredModalProps) {
  const goToProfile = useProfileWay();
  useEffect(() => {
    if (visible) void RegisterEvent('dv_visualizou_modal_aviso');
  }, [visible]);
  const leave = (event: string, go: () => void) => async () => {
    await RegisterEvent(event);
    onClose();
    go();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('COMPONENTS.PROFILE_REQUIRED_MODAL.TITLE')}
      headingWeight={600}
      text={
        <Trans i18nKey="COMPONENTS.PROFILE_REQUIRED_MODAL.DESCRIPTION" components={{ 1: <Text bold weight={700} /> }} />
      }
      color="GRAY_DARK"
    >
      <Button mode="contained" onPress={leave('dv_click_ir_para_perfil', goToProfile)}>
        {t('COMPONENTS.PROFILE_REQUIRED_MODAL.GO_TO_PROFILE')}
      </Button>
      {customSecondaryButton ?? (
        <Button mode="outlined" onPress={leave('dv_click_voltar_para_inicio', goHome)}>
          {t('COMPONENTS.PROFILE_REQUIRED_MODAL.GO_TO_HOME')}
        </Button>
      )}
    </MessageDialog>
  );
}
