// Consultations and teleconsultations: days, hours and the booking itself, in the words of both generations of the app.
import { findSpecialty } from '../data/care';
import { brazilianTime, brazilianTimeWithZone, isoTime } from '../frame/dates';
import { answer, area, listed, needs, text, type MemberCall } from '../frame/route';
import { bookHour, freeDays, freeHours, professionalsOf } from '../members/agenda';
import { authorization } from '../members/authorization';
import { findToCome, type Appointment } from '../members/book';

const offer = (code = '', clinic = '') => ({ care: 'consultation' as const, code, clinic });

interface Wish {
  code: unknown;
  part: unknown;
  clinic: unknown;
  professional: unknown;
  /** dd/MM/yyyy HH:mm */
  time: string;
  phone: unknown;
}

const gone = 'Este horário não está mais disponível. Escolha outro. (002)';
const notAllowed = 'Não foi possível concluir o agendamento desta especialidade. (004)';
// Between the last words stand blanks that don't break.
const needsAuthorization =
  'A seleção desta especialidade requer autorização prévia para possibilitar\u00a0o\u00a0agendamento.';

/** The appointment, or the reason why there is none. */
function bookConsultation(call: MemberCall, wish: Wish, replaced?: Appointment): Appointment | string {
  const code = text(wish.code);
  if (!replaced && authorization(call.member, code).cdRetorno > 0)
    return findSpecialty(code)?.hasSessions ? needsAuthorization : notAllowed;
  return (
    bookHour(
      call,
      {
        ...offer(code, text(wish.clinic)),
        part: text(wish.part),
        professional: text(wish.professional),
        time: wish.time,
        phone: text(wish.phone),
      },
      replaced,
    ) ?? gone
  );
}

const wishOf = ({ body }: MemberCall): Wish => ({
  code: body.specialtyCode,
  part: body.subSpecialtyCode,
  clinic: body.clinicCode,
  professional: body.providerCode,
  time: text(body.date),
  phone: body.cellPhoneNumber,
});

function booked({ member }: MemberCall, made: Appointment | string, written: (at: Date) => string): object {
  if (typeof made === 'string') {
    const notifications = [{ message: made }];
    return made === needsAuthorization ? answer(400, { detail: { notifications } }) : answer(422, { notifications });
  }
  const professional = professionalsOf(offer(made.code)).find(({ name }) => name === made.professional);
  return {
    content: {
      number: made.number,
      specialty: { code: Number(made.code) },
      member: { code: member.code },
      provider: { code: professional?.code },
      clinic: { code: Number(made.clinic.code) },
      appointmentReturnDays: 30,
      date: written(made.at),
      statusDate: brazilianTime(new Date()),
      protocol: made.protocol,
    },
  };
}

const wishOfFirst = ({ body }: MemberCall): Wish => ({
  code: body.cdEspecialidade,
  part: body.cdSubEspecialidade,
  clinic: body.cdPrestadorJuridico,
  professional: body.cdPrestadorFisico,
  time: `${text(body.dtAgendamento)} ${text(body.horarioAgendamento)}`,
  phone: body.nuCelular,
});

const firstWish =
  'cdEspecialidade cdPrestadorJuridico cdPrestadorFisico dtAgendamento horarioAgendamento cdPontoEntrada';
const secondWish = 'specialtyCode clinicCode providerCode date entryPointCode';
const notFound = 'Agendamento não encontrado.';

export default area({
  access: {
    'GET /v1/booking-flow/health/get-provider': needs('cdEspecialidade cdPrestadorJuridico', ({ query }) => ({
      medicos: professionalsOf(offer(query.cdEspecialidade)).map(({ code, name }) => ({
        cdPrestadorFisico: code,
        nmMedico: name,
      })),
    })),

    'GET /v1/booking-flow/health/dates': needs(
      'stateCode cityName typeLocalName especialidade prestadorJuridico',
      ({ state, query }) => {
        return listed(freeDays(state, offer(query.especialidade, query.prestadorJuridico)));
      },
    ),
    'GET /v2/booking-flow/health/dates': needs(
      'stateCode cityName typeLocalName specialty_code clinic_code entryPointCode',
      ({ state, query }) => {
        return listed(freeDays(state, offer(query.specialty_code, query.clinic_code)), (content) => ({ content }));
      },
    ),
    'GET /v1/booking-flow/health/available-times': needs(
      'especialidade prestadorJuridico dataConsulta',
      ({ state, query }) => {
        const found = freeHours(
          state,
          offer(query.especialidade, query.prestadorJuridico),
          query.dataConsulta,
          query.filtroTurno,
        ).filter(({ code }) => !query.prestadorFisico || query.prestadorFisico === String(code));
        return listed(found, () => ({
          horariosPrestadores: found.map(({ code, name, times }) => ({
            cdPrestadorFisico: code,
            nmPrestadorFisico: name,
            horariosDisponiveis: times.map(brazilianTimeWithZone),
          })),
        }));
      },
    ),
    'GET /v2/booking-flow/health/providers': needs(
      'date specialty_code clinic_code entryPointCode',
      ({ state, query }) => {
        const found = freeHours(
          state,
          offer(query.specialty_code, query.clinic_code),
          query.date,
          query.shift_type,
        ).filter(({ code }) => !query.providerCode || query.providerCode === String(code));
        return listed(found, () => ({
          content: {
            providers: found.map(({ times, ...one }) => ({ ...one, availableTimes: times.map(brazilianTimeWithZone) })),
          },
        }));
      },
    ),

    'POST /v2/booking-flow/health/scheduled-appointments': needs(secondWish, (call) =>
      booked(call, bookConsultation(call, wishOf(call)), brazilianTime),
    ),
    'PUT /v2/booking-flow/health/scheduled-appointments': needs(`number ${secondWish}`, (call) => {
      const replaced = findToCome(call.member, 'health', call.body.number);
      return booked(call, replaced ? bookConsultation(call, wishOf(call), replaced) : notFound, isoTime);
    }),

    'POST /v1/booking-flow/health/book': needs(firstWish, (call) => {
      const made = bookConsultation(call, wishOfFirst(call));
      if (typeof made === 'string') return answer(422, { detail: made });
      return { consultaMarcada: { data: brazilianTime(made.at), nuProtocolo: made.protocol }, dsRecomentacoes: [] };
    }),
    'POST /v1/booked-flow/health/reschedule': needs(`nuConsulta ${firstWish}`, (call): object => {
      const replaced = findToCome(call.member, 'health', call.body.nuConsulta);
      const made = replaced ? bookConsultation(call, wishOfFirst(call), replaced) : notFound;
      if (typeof made === 'string') return answer(400, { detail: made });
      return {
        reagendamento: {
          data: brazilianTime(made.at),
          nuTelefones: made.clinic.phones,
          dsRecomendacoes: [],
          nuProtocolo: made.protocol,
        },
      };
    }),
  },
});
