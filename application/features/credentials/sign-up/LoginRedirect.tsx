import { t } from '@/core/translations';
import { Button, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

/** The way back for members who have an account. */
export const LoginRedirect = () => (
  <>
    <Text>{t('REGISTER.HAVE_ACCOUNT')}</Text>
    <Button mode="outlined" icon="arrow-right-filled" onPress={goBack}>
      {t('COMMON.ACCESS_ACCOUNT')}
    </Button>
  </>
);
