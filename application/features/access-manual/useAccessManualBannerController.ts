import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import type { HttpResponse } from '@/core/http';
import { openLink } from '@/design-system';
import { holdPress } from '@/navigation/place';
import { addressIn } from '@/features/links';

import { AccessManualService, type ManualLinkResponse } from './AccessManualService';

export function useAccessManualBannerController() {
  const [isPending, setIsPending] = useState(false);

  const open = async (request: () => Promise<HttpResponse<ManualLinkResponse>>) => {
    const isHere = holdPress();
    setIsPending(true);
    const address = addressIn(await request());
    setIsPending(false);
    if (!isHere()) return;
    if (address) await openLink(address);
    else showUnexpectedError(() => open(request));
  };

  return {
    onSignedOffGetManual: () => void open(() => new AccessManualService().getManualLinkSignedOff()),
    onLoggedGetManual: () => void open(() => new AccessManualService().getManualLinkLogged()),
    isPending,
  };
}
