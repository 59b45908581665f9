import { showUnexpectedError } from '@/core/feedback';
import { askPermission } from '@/core/platform/permissions';
import { RegisterEvent, SendError, ServicesTaggingEnum } from '@/core/reporting';
import { nameInFamily } from '@/core/session';
import { t } from '@/core/translations';
import { getOperationalCosts, TypeOperationalCosts } from '@/features/booking-gates';
import { addressIn } from '@/features/links';
import { goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { Navigators, Screens, ServicesScreens } from '@/navigation/names';

import { TeleHealthService } from './TeleHealthService';

/** Opens the page on which members see a doctor at once. Without address or camera it opens with its error state. */
export async function openDigitalUrgentCare(): Promise<void> {
  const isHere = holdPress();
  void RegisterEvent(ServicesTaggingEnum.CLICK_DIGITAL_TREATMENT);
  try {
    const [answer, permission] = await Promise.all([
      new TeleHealthService().getTeleHealthUrgency(),
      askPermission('camera'),
    ]);
    const { typeOperationalCosts } = await getOperationalCosts();
    if (!isHere()) return;
    if (typeOperationalCosts === TypeOperationalCosts.BlockedAccess) {
      goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.OPERATIONAL_COST_BLOCKED);
      return;
    }
    // The doctor there sees whom the app has chosen, so the member has to see it too.
    const person = nameInFamily();
    const title = person ? t('URGENT_CARE.TITLE_OF', { person }) : t('URGENT_CARE.TITLE');
    const url = (permission === 'granted' && addressIn(answer)) || '';
    goTo(Screens.EMBED, undefined, { title, url, noMargin: true });
  } catch (cause) {
    SendError(new Error('Erro ao buscar link de pronto atendimento digital', { cause }));
    if (isHere()) showUnexpectedError();
  }
}
