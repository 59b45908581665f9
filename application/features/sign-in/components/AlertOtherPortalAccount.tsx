import { canOpenAddress, openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { Alert, useTheme } from '@/design-system';

/** The account belongs to another app of the group; `url` leads there. */
export function AlertOtherPortalAccount({ url }: { url: string }) {
  const { colors } = useTheme();
  const open = async () => {
    try {
      if (await canOpenAddress(url)) await openAddress(url);
      else SendError('Não é possível abrir a URL: ');
    } catch (error) {
      SendError(error);
    }
  };
  return (
    <Alert
      type="warning"
      role="alert"
      removeMarginTop
      text={t('LOGIN.ALERT_OTHER_PORTAL_ACCOUNT.TITLE')}
      textColor={colors.ORANGE_LOW}
      button={{
        label: t('LOGIN.ALERT_OTHER_PORTAL_ACCOUNT.BUTTON'),
        icon: 'arrow-right',
        onPress: () => void open(),
      }}
    />
  );
}
