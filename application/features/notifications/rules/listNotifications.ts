export const NotificationsType = {
  SUSPENDED_CONTRACT: 'suspended-contract',
  MY_REFERRALS: 'my-referrals',
  IR_AVAILABLE: 'ir-available',
  HAS_CHARGE: 'has-charge',
  DIGITAL_INVOICE_SUBSCRIPTION: 'digital-invoice',
} as const;
export type NotificationsType = (typeof NotificationsType)[keyof typeof NotificationsType];

export interface NotificationItem {
  /** Names the contract: who has read something about one has not read it about another. */
  id: string;
  type: NotificationsType;
  isRead: boolean;
  /** Counts until its reason is gone, however often the member looks at it. */
  unreadable: boolean;
}

export interface NotificationsState {
  /** The contract's number. */
  nuContrato?: string;
  isSuspended: boolean;
  hasReferrals: boolean;
  /** Of the years with an income-tax statement. */
  lastStatementYear?: number;
  /** The most urgent bill. */
  bill?: { cdBarra?: string; qtDiasAtraso?: number };
  /** The member may have their bills by e-mail, and has not asked for it yet. */
  hasInvoiceOffer: boolean;
  /** What the member has marked as read. */
  readIds: readonly string[];
}

const OVERDUE_DAYS = 5;

/** What the member is told of, the warnings first. */
export function listNotifications(state: NotificationsState): NotificationItem[] {
  const { nuContrato, bill, readIds } = state;
  const isOverdue = (bill?.qtDiasAtraso ?? 0) >= OVERDUE_DAYS;

  const warning = (type: NotificationsType, ...more: string[]) => ({
    id: [type, nuContrato, ...more].join('-'),
    type,
    isRead: false,
    unreadable: true,
  });
  const news = (type: NotificationsType) => {
    const id = `${type}-${nuContrato}`;
    return { id, type, isRead: readIds.includes(id), unreadable: false };
  };
  const all: [applies: boolean, item: NotificationItem][] = [
    [state.isSuspended && Boolean(nuContrato), warning(NotificationsType.SUSPENDED_CONTRACT)],
    [isOverdue, warning(NotificationsType.HAS_CHARGE, bill?.cdBarra ?? '')],
    [state.hasReferrals, news(NotificationsType.MY_REFERRALS)],
    [state.lastStatementYear === new Date().getFullYear() - 1, news(NotificationsType.IR_AVAILABLE)],
    [isOverdue && state.hasInvoiceOffer, news(NotificationsType.DIGITAL_INVOICE_SUBSCRIPTION)],
  ];
  return all.filter(([applies]) => applies).map(([, item]) => item);
}
