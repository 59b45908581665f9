import { aside } from '@/core/utils';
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
import { logSelection } from './events';
import { triageBefore } from './triageBefore';

/** How the member stands with the programme. `ProgrammeStep` shows something else for each of these. */
export type ProgrammeState = 'already_registered' | 'in_capitation' | 'not_registered' | 'new_registration';

/** What has to be shown to the member before the next step can open. */
export type Halt =
  | { type: 'form' }
  /** Without `state`, the member is first asked whether they are pregnant. */
  | { type: 'programme'; programme: string; state?: ProgrammeState }
  | { type: 'triage'; step: 'chat' | 'questions' }
  | { type: 'sessions'; code: number }
  | { type: 'block'; code?: number }
  /** Without `text`, nobody knows yet how to prepare. */
  | { type: 'guidelines'; text?: string }
  | { type: 'replace'; appointment: BookedAppointment }
  /** Nobody knows whether the member may book this. */
  | { type: 'failed' };

/** The checks for one press on a specialty or exam, with what they have found out so far. */
export interface Run {
  choice: Choice;
  booking: BookingState;
  source: Source;
  signal: AbortSignal;
  booked?: BookedAppointment;
  authorization?: Authorization;
}

const TEA_FORM = -1;

const isOfProgramme = (answer?: ProgramEligibility) =>
  answer?.especialidadePrograma === true && Boolean(answer.cidadePrograma);

/**
 * Whether the member has to hear of the programme first. In cities of MORVENTA only those who have never been asked do.
 * In cities of ALBENIRA everybody does.
 */
export function programmeHalt(answer?: ProgramEligibility): Halt | undefined {
  if (!answer?.cidadePrograma || !isOfProgramme(answer)) return undefined;
  const { cidadePrograma: programme, usuarioNoPrograma, usuarioEmCaptacao, usuarioNegativaPrograma } = answer;
  if (!usuarioNoPrograma && !usuarioEmCaptacao && !usuarioNegativaPrograma) return { type: 'programme', programme };
  if (programme === 'MORVENTA') return undefined;
  const state = usuarioNoPrograma ? 'already_registered' : usuarioEmCaptacao ? 'in_capitation' : 'not_registered';
  return { type: 'programme', programme, state };
}

/**
 * Asks for what these checks need, all at once: one after the other it took seconds on a slow network. What comes after
 * the guidelines is asked for once the member has read them.
 */
function askTogether({ choice, booking, source, signal }: Run, names: readonly Check[]) {
  const until = names.indexOf('guidelines');
  const isDue = (name: Check) => names.slice(0, until < 0 ? undefined : until).includes(name);
  const answers = {
    programme: isDue('programme') && !isExam(choice) ? aside(source.getProgram?.(booking, choice)) : undefined,
    // Several sessions are booked one after the other, so an earlier one doesn't matter.
    booked:
      isDue('booked') && (isExam(choice) || !choice.flExecutaSessao)
        ? aside(source.findBooked(choice, signal))
        : undefined,
    authorization:
      isDue('authorization') && (!isExam(choice) || choice.flAutorizacao)
        ? source.getAuthorization?.(choice, signal)
        : undefined,
  };
  // An earlier check may halt the run: then nobody waits for the rest, and its failure is none.
  Object.values(answers).forEach((answer) => answer?.catch(() => undefined));
  return answers;
}
type Answers = ReturnType<typeof askTogether>;

/** For visits, a triage decides about some specialties. If there is none, the member goes on without authorization. */
const needsAuthorization = ({ choice, booking }: Run) =>
  isExam(choice) || booking.schedulingType !== 'HEALTH' || !hasQuestionTree(choice);

const checks: Record<Check, (run: Run, answers: Answers) => Promise<Halt | undefined> | Halt | undefined> = {
  form: ({ choice }) => (!isExam(choice) && choice.cdEspecialidade === TEA_FORM ? { type: 'form' } : undefined),

  programme: async ({ choice, booking }, { programme }) => {
    const answer = await programme;
    if (!isOfProgramme(answer)) logSelection(choice, booking.schedulingType);
    return programmeHalt(answer);
  },

  booked: async (run, { booked }) => {
    run.booked = await booked;
    return undefined;
  },

  authorization: async (run, { authorization }) => {
    try {
      run.authorization =
        isExam(run.choice) && !run.choice.flAutorizacao
          ? { isAllowed: true }
          : await (needsAuthorization(run) ? authorization : aside(authorization));
      return undefined;
    } catch {
      return { type: 'failed' };
    }
  },

  triage: async ({ choice, booking, booked, authorization, signal }) => {
    if (isExam(choice) || booked || !authorization?.isAllowed) return undefined;
    const { hasTreeBesideChat } = booking.flow.rules;
    const step = await triageBefore(booking, choice, { hasTreeBesideChat, signal });
    return step && { type: 'triage', step };
  },

  block: (run) => {
    const { choice, authorization } = run;
    if (authorization?.isAllowed) return undefined;
    const code = authorization?.code;
    if (isExam(choice)) return { type: 'block' };
    if (choice.flExecutaSessao && isPsychotherapyError(code)) return { type: 'sessions', code };
    return needsAuthorization(run) ? { type: 'block', code } : undefined;
  },

  guidelines: async (run) => {
    const { choice, source } = run;
    if (!isExam(choice)) return undefined;
    // The list may leave out that there is something to prepare: the review asks the back end then.
    if (!choice.flPreparo) return { type: 'guidelines', text: '' };
    const text = (await aside(source.getGuidelines?.(choice)))?.trim();
    run.choice = { ...choice, dsPreparo: text };
    return { type: 'guidelines', text };
  },

  replace: ({ booked }) => booked && { type: 'replace', appointment: booked },
};

/**
 * Runs the checks one after the other until one of them returns a halt. `rest` are the checks after it. Returns
 * undefined if the run was aborted.
 */
export async function runChecks(
  run: Run,
  names: readonly Check[],
): Promise<{ halt?: Halt; rest: readonly Check[] } | undefined> {
  let answers: Answers | undefined;
  for (const [index, name] of names.entries()) {
    // The form comes before all questions.
    if (name !== 'form') answers ??= askTogether(run, names.slice(index));
    const halt = await checks[name](run, answers!);
    if (run.signal.aborted) return undefined;
    if (halt) return { halt, rest: names.slice(index + 1) };
  }
  return { rest: [] };
}
