import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { ToldFailure, useHeld, useSingleMutation } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person, useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { getDocument, useDocuments, type DocumentSource } from '@/features/documents';
import { FinancialInvoiceStatusEnum, type Obligation } from '@/features/home-data';
import { holdPlace } from '@/navigation/place';

import { documentOf } from './billDocument';

/** Bills to pay bring their document along. A link is followed at the press. */
function isLoadedAtOnce({ cdObrigacao, status, flTavernio, flMigracao, cdEmpresaParceira }: Obligation): boolean {
  const isToPay = status !== FinancialInvoiceStatusEnum.PAYED && status !== FinancialInvoiceStatusEnum.IN_NEGOTIATION;
  return isToPay && cdObrigacao !== undefined && !flTavernio && (!flMigracao || Boolean(cdEmpresaParceira));
}

/** The document that is loaded as the details open. Null where the partner that keeps it doesn't know the bill. */
function useLoadedDocument(bill: Obligation) {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data, isFetching } = useQuery({
    queryKey: ['billDocument', memberCode, bill.cdObrigacao],
    queryFn: async (): Promise<DocumentSource | null> => {
      try {
        const source = await documentOf(bill);
        return source ? { bytes: await getDocument(source) } : null;
      } catch (error) {
        SendError(error);
        throw bill.flMigracao ? new ToldFailure("The partner's bill did not come.", showUnexpectedError) : error;
      }
    },
    enabled: isLoadedAtOnce(bill),
    staleTime: Infinity,
    gcTime: 0,
    refetchOnWindowFocus: false,
  });
  return { loaded: data, isLoading: useHeld(isFetching) };
}

/**
 * One way to keep a bill: saving or sharing it. What didn't come with the details is asked for at the press. Members who
 * have left meanwhile aren't told of a failure.
 */
function useWay(getSource: () => Promise<DocumentSource | null | undefined>, take: Take, onMissing: () => void) {
  const { mutate, isPending } = useSingleMutation({
    mutationFn: async () => {
      const isSamePerson = person.hold();
      const isHere = holdPlace();
      try {
        const source = await getSource();
        if (!isSamePerson()) return;
        if (source) await take(source);
        else if (isHere()) onMissing();
      } catch (error) {
        if (!isSamePerson()) return;
        SendError(error);
        if (isHere()) showUnexpectedError();
      }
    },
  });
  return [() => mutate(), isPending] as const;
}
type Take = (source: DocumentSource) => Promise<unknown>;

/** Saves and shares a bill. */
export function useBillDocument(bill: Obligation) {
  const { save, share } = useDocuments();
  const { loaded, isLoading } = useLoadedDocument(bill);
  const [isMissing, setIsMissing] = useState(false);
  const tell = () => setIsMissing(true);
  const getSource = async () => (loaded === undefined ? documentOf(bill) : loaded);
  const title = t('MY_FINANCIAL.SAVE_TICKET');
  const kind = bill.downloadLink ? 'linkedBill' : 'bill';
  const [saveBill, isSaving] = useWay(getSource, (source) => save({ source, kind }), tell);
  const [shareBill, isSharing] = useWay(getSource, (source) => share({ source, kind }, { title }), tell);
  return { saveBill, shareBill, isLoading, isSaving, isSharing, isMissing, closeMissing: () => setIsMissing(false) };
}
