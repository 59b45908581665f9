import { showUnexpectedError } from '@/core/feedback';
import { onReturn } from '@/core/platform/foreground';
import { openAppSettings } from '@/core/platform/location';
import { askPermission } from '@/core/platform/permissions';
import { RegisterEvent, SendError, ServicesTaggingEnum } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { getOperationalCosts, TypeOperationalCosts } from '@/features/booking-gates';
import { addressIn } from '@/features/links';
import { goTo, holdOverlay, holdPlace } from '@/navigation/moves';
import { Navigators, Screens, ServicesScreens } from '@/navigation/names';

import { TeleHealthService } from './TeleHealthService';

const withoutPage = () => ({
  remedy: { label: t('COMMON.RETRY'), onPress: openDigitalUrgentCare },
});

let stopWaiting = () => {};

/** Whoever comes back from the phone's settings is asked nothing more: the page is tried again. */
function allowCamera() {
  const isHere = holdPlace();
  stopWaiting();
  stopWaiting = onReturn(() => {
    stopWaiting();
    if (isHere()) void openDigitalUrgentCare();
  });
  void openAppSettings().catch(SendError);
}

const withoutCamera = () => ({
  reason: t('TELEMEDICINE_URGENCY_DAWER.CAMERA_REQUIRED'),
  remedy: { label: t('TELEMEDICINE_URGENCY_DAWER.OPEN_SETTINGS'), onPress: allowCamera },
});

/** Opens the page on which members see a doctor at once. Without address or camera it opens with its error state. */
export async function openDigitalUrgentCare(): Promise<void> {
  const isSamePerson = person.hold();
  const isHere = holdOverlay();
  void RegisterEvent(ServicesTaggingEnum.CLICK_DIGITAL_TREATMENT);
  try {
    const [answer, permission] = await Promise.all([
      new TeleHealthService().getTeleHealthUrgency(),
      askPermission('camera'),
    ]);
    const { typeOperationalCosts } = await getOperationalCosts();
    if (!isSamePerson() || !isHere()) return;
    if (typeOperationalCosts === TypeOperationalCosts.BlockedAccess) {
      goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.OPERATIONAL_COST_BLOCKED);
      return;
    }
    const hasCamera = permission === 'granted';
    const url = (hasCamera && addressIn(answer)) || '';
    goTo(
      Screens.EMBED,
      undefined,
      { title: t('COMMON.DIGITAL_URGENCY'), url, noMargin: true },
      hasCamera ? (url ? undefined : withoutPage()) : withoutCamera(),
    );
  } catch (cause) {
    SendError(new Error('Erro ao buscar link de pronto atendimento digital', { cause }));
    if (isHere()) showUnexpectedError(openDigitalUrgentCare);
  }
}
