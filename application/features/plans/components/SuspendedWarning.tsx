import { useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { ContractWarning, Link } from '@/design-system';

/** Says that the access to a contract is suspended, with the way to put that right. */
export function SuspendedWarning() {
  const { handleOpenRegularizeNowLink } = useSuspendedContract();
  return (
    <ContractWarning text={t('PLAN_BENEFICIARY.SUSPENDED_PLAN_MSG')}>
      <Link
        size={14}
        color="ORANGE_LOW"
        weight={600}
        textDecoration="underline"
        onPress={() => void handleOpenRegularizeNowLink()}
      >
        {t('USER_CARD.REGULARIZE_NOW')}
      </Link>
    </ContractWarning>
  );
}
