import { useCallback, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { object, optional, text } from '@/core/fields';
import { FailedAnswer } from '@/core/http';
import { ToldFailure, usePagedList } from '@/core/query';
import { useAuth } from '@/core/session';
import { holdPlace } from '@/navigation/place';

import { tell } from '../../kit/events';
import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { useKeptForm } from '../../kit/useKeptForm';
import { currentReceipt, useRequest, useRequestOperations } from '../store';
import { useConsultationCode } from './catalogues';
import { emptyPerson, type FoundProvider, type PersonForm } from './records';

const provider = object({
  document: text,
  providerName: text,
  providerCode: optional(text),
  performerName: optional(text),
  acronym: optional(text),
  councilNumber: optional(text),
  councilState: optional(text),
});

/** Whom a search is for. A professional is the one who attended inside a company. */
export type Role = 'individual' | 'company' | 'professional';
/** Why a search ended before its answer: the member's own CPF, or nobody whose consultations are paid back. */
export type Refusal = 'document' | 'service';

const digits = (value: string) => value.replace(/\D/g, '');
const isByDocument = (role: Role, { by }: PersonForm) => role === 'company' || by === '0';

interface Params {
  document?: string;
  councilAcronym?: string;
  councilNumber?: string;
  state?: string;
}

const paramsOf = (role: Role, values: PersonForm): Params =>
  isByDocument(role, values)
    ? {
        document: digits(values.document),
        ...(role === 'professional' && { councilAcronym: '', councilNumber: '', state: '' }),
      }
    : { councilAcronym: values.council?.value, councilNumber: values.number, state: values.state?.value };

/** The register drops the first zeros of a document. */
const wholeDocument = (document: string, searched?: string) =>
  document.padStart((searched || document).length > 11 ? 14 : 11, '0');

export const keyOf = ({ document, providerName, councilNumber }: FoundProvider) =>
  [document, councilNumber, providerName].join();

/** What is typed about somebody who was not found. */
const typedFields = (role: Role, values: PersonForm): (keyof PersonForm)[] =>
  isByDocument(role, values) ? ['name', 'council', 'state', 'number'] : ['name', 'document'];

/**
 * Looks for the person or company that gave the care. If the search finds nobody, the member types their data into the
 * same form. `onForget` is called when what was found is dropped, because the member looks for somebody else.
 */
export function useProviderSearch(role: Role, onForget?: () => void) {
  const isProfessional = role === 'professional';
  const { now, enter } = useRequestOperations();
  const { selectedBeneficiary } = useAuth();
  const showError = useUnexpectedErrorModalReimbursement();
  const modalityCode = useConsultationCode();
  const [saved] = useState(() => currentReceipt(now()).entries);
  const before = isProfessional ? saved.professional : saved.provider;
  const chosen = useRequest((request) => {
    const { foundProfessional, foundProvider } = currentReceipt(request).entries;
    return isProfessional ? foundProfessional : foundProvider;
  });
  const keep = useCallback(
    (person: PersonForm) => enter(isProfessional ? { professional: person } : { provider: person }),
    [enter, isProfessional],
  );
  const form = useKeptForm(before, keep);
  const choice = useForm({ defaultValues: { key: chosen ? keyOf(chosen) : '' } });
  // A receipt that is opened again shows what was found for it.
  const [asked, setAsked] = useState(() =>
    saved.providerRecord && (!isProfessional || saved.isCompany)
      ? { turn: 0, params: paramsOf(role, before) }
      : undefined,
  );
  const [isOwn, setIsOwn] = useState(false);
  const [readError, setReadError] = useState<unknown>();
  const [isUnchosen, setIsUnchosen] = useState(false);

  const list = usePagedList({
    queryKey: ['get-providers', selectedBeneficiary?.cdUsuarioC, modalityCode, asked],
    enabled: asked !== undefined,
    loadPage: async (page) => {
      const params: Params = asked?.params ?? {};
      const isHere = holdPlace();
      const answer = await reimbursementService().getProviders({ ...params, modalityCode, page, limit: 5 });
      try {
        const { items, total } = readPage(answer, 'providers', provider, modalityCode ? [204] : [204, 422]);
        return {
          total,
          items: items.map((one) => ({ ...one, document: wholeDocument(one.document, params.document) })),
        };
      } catch (failure) {
        // Nobody waits for the search that runs as a receipt is opened again.
        if (answer.statusCode === 422 || !asked?.turn) throw failure;
        throw new ToldFailure(String(failure), () => {
          tell('ERROR_PROCEED_REQUEST');
          if (isHere()) showError();
        });
      }
    },
  });
  const { error } = list;
  const isRefused = error instanceof FailedAnswer && error.statusCode === 422;
  const hasFailed = list.isError && list.items.length === 0;
  // After a failure the member types who it was, unless somebody was chosen before.
  const isNew = !asked || isRefused || (hasFailed && chosen !== undefined);
  const refusal: Refusal | undefined = isOwn ? 'document' : isRefused && error !== readError ? 'service' : undefined;
  const status = isNew ? 'new' : list.isLoading ? 'loading' : list.items.length > 0 ? 'found' : 'none';

  const choose = (found?: FoundProvider) => {
    enter(isProfessional ? { foundProfessional: found } : { foundProvider: found });
    setIsUnchosen(false);
  };
  /** Drops what was found, because the search words have changed. */
  const forget = () => {
    setAsked(undefined);
    choice.reset({ key: '' });
    choose();
    onForget?.();
  };
  const search = async () => {
    tell('CLICK_SEARCH_PROVIDER');
    const isDocument = isByDocument(role, form.getValues());
    if (!(await form.trigger(isDocument ? ['document'] : ['council', 'state', 'number']))) return;
    Keyboard.dismiss();
    forget();
    const values = form.getValues();
    const own = selectedBeneficiary?.nuCpfC?.padStart(11, '0');
    if (isDocument && digits(values.document) === own) setIsOwn(true);
    else setAsked({ turn: Date.now(), params: paramsOf(role, values) });
  };
  return {
    role,
    form,
    choice,
    list,
    status,
    /** Nobody can tell whether the provider is registered. */
    hasFailed,
    refusal,
    isUnchosen,
    /**
     * Whether a search of the member's own has been answered. The one that runs when a receipt is opened again doesn't
     * count.
     */
    isAnswered: Boolean(asked?.turn) && (status === 'found' || status === 'none'),
    search,
    forget,
    /** Call this when the member changes a search word. It empties the fields about the person looked for before. */
    change: () => {
      for (const name of typedFields(role, form.getValues())) form.setValue(name, emptyPerson[name]);
      forget();
    },
    /** A company's name that is typed has to be short only beside a professional who was found by CPF. */
    isNameLimited: () => {
      const { foundProfessional, professional } = currentReceipt(now()).entries;
      return role === 'company' && foundProfessional !== undefined && professional.by === '0';
    },
    closeRefusal: () => {
      setIsOwn(false);
      setReadError(error);
    },
    choose: (key: string) => {
      tell('CLICK_SELECT_PROVIDER');
      choose(list.items.find((one) => keyOf(one) === key));
    },
    reset: (by: PersonForm['by'] = '0') => {
      form.reset({ ...emptyPerson, by });
      enter(isProfessional ? { professional: { ...emptyPerson, by } } : { provider: { ...emptyPerson, by } });
      forget();
    },
    /** Returns whether it is known who gave the care. If not, it searches, or shows what is missing. */
    submit: async () => {
      if (chosen) return true;
      if (status === 'none') return form.trigger();
      if (status === 'found') setIsUnchosen(true);
      if (status === 'new') await search();
      return false;
    },
  };
}

export type ProviderSearch = ReturnType<typeof useProviderSearch>;
