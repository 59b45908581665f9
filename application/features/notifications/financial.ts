import type { ComponentType } from 'react';

interface InvoiceOffer {
  /** Asks whether the member wants the digital invoice. */
  handleConfirmationSubscriptionDigitalModalToggle?: () => void;
}

const noOffer: InvoiceOffer = {};

// What the bills have to tell and to offer. Until they are built that is nothing; once they are:
// `export { EletronicBillModals, getPaymentsHistoryYear, useEletronicBillService } from '@/features/financial'`.
export const useEletronicBillService = () => noOffer;
/** The dialogs of that offer. */
export const EletronicBillModals: ComponentType = () => null;
/** The years with a payments statement, the latest last. */
export const getPaymentsHistoryYear = async (_showCurrentYear: boolean): Promise<{ ano: number | string }[]> => [];
