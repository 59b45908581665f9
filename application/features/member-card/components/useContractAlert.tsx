import { t } from '@/core/translations';
import { useTheme, WarningAlert } from '@/design-system';
import { CanceledWarning } from '@/features/plans';

import { useCardContract } from '../useCardContract';

/** What everybody who sees the card must know about the contract: that it was cancelled, or else that it is suspended. */
export function useContractAlert() {
  const { colors } = useTheme();
  const { cancellationDate, isSuspended } = useCardContract();
  if (cancellationDate) return <CanceledWarning cancellationDate={cancellationDate} />;
  if (!isSuspended) return undefined;
  return (
    <WarningAlert
      type="warning"
      align="center"
      padding="8px"
      noMarginTop
      descriptionColor={colors.ORANGE_LOW}
      description={t('SUSPENDED_CONTRACT.TITLE')}
    />
  );
}
