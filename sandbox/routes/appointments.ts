import { findExam } from '../data/care';
import { brazilianMinute, brazilianTime, readDay } from '../frame/dates';
import { documentAddress } from '../frame/pages';
import { answer, area, needs, refuse, text, type MemberCall } from '../frame/route';
import { consultationRecord, examRecord, publicId } from '../members/appointmentRecords';
import { book, findToCome, isToCome, toCome, type Appointment, type Family } from '../members/book';
import type { Member } from '../members/types';

const notFound = () => refuse(422, 'Agendamento não encontrado.');

function confirm(call: MemberCall, kind: Family, number: unknown) {
  const found = findToCome(call.member, kind, number);
  if (!found) return notFound();
  found.isConfirmed = true;
  return { sucesso: true };
}

/** Takes the appointment out of the book and gives the protocol of the cancellation. */
function cancel(call: MemberCall, kind: Family, number: unknown): string | undefined {
  const found = findToCome(call.member, kind, number);
  if (!found) return undefined;
  const list = book(call.member);
  list.splice(list.indexOf(found), 1);
  return `94${found.protocol.slice(2)}`;
}

const confirmation = (kind: Family, field: string) => (call: MemberCall) => confirm(call, kind, call.body[field]);
const cancellation = (kind: Family, field: string) => (call: MemberCall) => {
  const nuProtocolo = cancel(call, kind, call.body[field]);
  return nuProtocolo ? { nuProtocolo } : notFound();
};

const attendance = { teleconsulta: 'ELETIVA', urgencia: 'URGENCIA', cirurgia: 'CIRURGIA' } as Record<string, string>;

const exams = (member: Member) =>
  toCome(member, 'exams').map((entry) => ({
    ...examRecord(entry, member.person.phone),
    dtExameMarcado: brazilianMinute(entry.at),
  }));

const historyRecord = (entry: Appointment) => ({
  number: entry.number,
  date: brazilianTime(entry.at),
  isConfirmed: entry.isConfirmed,
  typeAttendance: attendance[entry.kind] ?? 'ELETIVA',
  appointmentIdPublic: publicId(entry),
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

    'GET /v1/booked-flow/health/schedules': ({ member }) => ({
      agendamentos: toCome(member, 'health').map(consultationRecord),
    }),
    'GET /v1/booked-flow/odonto/schedules': ({ member }) => ({
      agendamentos: toCome(member, 'odonto').map(consultationRecord),
    }),
    'GET /v1/booked-flow/exams/schedules': ({ member }) => ({ exames: exams(member) }),
    'GET /v1/entry-flow/beneficiary/schedules': ({ member }) => ({ agendamentosExames: exams(member) }),
    'GET /v2/booked-flow/health/scheduled-appointments/last': ({ member }) => ({
      content: toCome(member, 'health').map((entry) => ({
        ...historyRecord(entry),
        subSpecialty: Number(entry.part?.code ?? 0),
        status: 0,
      })),
    }),

    'GET /v1/telehealth/docs/emergency': needs('health_requester_id', ({ member, query, headers }) => {
      const found = book(member).find((entry) => publicId(entry) === query.health_requester_id);
      const list = (kind: keyof NonNullable<Appointment['documents']>) =>
        (found?.documents?.[kind] ?? []).map((title, place) => ({
          id: `${kind}-${place + 1}`,
          url: documentAddress(headers.host, title, member.person.name, `Atendimento de ${brazilianTime(found!.at)}`),
        }));
      return {
        prescription: {
          atestados: list('atestados'),
          exames: list('exames'),
          medicamentos: list('medicamentos'),
          relatorios: list('relatorios'),
        },
      };
    }),

    'GET /v1/booked-flow/exams/preparo-exams': needs('cdTipoExame nuIdade', ({ query }) => {
      const { preparation, babyPreparation = preparation } = findExam(query.cdTipoExame ?? '') ?? {};
      const dsDescricao = query.nuIdade === '0' ? babyPreparation : preparation;
      return dsDescricao && { dsDescricao };
    }),
  },
});
