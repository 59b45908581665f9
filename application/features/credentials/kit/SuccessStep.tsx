import { t } from '@/core/translations';
import { useBackGuard } from '@/navigation/moves';

import { goToLogin } from '../moves';
import { ScreenTopInfos } from './ScreenTopInfos';
import { StepFrame } from './StepFrame';

interface SuccessStepProps {
  header: string;
  title: string;
  description: string;
  isLoading?: boolean;
  /** Leads to the login unless told otherwise. The phone's way back always leads there. */
  onContinue?: () => void;
}

/** The end of a flow, with the way into the account. */
export function SuccessStep({ header, title, description, isLoading, onContinue = goToLogin }: SuccessStepProps) {
  // Nobody goes back into what is finished.
  useBackGuard(goToLogin);
  return (
    <StepFrame
      title={header}
      onClose={onContinue}
      isCentered
      isLoading={isLoading}
      action={{ label: t('COMMON.ACCESS_ACCOUNT'), icon: 'arrow-right-filled', onPress: onContinue }}
    >
      <ScreenTopInfos
        type="success"
        dialogIcon="check-circle-outline-filled"
        contentAlign="center"
        title={title}
        description={description}
      />
    </StepFrame>
  );
}
