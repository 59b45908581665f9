import { useCallback, useRef, useState } from 'react';

import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';
import { session } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useToast } from '@/design-system';
import { holdOverlay } from '@/navigation/place';

import { roomAddress } from './roomAddress';
import type { ChatRoom } from './rooms';

/** Opens the chat rooms, which live outside the app. */
export function useWebView() {
  const [loadingUrl, setLoadingUrl] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const { createToast } = useToast();
  const isOpening = useRef(false);

  /** Gives whether the room has opened. */
  const handleChangeRouteWebView = useCallback(
    async (room: ChatRoom): Promise<boolean> => {
      const { selectedBeneficiary } = session();
      // A second press would open a second page, and have the operator write twice.
      if (!selectedBeneficiary || isOpening.current) return false;
      isOpening.current = true;
      setLoadingUrl(loadingStatesEnum.PENDING);
      const isHere = holdOverlay();
      // The page bears the name of whoever asked for it.
      const isWanted = () => isHere() && session().selectedBeneficiary?.cdUsuarioC === selectedBeneficiary.cdUsuarioC;
      let isOpen = false;
      try {
        const address = await roomAddress(room, selectedBeneficiary);
        if (isWanted()) {
          await openAddress(address);
          isOpen = true;
        }
      } catch (error) {
        SendError(error);
        if (isWanted()) createToast({ title: t('ONLINE_CHAT.NOT_OPENED') });
      }
      isOpening.current = false;
      setLoadingUrl(loadingStatesEnum.DONE);
      return isOpen;
    },
    [createToast],
  );

  return { loadingUrl, handleChangeRouteWebView };
}
