import { useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { Link, Text, WarningAlert } from '@/design-system';

/** Says that the access to a contract is suspended, with the way to put that right. */
export function SuspendedWarning() {
  const { handleOpenRegularizeNowLink } = useSuspendedContract();
  return (
    <WarningAlert
      type="warning"
      align="center"
      padding="8px"
      noMarginTop
      customDescription={
        <>
          <Text size={14} lineHeight={20} color="ORANGE_LOW">
            {t('PLAN_BENEFICIARY.SUSPENDED_PLAN_MSG')}
          </Text>
          <Link
            size={14}
            color="ORANGE_LOW"
            weight={600}
            textDecoration="underline"
            onPress={() => void handleOpenRegularizeNowLink()}
          >
            {t('USER_CARD.REGULARIZE_NOW')}
          </Link>
        </>
      }
    />
  );
}
