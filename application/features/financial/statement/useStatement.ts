import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { readAnswer } from '@/core/http';
import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { useDocuments, type MemberDocument } from '@/features/documents';

import { IncomeTaxTaggingEnum } from '../rules/events';
import { nothingThen } from '../services/answers';
import { FinancialService } from '../services/FinancialService';
import { getPaymentsHistoryYear } from '../services/myFinance';
import { statementAnswer, yearsSince } from './statement';

async function getStatement(ano: string) {
  const answer = await new FinancialService().getIncomeTax({ ano });
  return readAnswer(answer, statementAnswer, 'statement', nothingThen)?.impostoDeRenda[0] ?? null;
}

/** The income-tax statement of one year; each year is a query of its own, so that a late answer never stands under another. */
export function useStatement() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const memberCode = selectedBeneficiary?.cdUsuarioC;
  const [chosen, setChosen] = useState<string>();

  const listed = useQuery({
    queryKey: ['statementYears', memberCode],
    queryFn: async () => {
      const years = await getPaymentsHistoryYear(false).catch(() => undefined);
      return years?.map(({ ano }) => String(ano)) ?? yearsSince(infosBeneficiary?.beneficiary.dtAdesaoC);
    },
    enabled: memberCode !== undefined,
  });
  const year = chosen ?? listed.data?.at(-1);
  const statement = useQuery({
    queryKey: ['statement', memberCode, year],
    queryFn: () => getStatement(year!),
    enabled: year !== undefined,
  });

  const hasNoYears = listed.data?.length === 0;
  const current = listed.data ? statement : listed;
  const isLoading = !hasNoYears && current.data === undefined && (current.isFetching || !current.isError);
  return {
    years: listed.data ?? [],
    year,
    /** The year on show is asked for anew. */
    chooseYear: (next: string) => {
      setChosen(next);
      if (next === year) void statement.refetch();
    },
    hasNoYears,
    statement: statement.data ?? undefined,
    isLoading,
    isError: !isLoading && current.data === undefined && current.isError,
  };
}

/** Saves and shares the year's statement. */
export function useStatementDocument(year = '') {
  const { save, share, isSaving, isSharing } = useDocuments();
  const document: MemberDocument = {
    source: { path: '/v1/my-payments-flow/income/pdf', params: { dtExercicio: year } },
    kind: 'incomeTax',
    name: year,
  };
  return {
    onSave: () => {
      void RegisterEvent(IncomeTaxTaggingEnum.CLICK_DOWNLOAD_PDF);
      void save(document);
    },
    onShare: () => void share(document, { title: t('MY_FINANCIAL.SAVE_INCOME_TAX') }),
    isSaving,
    isSharing,
  };
}
