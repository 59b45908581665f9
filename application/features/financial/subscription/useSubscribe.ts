import { useIsMutating, useMutation } from '@tanstack/react-query';

import { badStatusOf, isRefusal } from '@/core/http';
import { person, session, useAuth } from '@/core/session';
import { aside } from '@/core/utils';

import { ElectronicBillService, subscriptionAnswer } from './ElectronicBillService';
import { showSubscription, useSubscription } from './subscription';

/** Subscribes the member. The outcome is told also when the dialog was closed meanwhile. */
export function useSubscribe() {
  const { selectedBeneficiary, getSideBar } = useAuth();
  const mutationKey = ['digital-invoice', selectedBeneficiary?.cdUsuarioC];

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: async () => {
      const isSamePerson = person.hold();
      const { email } = useSubscription.getState();
      const answer = await new ElectronicBillService().postElectronicBill();
      if (!isSamePerson()) return;
      const failure = badStatusOf(answer);
      const protocol = failure ? '' : (subscriptionAnswer.read(answer.body, 'subscription')?.protocolo ?? '');
      // Ends the offer everywhere; after an answer that got lost it tells whether the request had arrived.
      const mayBeDone = !isRefusal(answer);
      if (mayBeDone) await aside(getSideBar());
      if (!isSamePerson()) return;
      const hasArrived = mayBeDone && session().infosBeneficiary?.accesses.accessElectronicBill;
      showSubscription({ dialog: protocol || hasArrived ? 'success' : 'error', email, protocol });
    },
  });
  return { subscribe: () => mutate(), isSending: useIsMutating({ mutationKey }) > 0 };
}
