import { useIsAccountLogged } from '@/core/session';
import { t } from '@/core/translations';
import { Alert } from '@/design-system';
import { chooseBeneficiary } from '@/navigation/chooseBeneficiary';

/** Why the password can't be changed here: only whoever signed in has one. */
export function NotOwnAccount() {
  const { data: isOwnAccount } = useIsAccountLogged();
  if (isOwnAccount !== false) return null;
  return (
    <Alert
      removeMarginTop
      text={t('LOGIN_AND_PRIVACY.CHANGE_PASSWORD.NOT_OWN')}
      button={{ label: t('COMMON.ALTER_BENEFICIARY'), onPress: () => chooseBeneficiary(true) }}
    />
  );
}
