import { type EventParams, logEvent } from '@/core/platform/analytics';
import { logLine, recordError, setUserAttributes } from '@/core/platform/crashReports';
import { customDefinitions } from './names';

// Reports an error. Reporting itself never fails.

export function SendError(error: unknown): void {
  try {
    recordError(error instanceof Error ? error : new Error(typeof error === 'string' ? error : 'Unknown failure'));
  } catch {
    // If even this fails, there is nobody left to tell.
  }
}

export async function RegisterEvent(nameEvent: string, params?: EventParams): Promise<void> {
  try {
    await logEvent(nameEvent, params);
  } catch (error) {
    const errorMessage = error instanceof Error ? error.message : '';
    // oxlint-disable-next-line no-console
    if (__DEV__ && errorMessage) console.log('Error tagging event:', { nameEvent, errorMessage });
  }
}

export async function analyticsLogEvent(name: string): Promise<void> {
  await logEvent(name).catch(() => {});
}

export const analyticsLogConversion = analyticsLogEvent;

/** Logs that the member has cancelled a booking flow or left it. */
export async function analyticsLogCustomDefinition(name: string, flux?: string): Promise<void> {
  const params = name === customDefinitions.CANCEL_SCHEDULE ? { fluxType: flux } : { abandonedFluxType: flux };
  await logEvent(name, params).catch(() => {});
}

const functions = { SendError, RegisterEvent };

/** Returns the same functions each time, so that effects may depend on them. */
export function useAnalytics() {
  return functions;
}

interface ReportUser {
  name: string;
  cdUsuario: string;
  cdPessoa: string;
  plan: string;
}

/** Tells the crash reporter who uses the phone. Fails if the reporter refuses that. */
export async function setReportUser({ name, cdUsuario, cdPessoa, plan }: ReportUser): Promise<void> {
  try {
    await setUserAttributes({ name, cdUsuario, cdPessoa, plan });
  } catch (error) {
    logLine('Error ao salvar log do usuário.');
    throw error;
  }
}
