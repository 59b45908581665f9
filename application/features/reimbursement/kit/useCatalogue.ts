import type { Field } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { ToldFailure } from '@/core/query';
import { useAuth } from '@/core/session';
import { useSelectList } from '@/design-system';
import { holdPlace } from '@/navigation/place';

import { tell } from './events';
import { readPage } from './readPage';
import { useUnexpectedErrorModalReimbursement } from './UnexpectedError';

interface Catalogue<Item, Choice> {
  /** The name of the list in the answer. */
  name: string;
  /** Everything else on which the list depends. If it changes, the list is loaded again. */
  about?: unknown;
  item: Field<Item>;
  ask: (params: { search: string; page: number }) => Promise<HttpResponse>;
  choiceOf: (item: Item, all: readonly Item[]) => Choice;
  /** Whether a failure only shows in the list, and opens no dialog. */
  isQuiet?: boolean;
  /** Whether the list is loaded before the member opens it. */
  isEager?: boolean;
}

const NONE = [204, 400, 422];

/** Loads a list from the back end for a `SelectButton`. */
export function useCatalogue<Item, Choice>({
  name,
  about,
  item,
  ask,
  choiceOf,
  isQuiet,
  isEager,
}: Catalogue<Item, Choice>) {
  const { selectedBeneficiary } = useAuth();
  const showError = useUnexpectedErrorModalReimbursement();
  const loadPage = async (search: string, page: number) => {
    const isHere = holdPlace();
    const answer = await ask({ search, page });
    if (!isQuiet && ![200, 401, ...NONE].includes(answer.statusCode)) {
      throw new ToldFailure(`${name}: ${answer.statusCode}`, () => {
        tell('ERROR_PROCEED_REQUEST');
        if (isHere()) showError();
      });
    }
    const read = readPage(answer, name, item, NONE);
    return { ...read, items: read.items.map((item) => choiceOf(item, read.items)) };
  };
  return useSelectList([name, selectedBeneficiary?.cdUsuarioC, about], loadPage, isEager);
}
