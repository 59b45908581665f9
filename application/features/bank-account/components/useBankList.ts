import { showUnexpectedError } from '@/core/feedback';
import { integer, list, object, text, withDefault } from '@/core/fields';
import { ToldFailure } from '@/core/query';
import { useSelectList } from '@/design-system';
import { holdPlace } from '@/navigation/place';

import { BankAccountService } from '../BankAccountService';

const LIMIT = 20;
const answer = object({
  content: object({ banks: list(object({ code: text, description: text })), total: withDefault(integer, 0) }),
});

async function loadBanks(search: string, page: number) {
  const isHere = holdPlace();
  const { statusCode, body } = await new BankAccountService().getBankingInstitutions({ search, limit: LIMIT, page });
  if ([204, 400, 422].includes(statusCode)) return { items: [], total: 0 };
  if (statusCode !== 200) {
    throw new ToldFailure(`Banks: ${statusCode}`, () => {
      if (statusCode !== 401 && isHere()) showUnexpectedError();
    });
  }
  const { banks, total } = answer.read(body, 'banks').content;
  const items = banks.map(({ code, description }) => ({ text: `${code} - ${description}`, value: code }));
  // The back end's total may be that of the pages: an empty one ends the list too.
  return { items, total: Infinity, isLast: page >= total };
}

/** The banks for a `SelectButton`. */
export const useBankList = () => useSelectList(['get-banking-institutions-my-profile'], loadBanks);
