import { useMutation } from '@tanstack/react-query';

import { asMeant, failureOf, type HttpResponse } from '@/core/http';
import { SendError } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { useToast } from '@/design-system';

import { reloadFavoriteAddresses } from './queries';

class Refused extends Error {
  constructor(readonly statusCode: number) {
    super(`The change of a favourite address was answered with ${statusCode}.`);
  }
}

/** Nobody knows whether the change arrived: the list will show it. */
export const isUnconfirmed = (error: Error) => error instanceof Refused && failureOf(error) === 'noAnswer';

interface Change<Input> {
  send: (input: Input) => Promise<HttpResponse>;
  /** The statuses that mean success. */
  good: readonly number[];
  /** What belongs to the change on this phone. */
  keep?: (input: Input) => Promise<void>;
  done: TextKey;
  failed: TextKey;
}

/** Sends a change of the favourites and tells the member what became of it. */
export function useFavoriteChange<Input = void>({ send, good, keep, done, failed }: Change<Input>) {
  const { createToast } = useToast();
  return useMutation({
    mutationFn: async (input: Input) => {
      const { statusCode } = asMeant(await send(input));
      if (!good.includes(statusCode)) throw new Refused(statusCode);
      await keep?.(input).catch(SendError);
    },
    onSuccess: () => createToast({ title: t(done) }),
    onError: (error) => {
      SendError(error);
      createToast({ title: t(isUnconfirmed(error) ? 'FAVORITE_LOCATIONS.UNCONFIRMED' : failed) });
      // Another phone may have changed it, or taken it away.
      void reloadFavoriteAddresses();
    },
  });
}
