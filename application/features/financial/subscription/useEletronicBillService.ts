import { useQuery } from '@tanstack/react-query';

import { contactsQuery } from '@/core/services';
import { useAuth } from '@/core/session';
import { Mask } from '@/core/utils';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';

import { onVerifyEmail } from './onVerifyEmail';
import { showSubscription } from './subscription';

/** Whether the digital invoice is offered to the member, and the way to it. */
export function useEletronicBillService() {
  const { token, selectedBeneficiary, infosBeneficiary } = useAuth();
  const { financial, accessElectronicBill } = infosBeneficiary?.accesses ?? {};
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  // The dialogs need the address; the home's banners know the member's town by it.
  const { data: contacts } = useQuery({
    ...contactsQuery(selectedBeneficiary?.cdUsuarioC),
    enabled: Boolean(token && selectedBeneficiary),
  });
  return {
    showReminderInHome: isHolder && financial === true && accessElectronicBill === false,
    /** The list of bills tells the holder of it, subscribed or not. */
    showInFinancial: isHolder,
    acceptedEletronicBill: accessElectronicBill,
    onVerifyEmail,
    onFindOutMore: () => showSubscription({ dialog: 'findOutMore', email: Mask.email(contacts?.body?.contato?.email) }),
  };
}
