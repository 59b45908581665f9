import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';

import { t } from '@/core/translations';

export { hasHardwareAsync as hasBiometricHardware, isEnrolledAsync as isBiometryEnrolled };

/** Shows the phone's own prompt. Without these words it would speak English. */
export async function askForBiometry(): Promise<boolean> {
  const words = { promptMessage: t('COMMON.ACCESS_WITH_FINGERPRINT'), cancelLabel: t('COMMON.CANCEL') };
  return (await authenticateAsync(words)).success;
}
