import { useQuery } from '@tanstack/react-query';

import { code, object, text } from '@/core/fields';
import { useAuth } from '@/core/session';
import { capitalizeOnlyFirstLetter } from '@/core/utils';

import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';
import type { Option } from '../receipt/records';
import { useRequest } from '../store';

const therapy = object({ code, description: text });

/** Every page: a type that nobody sees could not be asked for. */
async function loadTherapyTypes(): Promise<Option[]> {
  const types: Option[] = [];
  for (let page = 1; ; page += 1) {
    const answer = await reimbursementService().getProceduresTherapies({ limit: 10, page });
    const { items, total } = readPage(answer, 'therapies', therapy);
    types.push(...items.map((one) => ({ text: capitalizeOnlyFirstLetter(one.description), value: String(one.code) })));
    if (items.length === 0 || types.length >= total) return types;
  }
}

/** The types that no other therapy of the request has yet; nothing while they are not known. */
export function useTherapyTypes() {
  const { selectedBeneficiary } = useAuth();
  const therapies = useRequest((request) => request.therapies);
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['procedure-therapies', selectedBeneficiary?.cdUsuarioC],
    queryFn: loadTherapyTypes,
    staleTime: Infinity,
  });
  const free = (types?: Option[]) =>
    types?.filter(({ value }) =>
      therapies.every(({ deleted, formData }) => deleted || formData.typeTherapy?.value !== value),
    );
  return {
    types: free(data),
    isLoading: isFetching,
    retry: () => void refetch(),
    /** Waits for the answer where it is still on its way. */
    ask: async () => free(data ?? (await refetch({ cancelRefetch: false })).data),
  };
}
