import { useAuth, useSuspendedContract } from '@/core/session';
import { openLink } from '@/design-system';

import { getUserDisplayName } from '../rules/wording';
import type { RemindersCardProps, RenderHelpers } from '../strategies/ReminderStrategy';
import { ReminderStrategyFactory } from '../strategies/ReminderStrategyFactory';
import { ReminderVariantFactory } from '../strategies/variants';
import { RemindersPlanType } from '../vocabulary';

export function useReminderLogic({ data: reminder, onGoToScheduleDetail }: RemindersCardProps) {
  const user = useAuth();
  const { handleOpenRegularizeNowLink } = useSuspendedContract();
  const { type, code } = reminder;
  const variant = ReminderVariantFactory.create(type);

  const onClick = () => {
    if (type === RemindersPlanType.PRESCRIPTIONS) void openLink(String(code ?? ''));
    else onGoToScheduleDetail?.({ scheduleCode: code, type });
  };
  const renderHelpers: RenderHelpers = {
    user,
    name: getUserDisplayName(user),
    onClick,
    handleOpenRegularizeNowLink,
  };
  return { variant, strategy: ReminderStrategyFactory.getStrategy(type), renderHelpers };
}
