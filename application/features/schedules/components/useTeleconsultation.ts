import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { canOpenAddress } from '@/core/platform/links';
import { askPermission } from '@/core/platform/permissions';
import { SendError } from '@/core/reporting';
import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import { openLink, useToast } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

/** Opens the step-by-step video, in its own app where the phone has it. */
export async function openTeleconsultationVideo(): Promise<void> {
  const { URL_TELEHEALTH_APP: app, URL_TELEHEALTH_BROWSER: page } = settings;
  const hasApp = app !== '' && (await canOpenAddress(app).catch(() => false));
  await openLink(hasApp ? app : page);
}

/** Gives the way into a teleconsultation's room; `onEnter` is called just before the room opens. */
export function useTeleconsultation(onEnter?: () => void) {
  const { createToast } = useToast();
  return async (url = '') => {
    const permission = await askPermission('camera').catch(SendError);
    if (permission !== 'granted') {
      createToast({ title: t('MY_SCHEDULE.PERMISSIONS_REQUIRED') });
      return;
    }
    onEnter?.();
    if (appBrand === BrandsTypeEnum.CORVANE) await openLink(url);
    else goTo(Screens.EMBED, undefined, { url, title: t('COMMON.TELECONSULTATION_PORTAL'), noMargin: true });
  };
}
