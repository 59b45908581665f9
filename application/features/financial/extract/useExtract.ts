import { useQuery } from '@tanstack/react-query';

import { readAnswer } from '@/core/http';
import { holderOf, useAuth } from '@/core/session';
import { isSameCode } from '@/core/storage';
import { regionalCredentials } from '@/features/home-data';

import { useRegional } from '../components/useRegional';
import { nothingThen } from '../services/answers';
import { FinancialService, type Month } from '../services/FinancialService';
import {
  firstAnswer,
  firstExtract,
  ownAnswer,
  ownExtract,
  regionalAnswer,
  regionalExtract,
  type Extract,
} from './extract';
import { isDocumentOnly, monthText, periodOf, wasRegional } from './period';

/** Each month is a query of its own, so that a late answer never stands under another month. */
function useMonthQuery<Answer>(source: string, month: Date, isEnabled: boolean, ask: () => Promise<Answer>) {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['extract', memberCode, source, periodOf(month)],
    queryFn: ask,
    enabled: isEnabled && memberCode !== undefined,
  });
  return {
    data,
    isLoading: data === undefined && (isFetching || !isError),
    isError: data === undefined && isError && !isFetching,
    retry: () => void refetch(),
  };
}

const monthParams = (month: Date): Month => {
  const [ano = '', mes = ''] = periodOf(month).split('-');
  return { ano, mes };
};
const none: Extract = { members: [] };

/** A month's extract: of the regional operator where that has it, else of the own back end. */
export function useExtract(month: Date) {
  const { infosBeneficiary, selectedBeneficiary, beneficiaries } = useAuth();
  const { isOn, isUnknown } = useRegional('extract');
  const isRegional = wasRegional(month) && isOn;
  const isUndecided = wasRegional(month) && isUnknown;

  const regional = useMonthQuery('regional', month, isRegional, async () => {
    const { userCode = '', birthDate = '' } = regionalCredentials(infosBeneficiary) ?? {};
    const answer = await new FinancialService().getCoparticipationExtractTavernio({ userCode, birthDate });
    const uses = readAnswer(answer, regionalAnswer, 'regional extract', nothingThen);
    return uses ? regionalExtract(uses, monthText(month)) : none;
  });
  const own = useMonthQuery('own', month, !isRegional && !isUndecided, async () => {
    const answer = await new FinancialService().getCoparticipationExtractV2(monthParams(month));
    // A good answer is enough to offer the document of a month that has nothing else.
    const isDocument = answer.statusCode === 200 && isDocumentOnly(month);
    return readAnswer(answer, ownAnswer, 'extract', nothingThen) ?? (isDocument ? ownAnswer.read({}, 'extract') : null);
  });

  const holderCard = holderOf(
    beneficiaries.filter(({ nuContrato }) => isSameCode(nuContrato, selectedBeneficiary?.nuContrato)),
  )?.cdUsuarioC;
  const { isLoading, isError, retry } = isRegional ? regional : own;
  return {
    isRegional,
    holderCard,
    /** Nothing where the back end has none for this month. */
    extract: isRegional ? regional.data : own.data ? ownExtract(own.data, holderCard) : undefined,
    isLoading,
    isError,
    retry,
  };
}

/** The first generation: the member's own uses. */
export function useFirstExtract(month: Date) {
  const { data, ...state } = useMonthQuery('first', month, true, async () => {
    const answer = await new FinancialService().getCoparticipationExtract(monthParams(month));
    const uses = readAnswer(answer, firstAnswer, 'first extract', nothingThen);
    return uses ? firstExtract(uses) : none;
  });
  return { extract: data, ...state };
}
