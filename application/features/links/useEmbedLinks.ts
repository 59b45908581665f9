import { useMemo, useState } from 'react';

import type { HttpResponse } from '@/core/http';
import { SendError } from '@/core/reporting';
import { HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';

import { linksService, type LinkResponse } from './services';

/** The link requests of a screen that waits for them. None fails: without a good answer there is no result. */
export function useEmbedLinks() {
  const [requestState, setRequestState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const getters = useMemo(() => {
    const service = linksService();
    const ask = (request: () => Promise<HttpResponse<LinkResponse>>) => async () => {
      setRequestState(loadingStatesEnum.PENDING);
      const answer = await request().catch(SendError);
      const isGood = answer?.statusCode === HttpStatusCode.ok;
      setRequestState(isGood ? loadingStatesEnum.DONE : loadingStatesEnum.ERROR);
      return isGood ? answer : undefined;
    };
    return {
      service,
      getAuthorizationsLink: ask(service.getAuthorizationsLink),
      getPortalNerithLink: ask(service.getLegacyPortalLink),
      getManualLink: ask(() => service.getManualLink()),
      getWomenChannelLink: ask(service.getWomenChannelLink),
      getAdditionalConverages: ask(service.getAdditionalConverages),
    };
  }, []);

  return { requestState, ...getters };
}
