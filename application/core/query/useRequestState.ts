import { useCallback, useState } from 'react';

import { loadingStatesEnum } from '@/core/vocabulary';

/** For a request that isn't kept in the query cache: the state of the latest one, and the function that runs one. */
export function useRequestState() {
  const [state, setState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const follow = useCallback(async <Result>(work: () => Promise<Result>): Promise<Result> => {
    setState(loadingStatesEnum.PENDING);
    try {
      const result = await work();
      setState(loadingStatesEnum.DONE);
      return result;
    } catch (error) {
      setState(loadingStatesEnum.ERROR);
      throw error;
    }
  }, []);

  return [state, follow] as const;
}
