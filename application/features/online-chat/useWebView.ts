import { useCallback, useRef, useState } from 'react';

import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';
import { session } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useToast } from '@/design-system';

import { roomAddress } from './roomAddress';
import type { ChatRoom } from './rooms';

/** Opens the chat rooms, which live outside the app. */
export function useWebView() {
  const [loadingUrl, setLoadingUrl] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const { createToast } = useToast();
  const isOpening = useRef(false);

  const handleChangeRouteWebView = useCallback(
    async (room: ChatRoom): Promise<void> => {
      const { selectedBeneficiary } = session();
      // A second press would open a second page, and have the operator write twice.
      if (!selectedBeneficiary || isOpening.current) return;
      isOpening.current = true;
      setLoadingUrl(loadingStatesEnum.PENDING);
      try {
        const address = await roomAddress(room, selectedBeneficiary);
        // The page bears the name of whoever asked for it.
        if (session().selectedBeneficiary?.cdUsuarioC === selectedBeneficiary.cdUsuarioC) await openAddress(address);
      } catch (error) {
        SendError(error);
        createToast({ title: t('ONLINE_CHAT.NOT_OPENED') });
      }
      isOpening.current = false;
      setLoadingUrl(loadingStatesEnum.DONE);
    },
    [createToast],
  );

  return { loadingUrl, handleChangeRouteWebView };
}
