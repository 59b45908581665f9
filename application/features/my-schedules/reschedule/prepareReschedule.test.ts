import { transport } from '@/core/http';
import { changeSession } from '@/core/session/store';
import type { ScheduleItem } from '@/features/schedules';

import { bookingKindOf, prepareReschedule } from './prepareReschedule';

let answers: Record<string, { status: number; data?: unknown }>;
jest.spyOn(transport, 'request').mockImplementation(async ({ url = '' }) => {
  const path = Object.keys(answers).find((part) => url.includes(part));
  return { status: 422, data: {}, ...(path && answers[path]), headers: {} } as never;
});

const consultation: ScheduleItem = {
  tipoConsulta: 'saude',
  nuConsulta: 7,
  cdEspecialidade: 12,
  dsEspecialidade: 'CARDIOLOGIA',
  cdSubEspecialidade: '0',
  cdUf: 'CE',
  nmCidade: 'FORTALEZA',
  bairro: 'ALDEOTA',
};
const exam: ScheduleItem = { ...consultation, tipoConsulta: 'exame', cdEspecialidade: 14 };
const programme = { cidadePrograma: 'ALBENIRA', especialidadePrograma: true };
const reschedule = (schedule: ScheduleItem) => prepareReschedule(schedule, bookingKindOf(schedule)!);

beforeEach(() => {
  answers = {};
  changeSession({ token: 'login', selectedBeneficiary: { cdUsuarioC: 'ana', idadeC: 0 } } as never);
});

test('a booking replaces the appointment, in its city and with its neighbourhoods', async () => {
  answers['health/districts'] = { status: 200, data: { content: [{ district: 'MEIRELES', city: 'FORTALEZA' }] } };
  expect(await reschedule(consultation)).toMatchObject({
    way: 'booking',
    opening: {
      neighborhoods: [{}],
      scheduleData: {
        codeSchedule: '7',
        district: { cdUf: 'CE', nmUf: 'Ceará', nmCidade: 'FORTALEZA' },
        specialty: { cdEspecialidade: 12, subEspecialidades: undefined },
      },
    },
  });
});

test.each([
  [{ usuarioNoPrograma: true }, 'programme'],
  [{ usuarioEmCaptacao: true }, 'programme'],
  [{}, 'booking'],
])('who is in the programme for newborns (%j) is led to: %s', async (flags, way) => {
  answers['albenira/eligibility'] = { status: 200, data: { ...programme, ...flags } };
  expect(await reschedule(consultation)).toMatchObject({ way });
});

test('what its city no longer offers, or nobody can name, is moved through the service channels', async () => {
  expect(await reschedule({ ...consultation, cdEspecialidade: undefined })).toEqual({ way: 'channels' });
  expect(await reschedule(exam)).toEqual({ way: 'channels' });
  answers['exam-type-location'] = { status: 200, data: { tiposExames: [{ cdTipoExame: '14', dsTipoExame: 'RX' }] } };
  expect(await reschedule(exam)).toMatchObject({
    way: 'booking',
    opening: { scheduleData: { exam: { dsTipoExame: 'RX' }, specialty: { cdEspecialidade: 14 } } },
  });
  // Nobody knows whether it does.
  answers['exam-type-location'] = { status: 500 };
  expect(await reschedule(exam)).toEqual({ way: 'channels' });
});
