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
  /** What the answer calls the list. */
  name: string;
  /** All else that the list depends on. */
  about?: unknown;
  item: Field<Item>;
  ask: (params: { search: string; page: number }) => Promise<HttpResponse>;
  choiceOf: (item: Item, all: readonly Item[]) => Choice;
  /** A failure shows in the list alone, without a dialog. */
  isQuiet?: boolean;
}

const NONE = [204, 400, 422];

/** A list of the back end for a `SelectButton`. */
export function useCatalogue<Item, Choice>({ name, about, item, ask, choiceOf, isQuiet }: Catalogue<Item, Choice>) {
  const { selectedBeneficiary } = useAuth();
  const showError = useUnexpectedErrorModalReimbursement();
  return useSelectList([name, selectedBeneficiary?.cdUsuarioC, about], async (search, page) => {
    const isHere = holdPlace();
    const answer = await ask({ search, page });
    if (!isQuiet && ![200, 401, ...NONE].includes(answer.statusCode)) {
      throw new ToldFailure(`${name}: ${answer.statusCode}`, (again) => {
        tell('ERROR_PROCEED_REQUEST');
        if (isHere()) showError(again);
      });
    }
    const read = readPage(answer, name, item, NONE);
    return { ...read, items: read.items.map((item) => choiceOf(item, read.items)) };
  });
}
