import { code, object, optional, text } from '@/core/fields';
import { ConvertTitleCase } from '@/core/utils';

import { listedPerson, nameAmong, nameOf } from '../../kit/people';
import { reimbursementService } from '../../kit/ReimbursementService';
import { useCatalogue } from '../../kit/useCatalogue';
import { useRequest } from '../store';

const council = object({ acronym: text, description: text });
const state = object({ state: text, code: text });
const city = object({ city: text, ibgedocumentcity: code });
const specialty = object({ code, codeCbo: optional(code), description: text });

export const CONSULTATION = '1';

/** The back end narrows some lists for consultations alone. */
export const useConsultationCode = () =>
  useRequest(({ service }) => (String(service?.modalityCode) === CONSULTATION ? CONSULTATION : undefined));

export function useCouncils() {
  const modalityCode = useConsultationCode();
  return useCatalogue({
    name: 'professionalsCouncils',
    about: modalityCode,
    item: council,
    isQuiet: true,
    ask: ({ search }) => reimbursementService().getProfessionalsCouncils({ search, modalityCode }),
    choiceOf: ({ acronym, description }) => {
      const name = ConvertTitleCase(description);
      return { text: acronym === 'OUT' ? name : `${acronym} - ${name}`, value: acronym };
    },
  });
}

export const useStates = () =>
  useCatalogue({
    name: 'states',
    item: state,
    ask: ({ search }) => reimbursementService().getStates({ search }),
    choiceOf: (one) => ({ text: one.state, value: one.code }),
  });

export const useCities = (stateCode = '') =>
  useCatalogue({
    name: 'cities',
    about: stateCode,
    item: city,
    ask: (params) => reimbursementService().getCities({ state: stateCode, limit: 20, ...params }),
    choiceOf: (one) => ({
      text: one.city,
      value: { invoiceIssueCity: one.city, ibgeDocumentCity: one.ibgedocumentcity },
    }),
  });

export const useSpecialties = () =>
  useCatalogue({
    name: 'specialties',
    isEager: true,
    item: specialty,
    ask: (params) => reimbursementService().getSpecialties({ limit: 20, ...params }),
    choiceOf: ({ code: specialtyCode, codeCbo, description }) => ({
      text: description,
      value: { specialtyCode, specialtyCodeCbo: codeCbo ?? '', description },
    }),
  });

/** One short list: it filters by itself. */
export function usePatients() {
  const {
    onSearch: _,
    onPageForward: __,
    requestError,
    listData,
    ...list
  } = useCatalogue({
    name: 'beneficiaries',
    item: listedPerson,
    isQuiet: true,
    ask: () => reimbursementService().getBeneficiaries(),
    choiceOf: (one, all) => ({ text: nameAmong(all, one), value: { name: nameOf(one), code: one.userCode } }),
  });
  return { ...list, listData: requestError ? undefined : listData };
}
