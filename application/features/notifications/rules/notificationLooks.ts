/*
 * Maps each notification type to what its card shows and where its button leads. The rules decide
 * which notifications exist, and the card looks up its entry here by type.
 */
import type { IconName } from '@/design-system';
import { HelpScreens, MyFinancialScreens, Navigators } from '@/navigation/names';

import { NotificationsType } from './listNotifications';

interface NotificationLook {
  /** Where its texts stand. */
  texts: 'SUSPENDED_CONTRACT' | 'HAS_CHARGE' | 'MY_REFERRALS' | 'IR_AVAILABLE' | 'DIGITAL_INVOICE';
  /**
   * Has to be a name the design system knows, which the type enforces.
   */
  icon: IconName;
  /** Asks the member to act. */
  isWarning?: boolean;
  /**
   * Left out when the button opens the invoice dialog instead of a screen.
   */
  navigateTo?: { navigator: string; screen: string };
}

/**
 * `isWarning` has to agree with the types that the rules build as unreadable: it hides the mark
 * button, while `unreadable` stops the marking itself.
 */
export const NOTIFICATIONS_CONFIGS: Record<NotificationsType, NotificationLook> = {
  [NotificationsType.SUSPENDED_CONTRACT]: {
    texts: 'SUSPENDED_CONTRACT',
    icon: 'warning-outlined',
    isWarning: true,
    navigateTo: { navigator: Navigators.HELP_NAVIGATOR, screen: HelpScreens.CHAT_OPTIONS },
  },
  [NotificationsType.HAS_CHARGE]: {
    texts: 'HAS_CHARGE',
    icon: 'warning-outlined',
    isWarning: true,
    navigateTo: { navigator: Navigators.MY_FINANCIAL_NAVIGATOR, screen: MyFinancialScreens.INVOICE_HISTORY },
  },
  [NotificationsType.MY_REFERRALS]: {
    texts: 'MY_REFERRALS',
    icon: 'assignment-outline',
    navigateTo: { navigator: Navigators.MY_REFERRALS, screen: 'HOME' },
  },
  [NotificationsType.IR_AVAILABLE]: {
    texts: 'IR_AVAILABLE',
    icon: 'lion-filled',
    navigateTo: { navigator: Navigators.MY_FINANCIAL_NAVIGATOR, screen: MyFinancialScreens.INCOME_TAX },
  },
  /** Opens the dialog that offers it. */
  [NotificationsType.DIGITAL_INVOICE_SUBSCRIPTION]: { texts: 'DIGITAL_INVOICE', icon: 'receipt-long-filled' },
};
