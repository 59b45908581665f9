import { list, number, object, withDefault, type Field } from '@/core/fields';
import { readAnswer, type HttpResponse } from '@/core/http';
import { useDebouncedSearch, usePagedList } from '@/core/query';
import { useAuth } from '@/core/session';

import { stayService, type MyHospitalizationServiceHttp, type StayPage } from '../stay/MyHospitalizationServiceHttp';

export const MY_HOSPITALIZATION_DEFAULT_PAGE_SIZE = 5;

export interface StaySource<Item> {
  name: keyof MyHospitalizationServiceHttp['routes'];
  load: (service: MyHospitalizationServiceHttp) => (page: StayPage) => Promise<HttpResponse>;
  item: Field<Item>;
}

/** What happened during the stay, page by page, and the search for it. */
export function useStayList<Item>({ name, load, item }: StaySource<Item>) {
  const person = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { search, setSearch, debouncedSearch, isSettling } = useDebouncedSearch();
  const pages = usePagedList({
    queryKey: [stayService().routes[name], person, debouncedSearch],
    loadPage: async (page) => {
      const size = MY_HOSPITALIZATION_DEFAULT_PAGE_SIZE;
      const answer = await load(stayService())({ search: debouncedSearch, page, size });
      const form = object({ content: list(item), totalElements: withDefault(number, 0) });
      const { content = [], totalElements = 0 } = readAnswer(answer, form, name) ?? {};
      return { items: content, total: totalElements };
    },
  });
  return {
    ...pages,
    search,
    setSearch,
    isSettling,
    /** A stay without anything of the kind has nothing to search. */
    canSearch: isSettling || search !== '' || pages.items.length > 0,
  };
}
