import { canSeeMyInvoices, EletronicBillModals, goToMyInvoices } from '@/features/financial';

/** Asks whether the member wants the bills by e-mail, and leads on to them. */
export const DigitalInvoice = () => (
  <EletronicBillModals onGoToMyInvoices={canSeeMyInvoices() ? goToMyInvoices : undefined} />
);
