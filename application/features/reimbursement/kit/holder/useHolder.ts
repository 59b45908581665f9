import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useHeld } from '@/core/query';
import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { TypePlanContract } from '@/core/vocabulary';
import { companyOnCard } from '@/features/member-card';

/** The person to whom the plan belongs. */
export function useHolder() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const holder = infosBeneficiary?.beneficiary;
  const { data: company } = useQuery({
    queryKey: ['companyOnCard', selectedBeneficiary?.cdUsuarioC],
    queryFn: companyOnCard,
    enabled: Boolean(holder?.tipoContratacao.includes(TypePlanContract.BUSINESS)),
  });
  return { holder, company };
}

/** The member's contacts. They are loaded again each time the member comes to the step. */
export function useContacts() {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, refetch } = useQuery(contactsQuery(selectedBeneficiary?.cdUsuarioC));
  useFocusEffect(
    useCallback(() => {
      void refetch({ cancelRefetch: false });
    }, [refetch]),
  );
  const isLoading = useHeld(isFetching);
  const { email, phone } = judgeContacts(data);
  const isMissing = [email, phone].some((verdict) => verdict === 'missing' || verdict === 'empty');
  const { email: address, telefone } = data?.body?.contato ?? {};
  return {
    /** Undefined if the phone or the e-mail address is missing. */
    contacts: address && telefone ? { email: address, phoneNumber: telefone.replace(/\D/g, '') } : undefined,
    isLoading,
    hasFailed: email === 'unreadable',
    isMissing,
    isMalformed: email === 'malformed' && !isMissing,
  };
}
