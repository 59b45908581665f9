import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { showUnexpectedError } from '@/core/feedback';
import { canOpenAddress } from '@/core/platform/links';
import { askPermission } from '@/core/platform/permissions';
import { SendError } from '@/core/reporting';
import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import { openLink, useToast } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { Screens } from '@/navigation/names';

/** Opens the step-by-step video, in its own app where the phone has it. */
export async function openTeleconsultationVideo(): Promise<void> {
  const { URL_TELEHEALTH_APP: app, URL_TELEHEALTH_BROWSER: page } = settings;
  const hasApp = app !== '' && (await canOpenAddress(app).catch(() => false));
  await openLink(hasApp ? app : page);
}

/** Face and voice travel encrypted only; a room on this machine is for development. */
const isPrivate = (url: string) =>
  /^https:\/\//i.test(url) || /^http:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2)[:/]/i.test(url);

/** Gives the way into a teleconsultation's room; `onEnter` is called just before the room opens. */
export function useTeleconsultation(onEnter?: () => void) {
  const { createToast } = useToast();
  return async function enter(url = ''): Promise<void> {
    if (!isPrivate(url)) {
      showUnexpectedError();
      return;
    }
    const isHere = holdPress();
    const permission = await askPermission('camera').catch(SendError);
    if (!isHere()) return;
    if (permission !== 'granted') {
      createToast({ title: t('MY_SCHEDULE.PERMISSIONS_REQUIRED') });
      return;
    }
    onEnter?.();
    if (appBrand === BrandsTypeEnum.CORVANE) await openLink(url);
    else goTo(Screens.EMBED, undefined, { url, title: t('COMMON.TELECONSULTATION_PORTAL'), noMargin: true });
  };
}
