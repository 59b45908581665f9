import { useOpening } from '@/core/query';
import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { t } from '@/core/translations';
import { addressIn, linksService } from '@/features/links';
import { goTo, openAbove } from '@/navigation/moves';
import { Navigators, Screens } from '@/navigation/names';

async function findAuthorizations(page: object) {
  if (await isFeatureEnabled(FeatureNameEnum.AUTOSOL))
    return () => openAbove(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR);
  const url = addressIn(await linksService().getAuthorizationsLink());
  if (!url) throw new Error('There is no address for authorizations.');
  return () => goTo(Screens.EMBED, undefined, { title: t('COMMON.AUTHORIZATIONS_REQUESTS'), ...page, url });
}

/**
 * Opens the page where members ask for an authorization. It is either in the app or on the operator's page; for that
 * one, `page` has other parameters than usual.
 */
export const useAuthorizations = (close?: () => void, page = {}) =>
  useOpening(async () => {
    const goOn = await findAuthorizations(page);
    return () => {
      close?.();
      goOn();
    };
  });
