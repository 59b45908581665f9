import { useCallback, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { openAddress } from '@/core/platform/links';
import { useOneAtATime } from '@/core/query';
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
  // A second press would open a second page, and have the operator write twice.
  const { run } = useOneAtATime();

  const openRoom = useCallback(
    async (room: ChatRoom, member: Beneficiary): Promise<boolean> => {
      const isHere = holdOverlay();
      // The page bears the name and card of whoever asked for it.
      const isSameCard = () => session().selectedBeneficiary?.cdUsuarioC === member.cdUsuarioC;
      try {
        const address = await roomAddress(room, member);
        if (!isHere() || !isSameCard()) return false;
        await openAddress(address);
        return true;
      } catch (error) {
        SendError(error);
        if (isHere() && isSameCard()) createToast({ title: t('ONLINE_CHAT.NOT_OPENED') });
        return false;
      }
    },
    [createToast],
  );

  /** Gives whether the room has opened. */
  const handleChangeRouteWebView = useCallback(
    async (room: ChatRoom): Promise<boolean> => {
      const { selectedBeneficiary } = session();
      if (!selectedBeneficiary) return false;
      const isOpen = await run(() => {
        setLoadingUrl(loadingStatesEnum.PENDING);
        return openRoom(room, selectedBeneficiary).finally(() => setLoadingUrl(loadingStatesEnum.DONE));
      });
      return isOpen ?? false;
    },
    [run, openRoom],
  );

  return { loadingUrl, handleChangeRouteWebView };
}
