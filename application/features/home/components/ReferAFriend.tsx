import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { Section } from '@/design-system';
import { TrevanseBanner } from '@/features/refer-a-friend';

/** The way to recommend the plan, as long as the member has one. */
export function ReferAFriend() {
  const { isCancelled } = useCanceledContract();
  if (isCancelled) return null;
  return (
    <Section title={t('COMMON.REFER_AND_EARN')} internalPadding>
      <TrevanseBanner />
    </Section>
  );
}
