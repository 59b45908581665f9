import { flag, object, optional, text, withDefault } from '@/core/fields';
import { badStatusOf, hasOnlyReason, type HttpResponse } from '@/core/http';
import { withinTenSeconds } from '@/core/query';
import { person, session } from '@/core/session';
import { aside } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking } from './records';
import { RequestScheduleService } from './services/RequestScheduleService';
import { ask, quietly } from './sources/ask';
import { namedPlace } from './sources/places';

const service = new RequestScheduleService();

const permission = object({
  permiteRegistro: withDefault(flag, false),
  jaExisteSolicitacao: withDefault(flag, false),
});
const filed = object({ protocolo: optional(text) });

export interface QueuePermission {
  /** Whether the member can ask to be called for this specialty and place. */
  isAllowed: boolean;
  /** Whether the member has already asked and is waiting for the call. */
  hasRequest: boolean;
}

/**
 * Asks whether the member can join the queue of those who are called once there is an appointment. If the request
 * fails, they can't.
 */
export async function getQueuePermission({ scheduleData }: Booking): Promise<QueuePermission> {
  const { stateCode, cityName, typeLocalName } = namedPlace(scheduleData.district);
  const request = service.verifyIfUserAlreadyHaveARequestSchedule({
    entryPointCode: Number(returnCdPontoEntrada()),
    specialtyCode: scheduleData.specialty?.cdEspecialidade,
    typeLocalName,
    unitFedaration: stateCode,
    city: cityName,
    location: cityName,
  });
  const read = ({ body }: HttpResponse) => {
    const { permiteRegistro, jaExisteSolicitacao } = permission.read(body, 'permission');
    return { isAllowed: permiteRegistro, hasRequest: jaExisteSolicitacao };
  };
  return (await aside(ask(request, { 200: read, other: quietly }))) ?? { isAllowed: false, hasRequest: false };
}

/** Whether the member is already waiting to be called for this specialty. Fails if there is no clear answer. */
export function hasOpenRequest({ scheduleData: { specialty } }: Booking): Promise<boolean> {
  const request = service.checkOpenSchedule({
    userCode: session().selectedBeneficiary?.cdUsuarioC,
    specialtyCode: specialty?.cdEspecialidade,
  });
  return ask(request, { 200: () => true, 204: () => false, other: quietly });
}

export type Weekday = 'SEGUNDA' | 'TERCA' | 'QUARTA' | 'QUINTA' | 'SEXTA' | 'SABADO' | 'DOMINGO';

/** When the member has time, and how they want to be seen and called. */
export interface QueueWish {
  acceptsTele: boolean;
  anyDayTime: boolean;
  shiftException: Record<'morning' | 'afternoon' | 'night', Weekday[]>;
  acceptsWhatsappContact: boolean;
}

export type QueueOutcome =
  | { type: 'filed'; protocol?: string }
  | { type: 'failed' }
  /** Nobody can tell whether the request is stored, because an answer got lost. The member's protocols will show it. */
  | { type: 'unknown' }
  /** Another person has been chosen meanwhile, or somebody else has signed in. Tell the member nothing. */
  | { type: 'outdated' };

export async function joinQueue(booking: Booking, wish: QueueWish): Promise<QueueOutcome> {
  const { scheduleData, phone } = booking;
  const { specialty, district, email } = scheduleData;
  const isSamePerson = person.hold();
  const answer = await service.createRequestSchedule({
    specialtyCode: specialty?.cdEspecialidade,
    entryPointCode: returnCdPontoEntrada(),
    subSpecialtyCode: specialty?.subEspecialidades?.cdSubEspecialidade,
    stateCode: district?.cdUf,
    mobile: phone,
    email,
    ...wish,
    cityName: district?.nmCidade,
    phoneNumber: phone,
  });
  if (!isSamePerson()) return { type: 'outdated' };
  if (answer.statusCode === 200 && !hasOnlyReason(answer.body)) {
    return { type: 'filed', protocol: optional(filed).read(answer.body, 'request')?.protocolo };
  }
  // The request may be stored although it seems to have failed: this answer may have got lost, or that to an earlier
  // try.
  const isThere = await withinTenSeconds(hasOpenRequest(booking)).catch(() => undefined);
  if (!isSamePerson()) return { type: 'outdated' };
  if (isThere) return { type: 'filed' };
  return { type: isThere === undefined || badStatusOf(answer) === 'noAnswer' ? 'unknown' : 'failed' };
}
