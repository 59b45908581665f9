import { useOpening } from '@/core/query';
import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { t } from '@/core/translations';
import { addressIn, linksService } from '@/features/links';
import { goTo, openAbove } from '@/navigation/moves';
import { Navigators, Screens } from '@/navigation/names';

async function findAuthorizations() {
  if (await isFeatureEnabled(FeatureNameEnum.AUTOSOL))
    return () => openAbove(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR);
  const url = addressIn(await linksService().getAuthorizationsLink());
  if (!url) throw new Error('There is no address for authorizations.');
  return () => goTo(Screens.EMBED, undefined, { title: t('COMMON.AUTHORIZATIONS_REQUESTS'), url });
}

/** Opens the page where members ask for an authorization. It is either in the app or on the operator's page. */
export const useAuthorizations = (close?: () => void) =>
  useOpening(async () => {
    const goOn = await findAuthorizations();
    return () => {
      close?.();
      goOn();
    };
  });
