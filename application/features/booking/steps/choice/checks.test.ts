import type {
  Authorization,
  BookedAppointment,
  BookingKind,
  Choice,
  ProgramEligibility,
  ScheduleSpecialty,
  Source,
} from '@/features/booking-core';

import { examFlow, firstFlow, secondFlow, type BookingFlow, type BookingState } from '../../flow';
import { runChecks } from './checks';
import { triageBefore } from './triageBefore';

jest.mock('./triageBefore');

const specialty = (more: Partial<ScheduleSpecialty> = {}) => ({ cdEspecialidade: 1, dsEspecialidade: 'A', ...more });
const exam = { cdTipoExame: 15, dsTipoExame: 'B', flAutorizacao: true, flPreparo: true };
const appointment = { codeSchedule: '7' } as BookedAppointment;
const unasked: ProgramEligibility = {
  cidadePrograma: 'ALBENIRA',
  especialidadePrograma: true,
  usuarioNoPrograma: false,
  usuarioEmCaptacao: false,
  usuarioNegativaPrograma: false,
};

interface Answers {
  program?: ProgramEligibility;
  booked?: BookedAppointment | 'lost';
  authorization?: Authorization | 'lost';
  triage?: 'chat' | 'questions';
  guidelines?: string | 'lost';
}

/** Which requests a tap brings, and what opens. The member agrees to each preparation. */
async function tap(flow: BookingFlow, kind: BookingKind, choice: Choice, answers: Answers = {}, giveUpAt?: string) {
  const asked: string[] = [];
  const given = new AbortController();
  const answer =
    <Value>(name: string, value: Value | 'lost') =>
    async (): Promise<Value> => {
      asked.push(name);
      if (name === giveUpAt) given.abort();
      if (value === 'lost') throw new Error(name);
      return value as Value;
    };
  const source = {
    getProgram: answer('program', answers.program),
    findBooked: answer('booked', answers.booked),
    getAuthorization: answer('authorization', answers.authorization ?? { isAllowed: true }),
    getGuidelines: answer('guidelines', answers.guidelines ?? 'Jejum'),
  } as unknown as Source;
  jest.mocked(triageBefore).mockImplementation(answer('triage', answers.triage));
  const booking = { flow, schedulingType: kind, scheduleData: {} } as BookingState;
  const run = { choice, booking, source, signal: given.signal };
  let result = await runChecks(run, flow.checks[kind]);
  if (result?.halt?.type === 'guidelines') {
    asked.push('read');
    result = await runChecks(run, result.rest);
  }
  return `${asked.join(' ')} > ${result ? (result.halt?.type ?? 'on') : 'nothing'}`;
}

const no = { isAllowed: false };
const form = specialty({ cdEspecialidade: -1 });
const sessions = specialty({ flExecutaSessao: true });

test.each<[string, BookingFlow, BookingKind, Choice, Answers, string]>([
  ['a visit', secondFlow, 'HEALTH', specialty(), {}, 'program booked authorization triage > on'],
  [
    'of a programme',
    secondFlow,
    'HEALTH',
    specialty(),
    { program: unasked, booked: 'lost', authorization: 'lost' },
    'program booked authorization > programme',
  ],
  [
    'with questions before',
    secondFlow,
    'HEALTH',
    specialty(),
    { triage: 'chat' },
    'program booked authorization triage > triage',
  ],
  ['not authorized', secondFlow, 'HEALTH', specialty(), { authorization: no }, 'program booked authorization > block'],
  [
    'not authorized, orthopaedics',
    secondFlow,
    'HEALTH',
    specialty({ cdEspecialidade: 3 }),
    { authorization: no },
    'program booked authorization > on',
  ],
  [
    'nobody knows whether authorized',
    secondFlow,
    'HEALTH',
    specialty(),
    { authorization: 'lost' },
    'program booked authorization > failed',
  ],
  [
    'booked already',
    secondFlow,
    'HEALTH',
    specialty(),
    { booked: appointment },
    'program booked authorization > replace',
  ],
  [
    'in sessions',
    secondFlow,
    'HEALTH',
    sessions,
    { booked: appointment, authorization: { isAllowed: false, code: 4 } },
    'program authorization > sessions',
  ],
  [
    'a teleconsultation',
    secondFlow,
    'TELECONSULTATION',
    specialty(),
    { booked: appointment },
    'program booked authorization > replace',
  ],
  [
    'orthopaedics from afar',
    secondFlow,
    'TELECONSULTATION',
    specialty({ cdEspecialidade: 3 }),
    { authorization: no },
    'program booked authorization > block',
  ],
  ['a form first', secondFlow, 'TELECONSULTATION', form, {}, ' > form'],
  ['a visit, first flow', firstFlow, 'HEALTH', specialty(), { program: unasked }, 'booked authorization triage > on'],
  ['a dentist', firstFlow, 'ODONTO', specialty(), { booked: appointment }, 'booked > replace'],
  [
    'an exam, first flow',
    firstFlow,
    'EXAM',
    exam,
    { booked: appointment, authorization: no },
    'guidelines read booked authorization > replace',
  ],
  [
    'an exam, not authorized, first flow',
    firstFlow,
    'EXAM',
    exam,
    { authorization: no },
    'guidelines read booked authorization > block',
  ],
  ['an exam', examFlow, 'EXAM', exam, { booked: appointment }, 'authorization guidelines read booked > replace'],
  [
    'an exam, not authorized',
    examFlow,
    'EXAM',
    exam,
    { booked: appointment, authorization: no },
    'authorization > block',
  ],
  ['an exam without conditions', examFlow, 'EXAM', { cdTipoExame: 10, dsTipoExame: 'C' }, {}, 'read booked > on'],
  // Nobody knows the rest.
  [
    'an exam',
    examFlow,
    'EXAM',
    exam,
    { guidelines: 'lost', booked: 'lost' },
    'authorization guidelines read booked > on',
  ],
  ['a dentist', firstFlow, 'ODONTO', specialty(), { booked: 'lost' }, 'booked > on'],
  [
    'orthopaedics',
    secondFlow,
    'HEALTH',
    specialty({ cdEspecialidade: 3 }),
    { booked: 'lost', authorization: 'lost' },
    'program booked authorization > on',
  ],
])('%s', async (_, flow, kind, choice, answers, expected) => {
  expect(await tap(flow, kind, choice, answers)).toBe(expected);
});

test.each(['program', 'booked', 'authorization', 'triage'])('given up at "%s", nothing opens', async (at) => {
  expect(await tap(secondFlow, 'HEALTH', specialty(), { triage: 'chat' }, at)).toMatch(/ > nothing$/);
});
