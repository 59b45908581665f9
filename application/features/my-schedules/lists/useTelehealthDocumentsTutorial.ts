import { useCallback, useEffect, useState } from 'react';

import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';

const SEEN = 'viewed';

/** The hint to a teleconsultation's documents on one of the tabs; once it is closed it never returns. */
export function useTelehealthDocumentsTutorial(tab: 'Tab1' | 'Tab2') {
  const key = `showTelehealthDocumentsTutorial${tab}`;
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    keyValue.getItem(key).then((text) => setIsDue(text !== SEEN), SendError);
  }, [key]);
  const finish = useCallback(() => {
    setIsDue(false);
    keyValue.setItem(key, SEEN).catch(SendError);
  }, [key]);
  return { isDue, finish };
}
