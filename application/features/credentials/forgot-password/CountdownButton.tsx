import { useState } from 'react';

import { runningTime } from '@/core/platform/foreground';
import { t } from '@/core/translations';
import { spokenTime } from '@/core/utils';
import { Button, formatWait, useSecondsUntil } from '@/design-system';

const WAIT = 300_000;

/** Sends another code, five minutes after the button was drawn first. */
export function CountdownButton({ onPress }: { onPress: () => void }) {
  const [end] = useState(() => runningTime() + WAIT);
  const seconds = useSecondsUntil(end);
  const isOver = seconds === 0;
  const label = isOver
    ? t('FORGOT_PASSWORD.RESEND_CODE')
    : t('FORGOT_PASSWORD.RESEND_CODE_IN', { time: formatWait(seconds, true) });
  return (
    <Button
      mode={isOver ? 'outlined' : 'contained'}
      disabled={!isOver}
      spoken={isOver ? undefined : spokenTime(label)}
      onPress={onPress}
    >
      {label}
    </Button>
  );
}
