import { flag, object, optional, text, withDefault } from '@/core/fields';
import { asMeant, badStatusOf, type HttpResponse } from '@/core/http';
import { withinTenSeconds } from '@/core/query';
import { person, session } from '@/core/session';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking } from './records';
import { RequestScheduleService } from './services/RequestScheduleService';
import { aside, ask, quietly } from './sources/ask';
import { namedPlace } from './sources/places';

const service = new RequestScheduleService();

const permission = object({
  permiteRegistro: withDefault(flag, false),
  jaExisteSolicitacao: withDefault(flag, false),
});
const filed = object({ protocolo: optional(text) });

export interface QueuePermission {
  /** A request may be filed for this specialty and place. */
  isAllowed: boolean;
  /** The member waits already. */
  hasRequest: boolean;
}

/** Whether the member may ask to be called. A failure is a no. */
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

/** Whether the member waits to be called for this specialty. Fails without a clear answer. */
export function hasOpenRequest({ scheduleData: { specialty } }: Booking): Promise<boolean> {
  const request = service.checkOpenSchedule({
    userCode: session().selectedBeneficiary?.cdUsuarioC,
    specialtyCode: specialty?.cdEspecialidade,
  });
  return ask(request, { 200: () => true, 204: () => false, other: quietly });
}

export type Weekday = 'SEGUNDA' | 'TERCA' | 'QUARTA' | 'QUINTA' | 'SEXTA' | 'SABADO' | 'DOMINGO';

/** How and when the member can be seen. */
export interface QueueWish {
  acceptsTele: boolean;
  anyDayTime: boolean;
  shiftException: Record<'morning' | 'afternoon' | 'night', Weekday[]>;
  acceptsWhatsappContact: boolean;
}

export type QueueOutcome =
  | { type: 'filed'; protocol?: string }
  | { type: 'failed' }
  /** No clear answer came, or none to the question after it: it may be filed. The protocols will tell. */
  | { type: 'unknown' }
  /** Somebody else has been chosen or has signed in meanwhile: say nothing. */
  | { type: 'outdated' };

export async function joinQueue(booking: Booking, wish: QueueWish): Promise<QueueOutcome> {
  const { scheduleData, phone } = booking;
  const { specialty, district, email } = scheduleData;
  const isSamePerson = person.hold();
  const filing = await service.createRequestSchedule({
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
  const answer = asMeant(filing);
  if (answer.statusCode === 200) {
    return { type: 'filed', protocol: optional(filed).read(answer.body, 'request')?.protocolo };
  }
  // Only the answer may have got lost, now or the time before.
  const isThere = await withinTenSeconds(hasOpenRequest(booking)).catch(() => undefined);
  if (!isSamePerson()) return { type: 'outdated' };
  if (isThere) return { type: 'filed' };
  return { type: isThere === undefined || badStatusOf(answer) === 'noAnswer' ? 'unknown' : 'failed' };
}
