import {
  hasQuestionTree,
  isExam,
  isPsychotherapyError,
  type Authorization,
  type BookedAppointment,
  type Choice,
  type ProgramEligibility,
  type Source,
} from '@/features/booking-core';

import type { BookingState, Check } from '../../flow';
import { triageBefore } from './triageBefore';

/** The programme's side of a member, as its screen shows it. */
export type ProgrammeState = 'already_registered' | 'in_capitation' | 'not_registered' | 'new_registration';

/** What stands between the member and the next step. */
export type Halt =
  | { type: 'form' }
  /** Without a state the member is asked whether they are pregnant. */
  | { type: 'programme'; programme: string; state?: ProgrammeState }
  | { type: 'triage'; step: 'chat' | 'questions' }
  | { type: 'sessions'; code: number }
  | { type: 'block'; code?: number }
  | { type: 'guidelines'; text: string }
  | { type: 'replace'; appointment: BookedAppointment }
  /** Whether it may be booked or is booked already, or how to prepare for it, is not known. */
  | { type: 'failed' };

/** One tap, with what has been found out about it. */
export interface Run {
  choice: Choice;
  booking: BookingState;
  source: Source;
  signal: AbortSignal;
  booked?: BookedAppointment;
  authorization?: Authorization;
}

const TEA_FORM = -1;

/** In a city of the pregnancy programme only those are held up who have never been asked; in the others, everybody. */
export function programmeHalt(answer?: ProgramEligibility): Halt | undefined {
  if (!answer?.especialidadePrograma || !answer.cidadePrograma) return undefined;
  const { cidadePrograma: programme, usuarioNoPrograma, usuarioEmCaptacao, usuarioNegativaPrograma } = answer;
  if (!usuarioNoPrograma && !usuarioEmCaptacao && !usuarioNegativaPrograma) return { type: 'programme', programme };
  if (programme === 'MORVENTA') return undefined;
  const state = usuarioNoPrograma ? 'already_registered' : usuarioEmCaptacao ? 'in_capitation' : 'not_registered';
  return { type: 'programme', programme, state };
}

const checks: Record<Check, (run: Run) => Promise<Halt | undefined> | Halt | undefined> = {
  form: ({ choice }) => (!isExam(choice) && choice.cdEspecialidade === TEA_FORM ? { type: 'form' } : undefined),

  programme: async ({ choice, booking, source }) =>
    isExam(choice) ? undefined : programmeHalt(await source.getProgram?.(booking, choice).catch(() => undefined)),

  booked: async (run) => {
    // Sessions are booked one after the other.
    const runsInSessions = !isExam(run.choice) && run.choice.flExecutaSessao;
    if (runsInSessions) return undefined;
    try {
      run.booked = await run.source.findBooked(run.choice, run.signal);
      return undefined;
    } catch {
      // Never a second appointment for want of an answer.
      return { type: 'failed' };
    }
  },

  authorization: async (run) => {
    if (isExam(run.choice) && !run.choice.flAutorizacao) run.authorization = { isAllowed: true };
    else {
      try {
        run.authorization = await run.source.getAuthorization?.(run.choice, run.signal);
      } catch {
        return { type: 'failed' };
      }
    }
    return undefined;
  },

  triage: async ({ choice, booking, booked, authorization, signal }) => {
    if (isExam(choice) || booked || !authorization?.isAllowed) return undefined;
    const { hasTreeBesideChat } = booking.flow.rules;
    const step = await triageBefore(booking, choice, { hasTreeBesideChat, signal });
    return step && { type: 'triage', step };
  },

  block: ({ choice, booking, authorization }) => {
    if (authorization?.isAllowed) return undefined;
    const code = authorization?.code;
    if (isExam(choice)) return { type: 'block' };
    if (choice.flExecutaSessao && isPsychotherapyError(code)) return { type: 'sessions', code };
    // In person these have their questions, or go on without.
    return booking.schedulingType === 'HEALTH' && hasQuestionTree(choice) ? undefined : { type: 'block', code };
  },

  guidelines: async (run) => {
    const { choice, source } = run;
    if (!isExam(choice)) return undefined;
    try {
      const text = choice.flPreparo ? await source.getGuidelines?.(choice) : '';
      run.choice = { ...choice, dsPreparo: text?.trim() ?? '' };
      return { type: 'guidelines', text: run.choice.dsPreparo ?? '' };
    } catch {
      // Never "nothing to prepare" for want of an answer.
      return { type: 'failed' };
    }
  },

  replace: ({ booked }) => booked && { type: 'replace', appointment: booked },
};

/** Asks one after the other, until something opens; `rest` is what is left then. Nothing comes of a run that was given up. */
export async function runChecks(
  run: Run,
  names: readonly Check[],
): Promise<{ halt?: Halt; rest: readonly Check[] } | undefined> {
  for (const [index, name] of names.entries()) {
    const halt = await checks[name](run);
    if (run.signal.aborted) return undefined;
    if (halt) return { halt, rest: names.slice(index + 1) };
  }
  return { rest: [] };
}
