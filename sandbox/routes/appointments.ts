import { findExam } from '../data/care';
import { brazilianTime, readDay } from '../frame/dates';
import { answer, area, needs, refuse, text, type MemberCall } from '../frame/route';
import { book, isToCome, type Appointment } from '../members/book';

const kinds = {
  exams: ['exame'],
  health: ['saude', 'teleconsulta', 'urgencia'],
  odonto: ['odonto'],
  surgery: ['cirurgia'],
};

// An exam and a consultation may carry the same number: only the kind tells them apart.
const find = ({ member }: MemberCall, kind: keyof typeof kinds, number: unknown) =>
  book(member).find(
    (entry) => kinds[kind].includes(entry.kind) && String(entry.number) === text(number) && isToCome(entry),
  );

const notFound = () => refuse(422, 'Agendamento não encontrado.');

function confirm(call: MemberCall, kind: keyof typeof kinds, number: unknown) {
  const found = find(call, kind, number);
  if (!found) return notFound();
  found.isConfirmed = true;
  return { sucesso: true };
}

/** Takes the appointment out of the book and gives the protocol of the cancellation. */
function cancel(call: MemberCall, kind: keyof typeof kinds, number: unknown): string | undefined {
  const found = find(call, kind, number);
  if (!found) return undefined;
  const list = book(call.member);
  list.splice(list.indexOf(found), 1);
  return `94${found.protocol.slice(2)}`;
}

const confirmation = (kind: keyof typeof kinds, field: string) => (call: MemberCall) =>
  confirm(call, kind, call.body[field]);
const cancellation = (kind: keyof typeof kinds, field: string) => (call: MemberCall) => {
  const nuProtocolo = cancel(call, kind, call.body[field]);
  return nuProtocolo ? { nuProtocolo } : notFound();
};

const attendance = { teleconsulta: 'ELETIVA', urgencia: 'URGENCIA', cirurgia: 'CIRURGIA' } as Record<string, string>;

const historyRecord = (entry: Appointment) => ({
  number: entry.number,
  date: brazilianTime(entry.at),
  isConfirmed: entry.isConfirmed,
  typeAttendance: attendance[entry.kind] ?? 'ELETIVA',
  appointmentIdPublic: `ag-${entry.number}`,
  protocol: entry.protocol,
  specialty: { code: entry.code, description: entry.name, executeSession: entry.hasSessions },
  provider: { name: entry.professional },
  clinic: {
    name: entry.clinic.name,
    streetType: entry.clinic.kind,
    streetName: entry.clinic.street,
    addressNumber: entry.clinic.number,
    addressComplement: entry.clinic.complement,
    district: entry.clinic.neighbourhood,
    city: entry.clinic.city,
    state: entry.clinic.state,
    healthPlanCompanyCode: '14',
    contacts: entry.clinic.phones,
    referencePoint: entry.clinic.reference,
    telemedicine: ['teleconsulta', 'urgencia'].includes(entry.kind) ? 'S' : 'N',
  },
});

export default area({
  access: {
    'PATCH /v1/booked-flow/exams/confirm': confirmation('exams', 'nuExame'),
    'PATCH /v1/booked-flow/health/confirm': confirmation('health', 'nuConsulta'),
    'PATCH /v1/booked-flow/odonto/confirm': confirmation('odonto', 'nuConsulta'),
    'PATCH /v2/booking-flow/health/scheduled-appointments': confirmation('health', 'number'),

    'POST /v1/booked-flow/exams/cancel': cancellation('exams', 'nuExame'),
    'POST /v1/booked-flow/health/cancel': cancellation('health', 'nuConsulta'),
    'POST /v1/booked-flow/odonto/cancel': cancellation('odonto', 'nuConsulta'),
    'DELETE /v2/booking-flow/health/scheduled-appointments': (call) => {
      const cancelProtocol = cancel(call, 'health', call.body.number);
      return cancelProtocol ? { content: { cancelProtocol } } : notFound();
    },

    'POST /v2/booking-flow/surgery/confirm': (call) => {
      const { scheduleCode, option } = call.body;
      if (text(option) === '1') return confirm(call, 'surgery', scheduleCode);
      return cancel(call, 'surgery', scheduleCode) ? { sucesso: true } : notFound();
    },

    'GET /v2/booked-flow/health/scheduled-appointments/history': ({ member, query }) => {
      const [first, last] = [query.initial_date, query.end_date].map((day) => readDay(day ?? '')?.getTime());
      if (!first || !last) return answer(400, { detail: 'Informe o período.' });
      const halfDay = 12 * 60 * 60 * 1000;
      const content = book(member)
        .filter((entry) => !isToCome(entry) && entry.kind !== 'odonto' && entry.kind !== 'exame')
        .filter(({ at }) => at.getTime() >= first - halfDay && at.getTime() <= last + halfDay)
        .map(historyRecord);
      return { content };
    },

    'GET /v1/booked-flow/exams/preparo-exams': needs('cdTipoExame nuIdade', ({ query }) => {
      const { preparation, babyPreparation = preparation } = findExam(query.cdTipoExame ?? '') ?? {};
      const dsDescricao = query.nuIdade === '0' ? babyPreparation : preparation;
      return dsDescricao && { dsDescricao };
    }),
  },
});
