import type { ReactElement } from 'react';

import type { ContactsRecord } from '@/core/services';

/** A dialog that tells why nothing begins. */
export type Notice = (close: () => void) => ReactElement;

/** What a feature wants to begin once the member has confirmed for whom, and how to reach them. */
export interface ConfirmRequest {
  texts: Record<'title' | 'description' | 'confirm' | 'update', string>;
  /**
   * Gets the contacts that were shown. Runs while the drawer waits, and closes it; a failure leaves it open. After a wait
   * `isOpen` tells whether the member has closed it meanwhile.
   */
  onConfirm: (contacts: ContactsRecord | undefined, isOpen: () => boolean) => Promise<Notice | void> | void;
  /** Leads to the page where the contacts are corrected. Without it, that is the profile. */
  onUpdate?: () => unknown;
  /** Leads to another plan or beneficiary. */
  onChangePerson?: () => unknown;
  /** Told of each press. */
  onPress?: (press: 'confirm' | 'update' | 'person' | 'close') => void;
}
