import { replaceEqualDeep } from '@tanstack/react-query';

import { getRealm, type Beneficiary } from '@/core/database';
import { SendError, setReportUser } from '@/core/reporting';
import { HomeScreenService } from '@/core/services';
import { readToken, TypeToken } from '@/core/storage';
import { within } from '@/core/utils';
import {
  FormatMenuType,
  HttpStatusCode,
  loadingStatesEnum,
  PlansTypes,
  sideBarAnswer,
  type SideBarResponse,
} from '@/core/vocabulary';

import { handleSignOff } from './signOff';
import { changeSession, session } from './store';
import { readTokenOwner } from './tokenPayload';
import { createTurns, person } from './turns';

/** Whether the crash reporter already knows who is chosen. */
let isReportUserKnown = () => false;

async function nameReportUser(beneficiary?: Beneficiary): Promise<void> {
  if (isReportUserKnown()) return;
  const isSamePerson = person.hold();
  try {
    const token = await readToken(TypeToken.TOKEN);
    const owner = token ? readTokenOwner(token) : { cdPessoa: '', cdUsuario: '' };
    await setReportUser({ name: beneficiary?.nmUsuarioC ?? '', ...owner, plan: beneficiary?.nmPlano ?? '' });
    isReportUserKnown = isSamePerson;
  } catch (error) {
    SendError(error);
  }
}

/**
 * Waits one second at most for what is loaded right after a choice. The rest goes on in the background while the member
 * uses the app.
 */
export async function briefly(...work: Promise<unknown>[]): Promise<void> {
  await within(1000, Promise.all(work));
}

/** Stores a side-bar answer and the type of services menu that follows from it, and gives that type to the session. */
export async function storeSideBar(answer: SideBarResponse): Promise<void> {
  const isSamePerson = person.hold();
  const menuType = FormatMenuType(answer);
  const service = new HomeScreenService();
  await service.SaveSideBarDB(answer, isSamePerson);
  await service.SaveTypeMenu(menuType ?? PlansTypes.HEALTH_HOSPITAL_DENTA_BUSINESS_ADMIN, isSamePerson);
  if (isSamePerson()) changeSession({ selectedPlanTypeId: menuType ?? null });
}

/** The side bar that the phone has kept since last time. It belongs to the stored beneficiary. */
export async function readStoredSideBar(beneficiary: Beneficiary): Promise<SideBarResponse | undefined> {
  const stored = (await getRealm()).first('BeneficiaryDetail');
  if (!stored) return undefined;
  const { accesses, cdEmpresaCTO, ativoCTO, exigeSenhaCTO, mensagemCTO, permitirMarcacaoCTO, ...sideBar } = stored;
  const ctOperacional = {
    cdEmpresa: cdEmpresaCTO,
    ativo: ativoCTO,
    exigeSenha: exigeSenhaCTO,
    mensagem: mensagemCTO,
    permitirMarcacao: permitirMarcacaoCTO,
  };
  return sideBarAnswer.read(
    {
      beneficiary: { ...beneficiary, dtAdesaoC: beneficiary.dtAdesao },
      sideBar: { ...sideBar, ctOperacional },
      accesses,
    },
    'stored side bar',
  );
}

async function loadSideBar(beneficiary: Beneficiary | undefined, isLatest: () => boolean): Promise<void> {
  const isSamePerson = person.hold();
  changeSession({ sideBarState: loadingStatesEnum.PENDING });
  let sideBarState: loadingStatesEnum = loadingStatesEnum.ERROR;
  try {
    await nameReportUser(beneficiary);
    const { statusCode, body } = await new HomeScreenService().GetSideBar();
    if (!isSamePerson() || !isLatest()) return;
    if (statusCode === HttpStatusCode.noContent) void handleSignOff();
    if (statusCode !== HttpStatusCode.ok || !body) return;
    // Together, or the home would show a menu without services for a moment.
    // What has not changed stays the same object, so that no screen is drawn anew for it.
    const infosBeneficiary = replaceEqualDeep(session().infosBeneficiary, body);
    changeSession({ infosBeneficiary, selectedPlanTypeId: FormatMenuType(body) ?? null });
    sideBarState = loadingStatesEnum.DONE;
    await storeSideBar(body);
  } catch (error) {
    SendError(error);
  } finally {
    if (isSamePerson() && isLatest()) changeSession({ sideBarState });
  }
}

const requests = createTurns();
let latest: Promise<void>;

/**
 * Loads the side bar. If it is asked for several times at once, everybody gets the latest answer, because earlier ones
 * may show the state before a change.
 */
export function getSideBar(beneficiary = session().selectedBeneficiary): Promise<void> {
  const isLatest = requests.next();
  latest = loadSideBar(beneficiary, isLatest).then(() => (isLatest() ? undefined : latest));
  return latest;
}
