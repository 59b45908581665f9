import type { PlansTypes } from '@/core/vocabulary';

/** The fields of a member card that the session reads. */
export interface SessionCard {
  cdUsuarioC?: string;
  nmPlano?: string;
  nmUsuarioC?: string;
  statusBeneficiario?: string;
  dsModelo?: string;
}

export interface PushContact {
  cdPessoa: string;
  cdUsuario: string;
  email: string;
  telefone: string;
}

/** An entry of the services menu, as the home shows it among its shortcuts. */
export interface ServiceShortcut {
  title: string;
  icon: string;
  disabled: boolean;
  analyticsData?: { eventName: string } | null;
  onlyShortcutHome?: boolean;
  isExternal?: boolean;
  noBreakLine?: boolean;
  onPress: () => unknown;
}

export interface ServicesMenu {
  shortcutsItemsList: ServiceShortcut[];
  /** False while their toggles are asked for the first time: some may still come, and others change places. */
  areShortcutsKnown: boolean;
  shouldDisableMyReferralsFlow: boolean;
  shouldDisableAutoSolOdonto: boolean;
  isConciergeEnabled: boolean;
}

/**
 * What the session needs from features, which it must not import. `navigation/composition.ts` fills it in once, before
 * the first screen is drawn.
 */
export interface OutsideOperations {
  /** The member cards that can be read with the present access token. Empty if they can't be read. */
  getMemberCards(): Promise<SessionCard[]>;
  /**
   * A hook that returns the services menu of a menu type, empty while the type is not known. With `isRestricted` it is
   * the shorter menu for members without rights or with a cancelled contract.
   */
  useServicesMenu(menuType: PlansTypes | null, isRestricted: boolean): ServicesMenu;
  sendPushContact(contact: PushContact): Promise<void>;
  /** Draws the app in the colours that belong to a card model, or in the default colours without one. */
  setTheme(cardModel?: string): void;
}

const emptyMenu: ServicesMenu = {
  shortcutsItemsList: [],
  areShortcutsKnown: false,
  shouldDisableMyReferralsFlow: true,
  shouldDisableAutoSolOdonto: true,
  isConciergeEnabled: false,
};

export const outside: OutsideOperations = {
  getMemberCards: async () => [],
  useServicesMenu: () => emptyMenu,
  sendPushContact: async () => undefined,
  setTheme: () => undefined,
};

export function connectSession(operations: Partial<OutsideOperations>): void {
  Object.assign(outside, operations);
}
