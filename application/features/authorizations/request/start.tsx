import { showUnexpectedError } from '@/core/feedback';
import { RegisterEvent, SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { within } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';
import { checkCompany } from '@/features/booking-gates';
import { findRecentPlace } from '@/features/location';
import { confirmData, type ConfirmRequest } from '@/features/start-booking';
import { goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { Navigators, Screens as AppScreens, SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { askForPreferenceStep, beginRequest } from './store';
import { UnauthorizedModal } from './UnauthorizedModal';

/** Where the wish for an authorization came up. */
export type RequestOrigin = 'history' | 'inProgress' | 'details' | 'referrals';

const starts: Partial<Record<RequestOrigin, string>> = {
  history: events.NEW_REQUEST_HISTORY,
  inProgress: events.NEW_REQUEST_IN_PROGRESS,
};

const open = (screen: string, thing?: unknown, params?: { request: number }) =>
  goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, screen, params, thing);

/** The one way into a request: the member's company is asked first, then the member. */
export async function startRequest(from: RequestOrigin): Promise<void> {
  const isHere = holdPress();
  try {
    const gate = await checkCompany();
    if (!isHere()) return;
    if (gate === 'open') confirmRequest(from);
    else if (gate === 'companyPassword') open(Screens.OPERATIONAL_COST_PASSWORD, from);
    else open(Screens.OPERATIONAL_COST_BLOCKED);
  } catch (error) {
    SendError(error);
    if (isHere()) showUnexpectedError();
  }
}

/** Why no request is taken at the moment, if that is so. */
async function readClosingReason(): Promise<string> {
  const { statusCode, body } = await new AuthorizationAndSolicitationsService().getAutosolAuthorizationSchedule();
  if (statusCode !== HttpStatusCode.ok) throw new Error('Erro ao verificar a agenda do autosol.');
  const { mensagem } = (body ?? {}) as { mensagem?: unknown };
  return typeof mensagem === 'string' ? mensagem : '';
}

/** The member confirms for whom the request is and how to reach them; its first step opens behind that. */
export function confirmRequest(from: RequestOrigin): void {
  const onConfirm: ConfirmRequest['onConfirm'] = async (contacts, isOpen) => {
    const isSamePerson = person.hold();
    const event = starts[from];
    if (event) void RegisterEvent(event);
    const [reason, place, hasPreferenceStep] = await Promise.all([
      readClosingReason(),
      within(3_000, findRecentPlace()),
      askForPreferenceStep(),
    ]);
    if (!isSamePerson() || !isOpen()) return undefined;
    if (reason) return (close) => <UnauthorizedModal message={reason} onDismiss={close} />;
    const request = beginRequest({ phone: contacts?.telefone ?? '', email: contacts?.email ?? '' }, place);
    open(
      place && hasPreferenceStep && from !== 'details'
        ? Screens.PROVIDER_OR_LOCATION_PREFERENCE
        : Screens.SELECT_LOCATION_DATA,
      undefined,
      { request },
    );
    return undefined;
  };
  confirmData({
    texts: {
      title: t('AUTHORIZATION_AND_SOLICITATIONS.DRAWER.TITLE'),
      description: t('AUTHORIZATION_AND_SOLICITATIONS.DRAWER.DESCRIPTION'),
      confirm: t('AUTHORIZATION_AND_SOLICITATIONS.DRAWER.CONFIRM_BUTTON'),
      update: t('AUTHORIZATION_AND_SOLICITATIONS.DRAWER.UPDATE_BUTTON'),
    },
    onConfirm,
    onUpdate: () => goTo(AppScreens.ACCOUNT_OPTIONS),
  });
}
