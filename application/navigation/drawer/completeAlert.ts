import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { keyValue } from '@/core/platform/keyValue';

const storageKey = (code: string) => `@profile_complete_alert_seen_${code}`;

export async function getHasSeenCompleteAlert(code: string): Promise<boolean> {
  return (await keyValue.getItem(storageKey(code)).catch(() => null)) === 'true';
}

export async function saveHasSeenCompleteAlert(code: string, hasSeen: boolean): Promise<void> {
  await keyValue.setItem(storageKey(code), String(hasSeen)).catch(() => undefined);
}

interface Moment {
  code?: string;
  isOpen: boolean;
  percentage?: number;
}

/**
 * Whether the member has already read that their profile is complete; undefined until the phone has told. They read it
 * once, and again only after the profile has been incomplete.
 */
export function useHasSeenCompleteAlert({ code = '', isOpen, percentage }: Moment): boolean | undefined {
  const cache = useQueryClient();
  const { data: hasSeen } = useQuery({
    queryKey: ['profileCompleteAlertSeen', code],
    queryFn: () => getHasSeenCompleteAlert(code),
    staleTime: Infinity,
    enabled: code !== '',
  });
  const last = useRef<Moment>({ isOpen });

  useEffect(() => {
    const { isOpen: wasOpen, ...former } = last.current;
    const formerPercentage = former.code === code ? former.percentage : undefined;
    // While a new percentage is being loaded there is none. The last one counts until then.
    last.current = { code, isOpen, percentage: percentage ?? formerPercentage };
    if (!code || percentage === undefined) return;

    const change = (to: boolean) => {
      void saveHasSeenCompleteAlert(code, to);
      cache.setQueryData(['profileCompleteAlertSeen', code], to);
    };
    if (wasOpen && !isOpen && percentage === 100 && hasSeen === false) change(true);
    else if (formerPercentage === 100 && percentage < 100 && hasSeen) change(false);
  }, [cache, code, isOpen, percentage, hasSeen]);

  return hasSeen;
}
