import type { InfiniteData } from '@tanstack/react-query';
import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { readAnswer } from '@/core/http';
import { queryClient, ToldFailure, usePagedList, type Page } from '@/core/query';
import { useAuth } from '@/core/session';
import { capitalizeFirstLetters } from '@/core/utils';
import type { RecentLocation } from '@/features/location';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { providersPage, type SolicitationProvider } from '../service/records';

const PAGE_SIZE = 12;
const MINUTE = 60_000;

type ProviderPage = Page<SolicitationProvider>;

async function loadPage(place: RecentLocation, search: string, page: number): Promise<ProviderPage> {
  const answer = await new AuthorizationAndSolicitationsService().getProviders({
    cdUf: place.state.value,
    nmCidade: capitalizeFirstLetters(place.city.name),
    page,
    size: PAGE_SIZE,
    ...(search && { search }),
  });
  const { content = [], totalElements = 0 } = readAnswer(answer, providersPage, 'providers') ?? {};
  return { items: content, total: totalElements };
}

const keyOf = (beneficiary: string | undefined, { state, city }: RecentLocation, search: string) => [
  'authorizationProviders',
  beneficiary,
  state.value,
  city.value,
  search,
];

/**
 * The providers of a place whose name or address holds the text. Each search is a list of its own; one that fails says
 * so in a dialog, and leaves the list of the search before.
 */
export function useProviders(place: RecentLocation, search: string) {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  const [listed, setListed] = useState('');
  const queryOf = (text: string) => ({
    queryKey: keyOf(beneficiary, place, text),
    loadPage: (page: number) =>
      loadPage(place, text, page).catch((error: Error) => {
        throw new ToldFailure(error.message, showUnexpectedError);
      }),
    staleTime: MINUTE,
  });
  const found = usePagedList(queryOf(search));
  const providers = usePagedList(queryOf(listed));
  if (search !== listed && !found.isLoading && !found.isError) setListed(search);
  return { ...providers, isLoading: found.isLoading };
}

/** Whether there are any, told before their list opens; it begins with what was found here. */
export function useProviderLookup() {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  return async (place: RecentLocation): Promise<boolean> => {
    const first = await loadPage(place, '', 1);
    queryClient.setQueryData<InfiniteData<ProviderPage>>(keyOf(beneficiary, place, ''), {
      pages: [first],
      pageParams: [1],
    });
    return first.items.length > 0;
  };
}
