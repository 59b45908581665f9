import { t } from '@/core/translations';
import { WarningAlert } from '@/design-system';

/** The stored e-mail address is none. */
export const EmailFormatWarning = () => (
  <WarningAlert type="warning" noMarginTop padding="8px" description={t('COMMON.EMAIL_IN_WRONG_FORMAT')} />
);
