import { useEffect, useEffectEvent, useState } from 'react';

import { t } from '@/core/translations';
import { spokenTime } from '@/core/utils';
import { Text } from '@/design-system';

import { useTimePassed } from './useTimePassed';

interface TimerProps {
  totalSeconds?: number;
  funcWhenTimeUp: () => void;
  /** True while the token is shown. */
  isTimeUp: boolean;
}

/** "1d 2h 5s": a part shows only when there is something of it, the seconds always. */
export function formatCountdown(seconds: number): string {
  const parts = [
    [Math.floor(seconds / 86400), 'd'],
    [Math.floor((seconds % 86400) / 3600), 'h'],
    [Math.floor((seconds % 3600) / 60), 'm'],
  ] as const;
  return [...parts.filter(([count]) => count > 0), [seconds % 60, 's']].map((part) => part.join('')).join(' ');
}

/** Counts down to the end of the token, and says so one second after the last. */
export function Timer({ totalSeconds = 0, funcWhenTimeUp, isTimeUp }: TimerProps) {
  const [total] = useState(totalSeconds);
  const end = (total + 1) * 1000;
  const elapsed = useTimePassed(1000, end);
  const isOver = elapsed >= end;
  const tellOnce = useEffectEvent(funcWhenTimeUp);
  useEffect(() => {
    if (isOver) tellOnce();
  }, [isOver]);

  const left = Math.max(0, total - Math.floor(elapsed / 1000));
  if (!isTimeUp) {
    return (
      <Text key="expired" aria-live="polite" center size={16} color="GRAY_SECONDARY">
        {t('TOKEN.EXPIRED_TOKEN')}
      </Text>
    );
  }
  const countdown = `${t('TOKEN.EXPIRES_ON')}${formatCountdown(left)}`;
  return (
    <Text center size={16} color="GRAY_SECONDARY" spoken={spokenTime(countdown)}>
      {countdown}
    </Text>
  );
}
