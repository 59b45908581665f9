// A browser has no biometrics. Journeys make it a phone that has: `biometrics` in the page.
declare global {
  var biometrics: { isEnrolled: boolean; isPassed: boolean } | undefined;
}

export const hasBiometricHardware = async (): Promise<boolean> => globalThis.biometrics !== undefined;
export const isBiometryEnrolled = async (): Promise<boolean> => globalThis.biometrics?.isEnrolled === true;
export const askForBiometry = async (): Promise<boolean> => globalThis.biometrics?.isPassed === true;
