import { getRealm } from '@/core/database';
import { askForBiometry, hasBiometricHardware, isBiometryEnrolled } from '@/core/platform/biometrics';
import { deleteSecret, keepSecret, readSecret } from '@/core/platform/secureStore';
import { SendError } from '@/core/reporting';
import { checkUserRequestType } from '@/core/utils';

/** The secure store's item with the credentials of the member who signs in by biometrics on this phone. */
export const STORAGE_KEYCHAIN = 'STORAGE_KEYCHAIN';

interface Credentials {
  /** What kind of identifier `user` is, such as a CPF or an e-mail address. */
  id: number;
  user: string;
  password: string;
}

export const BiometryReponsesTypes = {
  HARDWARE_UNAVAILABLE: 'HARDWARE_UNAVAILABLE',
  ENROLLED_UNAVAILABLE: 'ENROLLED_UNAVAILABLE',
  AUTHENTICATE_SUCCESS: 'AUTHENTICATE_SUCCESS',
  AUTHENTICATE_FAILED: 'AUTHENTICATE_FAILED',
} as const;
export type BiometryReponsesTypes = (typeof BiometryReponsesTypes)[keyof typeof BiometryReponsesTypes];

/** Reports a failure and gives `otherwise` in its place. */
async function guarded<Result>(work: () => Promise<Result>, otherwise: Result): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    SendError(error);
    return otherwise;
  }
}

/** Gives false when the phone did not keep it. */
async function updateFingerPrintStorageValue(isEnabled: boolean): Promise<boolean> {
  const realm = await getRealm();
  return guarded(async () => {
    await realm.write((writer) => writer.save('FingerPrint', { FingerPrint: isEnabled }));
    return true;
  }, false);
}

const operations = {
  canUseFingerPrint: () => guarded(async () => (await hasBiometricHardware()) && (await isBiometryEnrolled()), false),

  verifyFingerPrint: () =>
    guarded<BiometryReponsesTypes | undefined>(async () => {
      if (!(await hasBiometricHardware())) return BiometryReponsesTypes.HARDWARE_UNAVAILABLE;
      if (!(await isBiometryEnrolled())) return BiometryReponsesTypes.ENROLLED_UNAVAILABLE;
      const { AUTHENTICATE_SUCCESS, AUTHENTICATE_FAILED } = BiometryReponsesTypes;
      return (await askForBiometry()) ? AUTHENTICATE_SUCCESS : AUTHENTICATE_FAILED;
    }, undefined),

  /** Whether the member switched biometric sign-in on. */
  async getFingerPrintStorageValue(): Promise<boolean> {
    const stored = (await getRealm()).first('FingerPrint');
    if (!stored) await updateFingerPrintStorageValue(false);
    return stored?.FingerPrint === true;
  },

  updateFingerPrintStorageValue,

  /** Gives false when the phone did not keep the text. */
  setKeyChainValue: (text: string) =>
    guarded(async () => {
      await keepSecret(STORAGE_KEYCHAIN, text);
      return true;
    }, false),

  getKeyChain: () => guarded(async () => (await readSecret(STORAGE_KEYCHAIN)) ?? undefined, undefined),

  /** Gives false when the phone may still hold the text. */
  removeKeyChainValue: () =>
    guarded(async () => {
      await deleteSecret(STORAGE_KEYCHAIN);
      return true;
    }, false),

  async readCredentials(): Promise<Credentials | undefined> {
    const text = await operations.getKeyChain();
    try {
      return text ? (JSON.parse(text) as Credentials) : undefined;
    } catch {
      // Without its text, which may hold the password.
      SendError('The biometric credentials could not be read');
      return undefined;
    }
  },

  /** Signs the member in with these from now on. False, and switched off, when the phone did not keep them. */
  async keepCredentials(user: string, password: string): Promise<boolean> {
    const credentials: Credentials = { id: checkUserRequestType(user), user, password };
    const isKept = await operations.setKeyChainValue(JSON.stringify(credentials));
    await updateFingerPrintStorageValue(isKept);
    return isKept;
  },
};

/** Always the same functions, so that effects may depend on them. */
export function useFingerPrint() {
  return operations;
}
