import { useState, type ReactNode } from 'react';

import { runningTime } from '@/core/platform/foreground';
import { t } from '@/core/translations';
import { spokenTime } from '@/core/utils';
import { formatWait, Text, useSecondsUntil, useToast } from '@/design-system';
import { goBack, useWayBack } from '@/navigation/moves';

import { useKeep, useNeeded } from './Flow';
import { HelpBox } from './IconRows';
import { StepFrame, type StepFrameProps } from './StepFrame';

const WAIT = 120_000;

interface ResendStepProps extends Pick<StepFrameProps, 'title' | 'onClose'> {
  /** Stands in place of the line under the title. */
  intro?: ReactNode;
  /** Whether another code went out. */
  resend: () => Promise<boolean>;
  /** The member waits once more, also when none went out. */
  leavesInAnyCase?: boolean;
}

/** Sends another code, two minutes after the last one. */
export function ResendStep({ intro, resend, leavesInAnyCase = false, ...frame }: ResendStepProps) {
  const keep = useKeep();
  const leave = useWayBack();
  const { createToast } = useToast();
  const [isLoading, setIsLoading] = useState(false);
  const seconds = useSecondsUntil(useNeeded('codeSentAt') + WAIT);
  const isOver = seconds === 0;

  const resendCode = async () => {
    setIsLoading(true);
    const isSent = await resend();
    setIsLoading(false);
    createToast({
      title: t(isSent ? 'RESEND_VERIFICATION_CODE.CODE_RESENT' : 'RESEND_VERIFICATION_CODE.TRY_AGAIN'),
      duration: 3000,
    });
    if (!isSent && !leavesInAnyCase) return;
    keep({ codeSentAt: runningTime() });
    leave();
  };
  const label = isOver
    ? t('RESEND_VERIFICATION_CODE.RESEND')
    : `${t('RESEND_VERIFICATION_CODE.WAIT')} ${formatWait(seconds)}`;
  return (
    <StepFrame
      {...frame}
      subtitle={
        intro ? undefined : (
          <Text size={20} bold weight={600} color="WHITE">
            {t('RESEND_VERIFICATION_CODE.BEFORE_SEND_NEW_CODE')}
          </Text>
        )
      }
      onBack={goBack}
      isLoading={isLoading}
      action={{
        label,
        spoken: isOver ? undefined : spokenTime(label),
        icon: isOver ? 'arrow-circle' : undefined,
        disabled: !isOver,
        onPress: () => void resendCode(),
      }}
    >
      {intro}
      <HelpBox />
    </StepFrame>
  );
}
