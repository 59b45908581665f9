import { getRealm } from '@/core/database';
import { showExpiredToken, showUnexpectedError } from '@/core/feedback';
import { badStatusOf, FailedAnswer, hasOnlyReason, isRefusal, readAnswer, type HttpResponse } from '@/core/http';
import { queryClient, QueryKeys, tellChange, withinTenSeconds } from '@/core/query';
import { FeatureNameEnum, featureQuery } from '@/core/toggles';
import { readDate } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';

import { isSameSchedule } from '../rules/isSameSchedule';
import { provesGone, type Completeness } from '../rules/provesGone';
import { upcomingSchedules } from '../rules/upcoming';
import { MySchedulesService, type BookedFlow } from './MySchedulesService';
import {
  homeAppointments,
  preparation,
  schedulesHistory,
  ScheduleTypesEnum,
  type AppointmentHistoryRecord,
  type ScheduleItem,
} from './records';

const isOn = (name: string) => queryClient.fetchQuery(featureQuery(name));

const homeToggles = [FeatureNameEnum.SCHEDULE_V2, FeatureNameEnum.MY_SCHEDULES_SURGERY];

/** Loads the toggles on which `loadUpcoming` depends, so that it needn't wait for them later. */
export const prepareUpcoming = () => homeToggles.forEach((name) => void isOn(name));

interface HomeAnswer {
  statusCode: number;
  home?: { body: unknown; schedules: ScheduleItem[] } & Completeness;
}

/** Asks for all appointments to come, and for what else the home endpoint tells. Says nothing to the member. */
export async function loadUpcoming(): Promise<HomeAnswer> {
  const [isV2 = false, withSurgeries = false] = await Promise.all(homeToggles.map(isOn));
  const service = new MySchedulesService();
  const { statusCode, body } = await (isV2 ? service.getSchedulesV2() : service.getSchedules());
  if (statusCode !== HttpStatusCode.ok || !body) return { statusCode };
  const appointments = homeAppointments(withSurgeries).read(body, 'home');
  const { isWhole } = appointments;
  return { statusCode, home: { body, schedules: upcomingSchedules(appointments), isWhole, withSurgeries } };
}

/** Tells the member that a load failed. Who signs in by biometrics is not sent to the login for an expired access. */
export async function tellFailure({ statusCode }: { statusCode: number }): Promise<void> {
  if (statusCode !== HttpStatusCode.unauthorized) return showUnexpectedError();
  const hasBiometrics = (await getRealm()).first('FingerPrint')?.FingerPrint === true;
  if (!hasBiometrics) showExpiredToken();
}

function demand<Body>(answer: HttpResponse<Body>): Body | undefined {
  // A reason alone may be a refusal: what is on file tells.
  if (badStatusOf(answer) || hasOnlyReason(answer.body)) throw new FailedAnswer('change', answer.statusCode);
  return answer.body;
}

const isSurgery = ({ tipoConsulta }: ScheduleItem) => tipoConsulta === ScheduleTypesEnum.SURGERY;

function flowOf({ tipoConsulta }: ScheduleItem): BookedFlow {
  if (tipoConsulta === ScheduleTypesEnum.EXAM) return 'exams';
  return tipoConsulta === ScheduleTypesEnum.ODONTO ? 'odonto' : 'health';
}

/** Looks through the appointments to come, as the back end has them now. Fails when nobody knows whether it is there. */
export async function searchUpcoming(
  isIt: (schedule: ScheduleItem) => boolean,
  isTold = ({ isWhole }: Completeness) => isWhole,
): Promise<ScheduleItem | undefined> {
  const { statusCode, home } = await loadUpcoming();
  const found = home?.schedules.find(isIt);
  if (!found && !(home && isTold(home))) throw new Error(`The appointments are not all known: status ${statusCode}`);
  return found;
}

/** The appointment as the back end has it now; nothing once it was cancelled or moved. Fails when that cannot be known. */
export const findUpcoming = (wanted: ScheduleItem) =>
  searchUpcoming(
    (one) => isSameSchedule(one, wanted),
    (list) => provesGone(list, wanted),
  );

/** Nobody knows whether the change was carried out. */
export class Unconfirmed extends Error {}

/** What became of an appointment whose change may have arrived. Fails with a refusal, and where nobody knows. */
async function findAfter(error: unknown, schedule: ScheduleItem): Promise<ScheduleItem | undefined> {
  if (error instanceof FailedAnswer && isRefusal(error)) throw error;
  try {
    return await withinTenSeconds(findUpcoming(schedule));
  } catch {
    throw new Unconfirmed(String(error));
  }
}

/** Fails when the back end does not take it. `isV1` keeps to the first version of the service, whatever the toggle says. */
export async function confirmPresence(schedule: ScheduleItem, isV1 = false): Promise<void> {
  try {
    await sendPresence(schedule, isV1);
  } catch (error) {
    // The confirmation may have arrived although its answer got lost.
    const now = await findAfter(error, schedule);
    if (!now?.confirmado) throw error;
  }
}

async function sendPresence(schedule: ScheduleItem, isV1: boolean): Promise<void> {
  const service = new MySchedulesService();
  const { nuConsulta = '' } = schedule;
  const type = flowOf(schedule);
  if (isSurgery(schedule)) demand(await service.confirmSurgery(nuConsulta));
  else if (type === 'health' && !isV1 && (await isOn(FeatureNameEnum.SCHEDULE_V2))) {
    demand(await service.confirmHealthScheduleV2(nuConsulta));
  } else demand(await service.confirmSchedule(type, nuConsulta));
}

/** Gives the protocol of the cancellation; a surgery has none. Fails when the back end does not take it. */
export async function cancelSchedule(schedule: ScheduleItem): Promise<string | undefined> {
  try {
    return await sendCancellation(schedule);
  } catch (error) {
    if (await findAfter(error, schedule)) throw error;
    return undefined; // It is gone: only the answer got lost.
  }
}

async function sendCancellation(schedule: ScheduleItem): Promise<string | undefined> {
  const service = new MySchedulesService();
  const { nuConsulta = '' } = schedule;
  const type = flowOf(schedule);
  if (isSurgery(schedule)) {
    const answer = await service.cancelSurgery(nuConsulta);
    demand(answer);
    if (answer.statusCode !== HttpStatusCode.ok) throw new FailedAnswer('cancellation', answer.statusCode);
    return undefined;
  }
  const isV2 = type === 'health' && (await isOn(FeatureNameEnum.SCHEDULE_V2));
  const answer = await (isV2 ? service.cancelHealthScheduleV2(nuConsulta) : service.cancelSchedule(type, nuConsulta));
  const { content, nuProtocolo, protocolo } = demand(answer) ?? {};
  const protocol = content?.cancelProtocol || nuProtocolo || protocolo;
  if (!protocol) throw new FailedAnswer('protocol of the cancellation', answer.statusCode);
  return protocol;
}

/** Changes an appointment in everything that shows it, without asking the back end. Without `news` it is removed. */
function showChanged(changed: ScheduleItem, news?: Partial<ScheduleItem>): void {
  const update = (one: ScheduleItem) => (isSameSchedule(one, changed) ? (news ? [{ ...one, ...news }] : []) : [one]);
  void tellChange<{ schedules?: ScheduleItem[] }>(
    [QueryKeys.GET_HOME_SCHEDULES],
    (home) => home?.schedules && { ...home, schedules: home.schedules.flatMap(update) },
  );
}

/**
 * Loads the appointments again wherever they show. If `changed` is given, that change shows at once, even if loading
 * fails. Without `news` it is removed.
 */
export async function refreshSchedules(changed?: ScheduleItem, news?: Partial<ScheduleItem>): Promise<void> {
  if (changed) showChanged(changed, news);
  await Promise.all([QueryKeys.GET_HOME_SCHEDULES, QueryKeys.GET_SCHEDULES_HISTORY].map((name) => tellChange([name])));
}

/** How to prepare for a type of exam; empty when there is nothing to prepare. */
export async function getPreparoExams(cdTipoExame: number | string, age: string): Promise<string> {
  const answer = await new MySchedulesService().getPreparoExams(cdTipoExame, age);
  return readAnswer(answer, preparation, 'preparation')?.dsDescricao ?? '';
}

/** The past year's appointments, the latest first. */
export async function getSchedulesHistory(): Promise<AppointmentHistoryRecord[]> {
  const answer = await new MySchedulesService().getSchedulesHistory();
  const { content = [] } = readAnswer(answer, schedulesHistory, 'history') ?? {};
  const moment = ({ date }: AppointmentHistoryRecord) => readDate(date).getTime() || 0;
  return content.sort((a, b) => moment(b) - moment(a));
}
