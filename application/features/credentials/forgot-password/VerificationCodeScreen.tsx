import { t } from '@/core/translations';
import { Button, CodeField, CrvDivider, Text } from '@/design-system';
import { goBack, goTo } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

import { ManualBanner } from '../kit/ManualBanner';
import { StepFrame } from '../kit/StepFrame';
import { ConfirmModal } from './ConfirmModal';
import { CountdownButton } from './CountdownButton';
import { useVerificationCodeController } from './useVerificationCodeController';

export function VerificationCodeScreen() {
  const controller = useVerificationCodeController();
  const { email, phone } = controller.contacts;
  const sentTo = () => {
    if (email && phone) return t('FORGOT_PASSWORD.STEP_TWO_SUBTITLE', { phone, email });
    return email ? t('FORGOT_PASSWORD.ONLY_EMAIL', { email }) : t('FORGOT_PASSWORD.ONLY_SMS', { phone });
  };
  return (
    <>
      <StepFrame
        title={t('VERIFICATION_CODE.SECURITY_CODE')}
        onBack={goBack}
        onClose={() => goTo(SignedOffScreens.LOGIN)}
        progress={2}
        isLoading={controller.isLoading}
        action={{ label: t('VERIFICATION_CODE.VALIDATE_CODE'), onPress: () => void controller.validateCode() }}
      >
        <Text size={16}>{sentTo()}</Text>
        <ManualBanner />
        <CodeField code={controller.code} />
        <CrvDivider />
        <Text size={16}>{t('FORGOT_PASSWORD.DONT_RECEIVE_CODE')}</Text>
        <CountdownButton onPress={() => void controller.resendCode()} />
        <Button mode="outlined" onPress={controller.goToNeedHelp}>
          {t('FORGOT_PASSWORD.NEED_HELP')}
        </Button>
      </StepFrame>
      <ConfirmModal
        visible={controller.isConfirmModalVisible}
        onClose={controller.onToggleConfirmModal}
        onHelp={controller.goToNeedHelp}
      />
    </>
  );
}
