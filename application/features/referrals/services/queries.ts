import { useMutation } from '@tanstack/react-query';

import { readAnswer } from '@/core/http';
import { usePagedList, type Page } from '@/core/query';
import { useAuth } from '@/core/session';

import { lastThreeMonths } from '../rules/period';
import { MyReferralsService } from './MyReferralsService';
import {
  procedureDetails,
  ReferralHistoryStatusEnum,
  ReferralOnGoingStatusEnum,
  referralsPage,
  type ReferralRecord,
  type ReferralsQueryParams,
} from './records';

export const ITEMS_PER_PAGE = 3;

const statuses = { onGoing: ReferralOnGoingStatusEnum, history: ReferralHistoryStatusEnum };
export type ReferralListName = keyof typeof statuses;

async function loadPage(name: ReferralListName, query: ReferralsQueryParams): Promise<Page<ReferralRecord>> {
  const answer = await new MyReferralsService().getReferrals({
    ...query,
    limit: query.limit ?? ITEMS_PER_PAGE,
    status: query.status || Object.values(statuses[name]).join(),
  });
  const { encaminhamentos = [], total = 0 } = readAnswer(answer, referralsPage, 'referrals') ?? {};
  return { items: encaminhamentos, total };
}

/** The selected beneficiary's referrals that are on their way, or those of the past; up to the present day, unless told. */
export function useReferrals(name: ReferralListName, query: Partial<ReferralsQueryParams>) {
  const { selectedBeneficiary } = useAuth();
  return usePagedList({
    queryKey: ['myReferrals', selectedBeneficiary?.cdUsuarioC, name, query],
    loadPage: (page) => loadPage(name, { ...lastThreeMonths(), ...query, page }),
  });
}

export function useGetProcedureDetailsMutation() {
  return useMutation({
    mutationFn: async ({ cdSenha }: { cdSenha: string | number }) => {
      const answer = await new MyReferralsService().getProcedureDetails(cdSenha);
      return readAnswer(answer, procedureDetails, 'procedure details', []);
    },
  });
}
