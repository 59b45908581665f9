import type { PlansTypes } from '@/core/vocabulary';

/** What the session reads of a member card. */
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

/** One entry of the services menu that the home shows as a shortcut. */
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

/** What the session needs of rooms above it. The app fills the table in once, before the first drawing. */
export interface OutsideOperations {
  /** The member cards that the current access token may see; none when they cannot be read. */
  getMemberCards(): Promise<SessionCard[]>;
  /**
   * A hook: the services menu of a menu type, empty while the type is not known. `isRestricted` asks for the reduced
   * menu of members without rights or with a cancelled contract.
   */
  useServicesMenu(menuType: PlansTypes | null, isRestricted: boolean): ServicesMenu;
  sendPushContact(contact: PushContact): Promise<void>;
  /** Draws the app in the colours of a card's model; without one in the default colours. */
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
