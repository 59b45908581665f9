import { getRealm } from '@/core/database';
import { showExpiredToken, showUnexpectedError } from '@/core/feedback';
import type { HttpResponse } from '@/core/http';
import { queryClient } from '@/core/query';
import { SendError } from '@/core/reporting';
import { HomeScreenService } from '@/core/services';
import { session } from '@/core/session';
import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { HttpStatusCode } from '@/core/vocabulary';
import { upcomingSchedules, type HomeAppointmentsBody, type ScheduleItem } from '@/features/schedules';

import { mostUrgentBill, type HomeBill, type Obligation } from './bills';

/** What the home, the notifications and today's urgent care know of the member. */
export interface HomeDetailsRecord {
  /** Appointments of all kinds, the next one first. */
  schedules: ScheduleItem[];
  /** The most urgent pending bill. */
  obligation?: Obligation;
  /** The member has referrals to follow. */
  flMeusEncaminhamentos?: boolean;
}

interface HomeDetailsBody extends HomeAppointmentsBody {
  obrigacoesPendentes: HomeBill[];
  flMeusEncaminhamentos?: boolean;
}

/** Looks the toggle up where the screens keep their answers, so that the home does not ask twice. */
const isOn = (name: string) =>
  queryClient.fetchQuery({
    queryKey: [name],
    queryFn: async () => (await isFeatureEnabled(name)) ?? false,
    staleTime: 300_000,
  });

async function tellFailure({ statusCode }: HttpResponse): Promise<void> {
  if (statusCode !== HttpStatusCode.unauthorized) return showUnexpectedError();
  const hasBiometrics = (await getRealm()).first('FingerPrint')?.FingerPrint === true;
  if (!hasBiometrics) showExpiredToken();
}

/** Loads the record. After a failure, which the member is told of, there is none. */
export async function getHomeDetails(): Promise<HomeDetailsRecord | undefined> {
  const askedFor = session().selectedBeneficiary?.cdUsuarioC;
  try {
    const [isV2, withSurgeries] = await Promise.all([
      isOn(FeatureNameEnum.SCHEDULE_V2),
      isOn(FeatureNameEnum.MY_SCHEDULES_SURGERY),
    ]);
    const service = new HomeScreenService();
    const answer = await (isV2 ? service.GetDetailsV2<HomeDetailsBody>() : service.GetDetails<HomeDetailsBody>());
    const present = session().selectedBeneficiary?.cdUsuarioC;
    // The member has chosen somebody else meanwhile: nobody waits for this any more.
    if (present && present !== askedFor) return undefined;
    if (answer.statusCode !== HttpStatusCode.ok || !answer.body) {
      await tellFailure(answer);
      return undefined;
    }
    return {
      schedules: upcomingSchedules(answer.body, withSurgeries),
      obligation: mostUrgentBill(answer.body.obrigacoesPendentes),
      flMeusEncaminhamentos: answer.body.flMeusEncaminhamentos,
    };
  } catch (error) {
    SendError(error);
    throw error;
  }
}
