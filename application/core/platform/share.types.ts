export interface SharedFile {
  /** Where the file is now. */
  uri: string;
  /** How others see it, with its ending. */
  name: string;
  /** As "image/png". */
  type: string;
}

/** `cancelled`: the member changed their mind, or sent the file somewhere instead; `blocked`: only the phone's settings can still allow it. */
export type SaveOutcome = 'saved' | 'cancelled' | 'denied' | 'blocked';

export interface ShareOutcome {
  /** Android does not tell: there it stays false. */
  isShared: boolean;
  /** What the member shared it with, where the phone says so. */
  activity?: string;
}
