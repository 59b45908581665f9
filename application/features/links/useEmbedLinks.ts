/*
 * Wraps the link requests for a screen: a getter starts its request, moves `requestState` through
 * PENDING to DONE or ERROR and gives the answer or undefined. The HTTP getters return the whole
 * response, the database getters only the address.
 */
import { useMemo, useState } from 'react';

import type { HttpResponse } from '@/core/http';
import { SendError } from '@/core/reporting';
import { HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';

import { linksService, type LinkResponse } from './services';

const isOk = ({ statusCode }: HttpResponse) => statusCode === HttpStatusCode.ok;

/**
 * The requests for links, with their state for a screen that waits for them. They never fail: without a good answer
 * they return undefined.
 */
export function useEmbedLinks() {
  // One state serves all getters, so of two requests at once the later to finish decides it.
  const [requestState, setRequestState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  // Built once, so the getters keep their identity from render to render.
  const getters = useMemo(() => {
    const service = linksService();
    const follow = async <Answer>(request: Promise<Answer>, isGood: (answer: Answer) => boolean = () => true) => {
      setRequestState(loadingStatesEnum.PENDING);
      // What SendError returns becomes the answer after a rejection; it must be falsy for the
      // state to end in ERROR.
      const answer = await request.catch(SendError);
      const result = answer && isGood(answer) ? answer : undefined;
      setRequestState(result ? loadingStatesEnum.DONE : loadingStatesEnum.ERROR);
      return result;
    };
    const ask = (request: () => Promise<HttpResponse<LinkResponse>>) => () => follow(request(), isOk);
    // An answer { url: undefined } is still an object, so it ends in DONE although the caller gets
    // undefined.
    const read = (request: () => Promise<LinkResponse>) => async () => (await follow(request()))?.url || undefined;
    return {
      service,
      getAuthorizationsLink: ask(service.getAuthorizationsLink),
      getPortalNerithLink: ask(service.getLegacyPortalLink),
      getManualLink: ask(() => service.getManualLink()),
      getWomenChannelLink: ask(service.getWomenChannelLink),
      getAdditionalConverages: ask(service.getAdditionalConverages),
      getFaqLink: read(service.getFaqLink),
      getChatLink: read(service.getChatLink),
    };
  }, []);

  return { requestState, ...getters };
}
