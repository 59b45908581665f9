import { COMPANY_NAME } from '@/core/brand';
import { readAnswer } from '@/core/http';
import { queryClient, QueryKeys } from '@/core/query';
import { companyPlanCode, contactsQuery, HomeScreenService } from '@/core/services';
import { session } from '@/core/session';
import { filterValidSegmentationValues } from '@/core/utils';
import { PlanTypes } from '@/core/vocabulary';
import { getSchedulesHistory, type AppointmentHistoryRecord } from '@/features/schedules';

import { adsAnswer, bannersAnswer, buildSegmentation, interleaveBanners, type BannerItem } from './rules';
import { sendBeacon } from './sendBeacon';

const FIVE_MINUTES = 300_000;

export async function loadBanners(planType: PlanTypes): Promise<BannerItem[]> {
  const tipodeproduto = planType === PlanTypes.HEALTH_ODONTO ? '' : planType;
  const answer = await new HomeScreenService().GetBanners({ tipodeproduto, operadora: String(companyPlanCode[0]) });
  const { listaBanners = [] } = readAnswer(answer, bannersAnswer, 'banners') ?? {};
  return listaBanners.flatMap(({ campos }) =>
    campos.map(({ img_aplicativo, link_externo }) => ({ image: img_aplicativo, url: link_externo })),
  );
}

/** The five latest appointments; none when they cannot be read. */
async function recentAppointments(code?: string): Promise<AppointmentHistoryRecord[]> {
  try {
    const history = await queryClient.fetchQuery({
      queryKey: [QueryKeys.GET_SCHEDULES_HISTORY, code],
      queryFn: getSchedulesHistory,
      staleTime: FIVE_MINUTES,
      retry: 1,
    });
    return history.slice(0, 5);
  } catch {
    return [];
  }
}

/** The registered address, if another part of the app has asked for it already. */
function knownAddress(code?: string) {
  return queryClient.getQueryData(contactsQuery(code).queryKey)?.body?.contato?.endereco ?? undefined;
}

function segmentation(recent: AppointmentHistoryRecord[]) {
  const { selectedBeneficiary: member, selectedPlan, infosBeneficiary } = session();
  const sideBar = infosBeneficiary?.beneficiary;
  const address = knownAddress(member?.cdUsuarioC);
  return buildSegmentation({
    city: address?.nmCidade,
    state: address?.nmUf,
    age: member?.idadeC,
    gender: member?.flSexoUsuario,
    audiences: filterValidSegmentationValues([
      COMPANY_NAME,
      selectedPlan?.nmPlano,
      sideBar?.flTitularSemDireito ? 'responsável financeiro' : member?.tipoUsuarioC,
      member?.dsStatusUsuario ?? sideBar?.dsStatusUsuario,
      member?.dtAdesao ?? sideBar?.dtAdesaoC,
      member?.dtNascimentoUsuarioC ?? sideBar?.dtNascimentoUsuarioC,
      sideBar?.tipoPlanoC,
      ...recent.flatMap(({ date, specialty }) => [date, specialty?.description]),
    ]),
  });
}

/** Ads chosen for the member. Each of them is reported as delivered. */
export async function loadBannersV2(): Promise<BannerItem[]> {
  const code = session().selectedBeneficiary?.cdUsuarioC;
  const recent = await recentAppointments(code);
  if (session().selectedBeneficiary?.cdUsuarioC !== code) throw new Error('Another person has been chosen meanwhile.');
  const answer = await new HomeScreenService().GetBannersV2({
    context: 'home',
    channel: 'app',
    placements: { app_logged_home_com_banner: { types: ['banner'], quantity: 5, size: '350x180' } },
    segmentation: segmentation(recent),
  });
  const { app_logged_home_com_banner: ads = [] } = readAnswer(answer, adsAnswer, 'banners') ?? {};
  const banners = interleaveBanners(ads).map(({ media_url, destination_url, view_url, impression_url, click_url }) => ({
    image: media_url,
    url: destination_url,
    view_url,
    impression_url,
    click_url,
  }));
  banners.forEach(({ impression_url }) => sendBeacon(impression_url));
  return banners;
}
