import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';

import { t } from '@/core/translations';

export { hasHardwareAsync as hasBiometricHardware, isEnrolledAsync as isBiometryEnrolled };

/**
 * Asks the member for their fingerprint or face, by the phone's own prompt. Without these texts it would speak English.
 */
export async function askForBiometry(): Promise<boolean> {
  const words = { promptMessage: t('COMMON.ACCESS_WITH_FINGERPRINT'), cancelLabel: t('COMMON.CANCEL') };
  return (await authenticateAsync(words)).success;
}
