import { useMutation } from '@tanstack/react-query';

import { usePagedList, type Page } from '@/core/query';
import { useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { MyReferralsService } from './MyReferralsService';
import {
  ReferralHistoryStatusEnum,
  ReferralOnGoingStatusEnum,
  type ReferralRecord,
  type ReferralsQueryParams,
} from './records';

export const ITEMS_PER_PAGE = 3;

const lists = {
  onGoing: { statuses: ReferralOnGoingStatusEnum, failure: 'Failed to fetch on-going referrals' },
  history: { statuses: ReferralHistoryStatusEnum, failure: 'Failed to fetch history referrals' },
};

async function loadPage(list: keyof typeof lists, query: ReferralsQueryParams): Promise<Page<ReferralRecord>> {
  const { statuses, failure } = lists[list];
  const { statusCode, body } = await new MyReferralsService().getReferrals({
    ...query,
    limit: query.limit ?? ITEMS_PER_PAGE,
    status: query.status || Object.values(statuses).join(),
  });
  if (statusCode === HttpStatusCode.noContent) return { items: [], total: 0 };
  if (statusCode !== HttpStatusCode.ok || !body) throw new Error(failure);
  return { items: body.encaminhamentos, total: body.total };
}

function useReferrals(list: keyof typeof lists, query: ReferralsQueryParams) {
  const { selectedBeneficiary } = useAuth();
  return usePagedList({
    queryKey: ['myReferrals', selectedBeneficiary?.cdUsuarioC, list, query],
    loadPage: (page) => loadPage(list, { ...query, page }),
  });
}

export const useGetOnGoingReferralsInfiniteQuery = (query: ReferralsQueryParams) => useReferrals('onGoing', query);
export const useGetHistoryReferralsInfiniteQuery = (query: ReferralsQueryParams) => useReferrals('history', query);

export function useGetProcedureDetailsMutation() {
  return useMutation({
    mutationFn: async ({ cdSenha }: { cdSenha: string | number }) => {
      const { statusCode, body } = await new MyReferralsService().getProcedureDetails(cdSenha);
      if (statusCode !== HttpStatusCode.ok || !body) throw new Error('Failed to fetch procedure details');
      return body;
    },
  });
}
