import { aside } from '@/core/utils';
import { States } from '@/core/vocabulary';
import type { Booking, BookingKind, Choice, ScheduleData } from '@/features/booking-core';
import { ScheduleTypesEnum, type ScheduleItem } from '@/features/schedules';
import type { Opening } from '@/features/start-booking';

const { HEALTH, TELECONSULTATION, ODONTO, EXAM } = ScheduleTypesEnum;

const kinds: Partial<Record<string, BookingKind>> = {
  [HEALTH]: 'HEALTH',
  [TELECONSULTATION]: 'TELECONSULTATION',
  [ODONTO]: 'ODONTO',
  [EXAM]: 'EXAM',
};
export const bookingKindOf = ({ tipoConsulta }: ScheduleItem): BookingKind | undefined => kinds[tipoConsulta ?? ''];

/** How an appointment can be changed: in a booking that already knows everything about it, or by other channels. */
export type Reschedule =
  | { way: 'booking'; opening: Opening }
  /** The programme for newborns books and changes these appointments itself. */
  | { way: 'programme' }
  /**
   * The exam isn't known to be offered in its city any more, or nobody knows which specialty it is. The member has to
   * chat or call.
   */
  | { way: 'channels' };

/** Writes the appointment in the form that a booking needs. */
function dataOf(schedule: ScheduleItem, kind: BookingKind): ScheduleData {
  const { cdUf = '', cdEspecialidade = '', dsEspecialidade = '', cdSubEspecialidade: part } = schedule;
  return {
    codeSchedule: String(schedule.nuConsulta),
    flExecutaSessao: schedule.flExecutaSessao,
    schedule,
    district: {
      cdUf,
      nmUf: States[cdUf] ?? '',
      nmCidade: schedule.nmCidade,
      nmBairro: schedule.bairro,
      incluirBairrosVizinhos: 'S',
      nmTipoLocal: 'CIDADE',
      byManual: true,
    },
    // Exams need it too, because the back end searches units by both codes.
    specialty: {
      cdEspecialidade: Number(cdEspecialidade),
      dsEspecialidade,
      telemedicina: schedule.telemedicina === 'S' ? 'S' : 'N',
      flExecutaSessao: schedule.flExecutaSessao,
      subEspecialidades:
        part && part !== '0'
          ? { cdSubEspecialidade: Number(part), dsSubEspecialidade: schedule.dsSubEspecialidade ?? '' }
          : undefined,
    },
    ...(kind === 'EXAM' && { exam: { cdTipoExame: cdEspecialidade, dsTipoExame: dsEspecialidade } }),
  };
}

/** Loads what the booking has to know in advance. */
export async function prepareReschedule(schedule: ScheduleItem, kind: BookingKind): Promise<Reschedule> {
  if (kind !== 'EXAM' && !Number(schedule.cdEspecialidade)) return { way: 'channels' };
  // Large, and needed by nothing else here. It comes with the booking: what two parts fetch is fetched as the app starts.
  const { consultationsV2, digitalUnit, exams, isExam, ProgramTypeEnum } = await import('@/features/booking');
  const scheduleData = dataOf(schedule, kind);
  const booking: Booking = { schedulingType: kind, scheduleData };
  const { specialty } = scheduleData;
  const neighborhoodsBy = async ({ getNeighborhoods }: typeof exams) =>
    (await aside(getNeighborhoods(booking)))?.list ?? [];

  if (kind === 'EXAM') {
    const offered: Choice[] = await exams.getChoices(booking).catch(() => []);
    const exam = offered
      .filter(isExam)
      .find(({ cdTipoExame }) => Number(cdTipoExame) === Number(schedule.cdEspecialidade));
    if (!exam) return { way: 'channels' };
    const opening = { scheduleData: { ...scheduleData, exam }, neighborhoods: await neighborhoodsBy(exams) };
    return { way: 'booking', opening };
  }
  if (kind === 'HEALTH' && specialty) {
    const [programme, neighborhoods] = await Promise.all([
      aside(consultationsV2.getProgram?.(booking, specialty)),
      neighborhoodsBy(consultationsV2),
    ]);
    const isInProgramme =
      programme?.cidadePrograma === ProgramTypeEnum.ALBENIRA &&
      programme.especialidadePrograma &&
      (programme.usuarioEmCaptacao || programme.usuarioNoPrograma);
    return isInProgramme ? { way: 'programme' } : { way: 'booking', opening: { scheduleData, neighborhoods } };
  }
  const selectedProvider = kind === 'TELECONSULTATION' ? digitalUnit : undefined;
  return { way: 'booking', opening: { scheduleData: { ...scheduleData, selectedProvider } } };
}
