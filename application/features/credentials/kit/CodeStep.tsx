import { useEffect, type ReactNode } from 'react';

import { runningTime } from '@/core/platform/foreground';
import { analyticsLogEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, CELL_COUNT, CodeField, Link, useCode } from '@/design-system';

import { useKeep } from './Flow';
import { StepFrame, type StepFrameProps } from './StepFrame';

interface CodeStepProps extends Pick<StepFrameProps, 'title' | 'onBack' | 'onClose' | 'isLoading'> {
  /** What the code is for and where it went. */
  intro: ReactNode;
  /** Opens the step that sends another code. */
  onResend: () => void;
  hasResendButton?: boolean;
  /** Whether the code is the right one; nothing when nobody could tell. */
  check: (code: string) => Promise<boolean | undefined>;
  /** Told after each check. */
  event: string;
  /** Leads on; the steps that follow know the code. */
  onValid: () => void;
}

/** Takes the code that was just sent. */
export function CodeStep({ intro, onResend, hasResendButton, check, event, onValid, ...frame }: CodeStepProps) {
  const code = useCode();
  const keep = useKeep();
  useEffect(() => keep({ codeSentAt: runningTime() }), [keep]);

  const validateCode = async () => {
    const isValid = await check(code.token);
    void analyticsLogEvent(event);
    if (isValid === false) code.refuse();
    if (!isValid) return;
    keep({ code: code.token });
    onValid();
  };
  return (
    <StepFrame
      {...frame}
      action={{
        label: t('VERIFICATION_CODE.VALIDATE_CODE'),
        disabled: code.token.length !== CELL_COUNT,
        onPress: () => void validateCode(),
      }}
    >
      {intro}
      <CodeField code={code} />
      {hasResendButton ? (
        <Button mode="outlined" onPress={onResend}>
          {t('VERIFICATION_CODE.RESEND_CODE')}
        </Button>
      ) : (
        <Link textDecoration="underline" onPress={onResend}>
          {t('VERIFICATION_CODE.RESEND_CODE')}
        </Link>
      )}
    </StepFrame>
  );
}
