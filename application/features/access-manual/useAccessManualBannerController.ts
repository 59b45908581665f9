import type { HttpResponse } from '@/core/http';
import { useOpening } from '@/core/query';
import { openLink } from '@/design-system';
import { addressIn } from '@/features/links';

import { AccessManualService, type ManualLinkResponse } from './AccessManualService';

export function useAccessManualBannerController() {
  const { open, isOpening } = useOpening(async (request: () => Promise<HttpResponse<ManualLinkResponse>>) => {
    const address = addressIn(await request());
    if (!address) throw new Error('The manual has no address.');
    return () => openLink(address);
  });
  return {
    onSignedOffGetManual: () => open(() => new AccessManualService().getManualLinkSignedOff()),
    onLoggedGetManual: () => open(() => new AccessManualService().getManualLinkLogged()),
    isPending: isOpening,
  };
}
