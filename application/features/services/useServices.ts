import type { ServicesMenu } from '@/core/session';
import type { PlansTypes } from '@/core/vocabulary';

import { servicesFor } from './catalogue/servicesFor';
import type { ServiceItem } from './catalogue/types';
import { useSituation } from './catalogue/useSituation';
import { usePressService } from './usePressService';

export type ServiceMenuItem = ServiceItem & { onPress: () => Promise<void> };

/** The services of a menu type as the member may press them; none while the type is not known. */
export function useServices(menuType: PlansTypes | null | undefined, isRestricted: boolean) {
  const { situation, isKnown } = useSituation();
  const press = usePressService();
  const { menu, shortcuts } = menuType ? servicesFor(menuType, situation, isRestricted) : { menu: [], shortcuts: [] };
  const pressable = (items: ServiceItem[], isCounted: boolean): ServiceMenuItem[] =>
    items.map((item) => ({ ...item, onPress: () => press({ ...item, isCounted }) }));
  return {
    situation,
    isKnown,
    menuItemsList: pressable(menu, true),
    shortcutsItemsList: pressable(shortcuts, !isRestricted),
  };
}

/** What the session tells the home of the services. */
export function useServicesMenu(menuType: PlansTypes | null, isRestricted: boolean): ServicesMenu {
  const { situation, isKnown, shortcutsItemsList } = useServices(menuType, isRestricted);
  return {
    shortcutsItemsList,
    areShortcutsKnown: isKnown,
    shouldDisableMyReferralsFlow: !situation.hasReferrals,
    shouldDisableAutoSolOdonto: !situation.hasDentalAuthorizations,
    isConciergeEnabled: situation.hasConcierge,
  };
}
