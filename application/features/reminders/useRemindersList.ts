import { useAuth, useCanceledContract, useIsWithoutRights, useSuspendedContract } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { useMyReferralsHome } from '@/features/referrals';

import { listReminders } from './rules/listReminders';

interface InvoiceOffer {
  showReminderInHome: boolean;
  onVerifyEmail: () => void;
}

/** What the selected beneficiary is reminded of at the moment. */
export function useRemindersList(offer: InvoiceOffer) {
  const { planType, infosBeneficiary } = useAuth();
  const { cancellationDate } = useCanceledContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  const { isSuspended } = useSuspendedContract();
  const { showWarning } = useMyReferralsHome();
  const notifications = useFeatureFlagQuery(FeatureNameEnum.NOTIFICATIONS);

  const remindersList = listReminders({
    planType,
    dtCarenciaC: infosBeneficiary?.beneficiary.dtCarenciaC,
    dtCarenciaOdontoC: infosBeneficiary?.beneficiary.dtCarenciaOdontoC,
    hasReferrals: showWarning,
    isSuspended,
    cancellationDate,
    isWithoutRight,
    hasInvoiceOffer: offer.showReminderInHome,
    openInvoiceOffer: offer.onVerifyEmail,
    // Counts as true until it is known. Otherwise a card would show for a moment, and everything below it would jump.
    hasBell: notifications.isPlaceholderData || notifications.data === true,
  });
  return { remindersList, hasReminders: remindersList.length > 0 };
}
