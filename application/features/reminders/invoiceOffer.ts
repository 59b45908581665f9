import type { InvoiceOffer } from './useRemindersList';

const none: InvoiceOffer = {
  showReminderInHome: false,
  handleConfirmationSubscriptionDigitalModalToggle: () => undefined,
};

// Until the bills are built nobody is offered the digital invoice. Once they are:
// `export { useEletronicBillService } from '@/features/financial'`.
export const useEletronicBillService = () => none;
