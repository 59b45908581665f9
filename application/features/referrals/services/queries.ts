import { useInfiniteQuery, useMutation } from '@tanstack/react-query';

import { useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { MyReferralsService } from './MyReferralsService';
import {
  ReferralHistoryStatusEnum,
  ReferralOnGoingStatusEnum,
  type ReferralsQueryParams,
  type ReferralsResponse,
} from './records';

export const ITEMS_PER_PAGE = 3;
const EMPTY_REFERRALS_RESPONSE: ReferralsResponse = { total: 0, page: 1, limit: 0, encaminhamentos: [] };

const lists = {
  onGoing: { statuses: ReferralOnGoingStatusEnum, failure: 'Failed to fetch on-going referrals' },
  history: { statuses: ReferralHistoryStatusEnum, failure: 'Failed to fetch history referrals' },
};

async function loadPage(list: keyof typeof lists, query: ReferralsQueryParams): Promise<ReferralsResponse> {
  const { statuses, failure } = lists[list];
  const { statusCode, body } = await new MyReferralsService().getReferrals({
    ...query,
    limit: query.limit ?? ITEMS_PER_PAGE,
    status: query.status || Object.values(statuses).join(),
  });
  if (statusCode === HttpStatusCode.noContent) return EMPTY_REFERRALS_RESPONSE;
  if (statusCode !== HttpStatusCode.ok || !body) throw new Error(failure);
  return body;
}

function useReferrals(list: keyof typeof lists, query: ReferralsQueryParams) {
  const { selectedBeneficiary } = useAuth();
  return useInfiniteQuery({
    queryKey: ['myReferrals', selectedBeneficiary?.cdUsuarioC, list, query],
    queryFn: ({ pageParam }) => loadPage(list, { ...query, page: pageParam }),
    initialPageParam: query.page ?? 1,
    getNextPageParam: (last, pages) => {
      const loaded = pages.flatMap((page) => page.encaminhamentos).length;
      // An empty page ends the list, whatever the total says.
      return last.encaminhamentos.length > 0 && last.total > loaded ? pages.length + 1 : undefined;
    },
    select: ({ pages }) => pages.flatMap((page) => page.encaminhamentos),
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
