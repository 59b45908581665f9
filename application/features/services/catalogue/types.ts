import type { PlansTypes, SideBarAccesses } from '@/core/vocabulary';
import type { IconName } from '@/design-system';

import type { ServiceId } from './titles';

/** All that decides which services a member sees, besides the menu type. */
export interface Situation {
  /** The brand of this build, or the regional operator's. */
  brand: 'RIRUDIVIR' | 'VEVIZAZIVO' | 'other';
  isSuspended: boolean;
  isCancelled: boolean;
  /** Whole days since the cancellation; Infinity where nobody can tell. */
  daysCancelled: number;
  isWithoutRight: boolean;
  isHolder: boolean;
  isIndividual: boolean;
  isBusiness: boolean;
  /** Retirees and former employees, who pay for the plan themselves. */
  isPad: boolean;
  /** "SAUDE", "SAUDE+ODONTO" or "ODONTO". */
  segment?: string;
  accesses: SideBarAccesses;
  hasReferrals: boolean;
  hasDentalAuthorizations: boolean;
  hasConcierge: boolean;
  /** The hospital stay has screens of its own, not only a page outside. */
  hasHospitalStay: boolean;
  hasIncomeTaxShortcut: boolean;
}

export interface ServiceItem {
  id: ServiceId;
  title: string;
  icon: IconName;
  /** The section of the menu that lists it. */
  session: string;
  /** Not for this member: lists leave it out. */
  disabled: boolean;
  plansCovered: readonly PlansTypes[];
  /** Where it stands among the shortcuts of a menu type. It orders them; several may share a position. */
  planShortcuts?: Partial<Record<PlansTypes, number>>;
  /** Logged when its tile is pressed. */
  analyticsData?: { eventName: string } | null;
  /** A shortcut on the home alone; it stays in the menu. */
  onlyShortcutHome?: boolean;
  /** Leads out of the app. */
  isExternal?: boolean;
  /** Its tile keeps the title on one line. */
  noBreakLine?: boolean;
}

export interface Services {
  menu: ServiceItem[];
  shortcuts: ServiceItem[];
}
