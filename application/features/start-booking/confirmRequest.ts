/** What a feature wants to begin once the member has confirmed for whom, and how to reach them. */
export interface ConfirmRequest {
  texts: Record<'title' | 'description' | 'confirm' | 'update', string>;
  /** Runs while the drawer waits, and closes it. */
  onConfirm: () => unknown;
  /** Leads to another plan or beneficiary. */
  onChangePerson?: () => unknown;
  /** Contacts that cannot be read stop it; otherwise it goes on without them. */
  needsContacts?: boolean;
  /** Told of each press. */
  onPress?: (press: 'confirm' | 'update' | 'person' | 'close') => void;
}
