import { useCallback, useState } from 'react';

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

  const handleChangeRouteWebView = useCallback(
    async (room: ChatRoom): Promise<void> => {
      const { selectedBeneficiary } = session();
      if (!selectedBeneficiary) return;
      setLoadingUrl(loadingStatesEnum.PENDING);
      try {
        await openAddress(await roomAddress(room, selectedBeneficiary));
      } catch (error) {
        SendError(error);
        createToast({ title: t('ONLINE_CHAT.NOT_OPENED') });
      }
      setLoadingUrl(loadingStatesEnum.DONE);
    },
    [createToast],
  );

  return { loadingUrl, handleChangeRouteWebView };
}
