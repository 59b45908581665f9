import { useMutation } from '@tanstack/react-query';

import { badStatusOf, FailedAnswer, isRefusal, type HttpResponse } from '@/core/http';
import { readAnew } from '@/core/query';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { useToast } from '@/design-system';

import type { FavoriteAddress } from './FavoriteAddressesService';
import { favoriteAddressesQuery } from './queries';

/** Nobody knows whether the change arrived, and the list does not tell that it did. */
export const isUnconfirmed = (error: Error) => error instanceof FailedAnswer && badStatusOf(error) === 'noAnswer';

interface Change<Input> {
  send: (input: Input) => Promise<HttpResponse>;
  /** The statuses that mean success. */
  good: readonly number[];
  /** Whether the favourites are by now as it leaves them: without an answer they tell what became of it. */
  isMade: (favorites: FavoriteAddress[], input: Input) => boolean;
  /** What belongs to the change on this phone. */
  keep?: (input: Input) => Promise<void>;
  done: TextKey;
  failed: TextKey;
}

/** Sends a change of the favourites and tells the member what became of it. */
export function useFavoriteChange<Input = void>({ send, good, isMade, keep, done, failed }: Change<Input>) {
  const { createToast } = useToast();
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  return useMutation({
    mutationFn: async (input: Input) => {
      const answer = await send(input);
      if (!good.includes(answer.statusCode)) {
        const failure = new FailedAnswer('change of a favourite address', answer.statusCode);
        const favorites = !isRefusal(answer) && (await readAnew(favoriteAddressesQuery(memberCode)).catch(SendError));
        if (!favorites || !isMade(favorites, input)) throw failure;
      }
      await keep?.(input).catch(SendError);
    },
    onSuccess: () => createToast({ title: t(done) }),
    onError: (error) => {
      SendError(error);
      createToast({ title: t(isUnconfirmed(error) ? 'FAVORITE_LOCATIONS.UNCONFIRMED' : failed) });
    },
  });
}
