export interface SharedFile {
  /** The address of the file. */
  uri: string;
  /** The name that others see, with its ending. */
  name: string;
  /** The type, such as "image/png". */
  type: string;
}

/**
 * - `cancelled`: the member changed their mind, or sent the file somewhere instead of saving it
 * - `blocked`: only the phone's settings can still allow it
 */
export type SaveOutcome = 'saved' | 'cancelled' | 'denied' | 'blocked';

export interface ShareOutcome {
  /** Whether the file was shared. Always false on Android, which doesn't tell. */
  isShared: boolean;
  /** With what the member has shared the file, if the phone tells it. */
  activity?: string;
}
