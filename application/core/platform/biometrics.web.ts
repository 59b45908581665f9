// Browsers have no biometrics. A journey sets `biometrics` in the page to play a phone that has them.
declare global {
  var biometrics: { isEnrolled: boolean; isPassed: boolean } | undefined;
}

export const hasBiometricHardware = async (): Promise<boolean> => globalThis.biometrics !== undefined;
export const isBiometryEnrolled = async (): Promise<boolean> => globalThis.biometrics?.isEnrolled === true;
export const askForBiometry = async (): Promise<boolean> => globalThis.biometrics?.isPassed === true;
