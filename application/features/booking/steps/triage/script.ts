import type { ScheduleSpecialty } from '@/features/booking-core';

/**
 * What happens when the member presses an answer. `say` sends it to the script, `book` too, but the answer shows only if
 * it doesn't replace an appointment. `retry` repeats what has failed, `restart` begins again, `leave` goes back to the
 * step before, and `none` changes nothing.
 */
type Act = 'say' | 'book' | 'retry' | 'restart' | 'leave' | 'none';

export interface Answer {
  label: string;
  act: Act;
  look?: 'contained' | 'outlined' | 'text';
  /** Whatever the script needs to recognize the answer. */
  id?: unknown;
}

export interface BotLine {
  from: 'bot';
  text: string;
  /** A smaller text below. Words between "**" are bold. */
  more?: string;
  answers?: Answer[];
  /** Whether a line separates the first answer from the others. */
  hasDivider?: boolean;
}
export type Line = BotLine | { from: 'member'; text: string };

/** What follows when the conversation is over. */
export type End =
  | { type: 'book'; specialty: ScheduleSpecialty; isRemote: boolean; answer?: string; closing?: string }
  | { type: 'support'; closing?: string }
  | { type: 'leave' };

export interface Turn {
  says: BotLine[];
  end?: End;
}

/** Decides what is asked in a triage before the booking. Its requests fail with a `BookingRequestError`. */
export interface Script {
  /** The messages that are there from the beginning. */
  greeting: BotLine[];
  begin: () => Promise<Turn>;
  reply: (answer: Answer) => Promise<Turn>;
  failure: BotLine;
  /** Called when the member presses an answer. `before` are the lines until then. */
  log: (answer: Answer, before: Line[]) => void;
  /** Milliseconds that the member has for reading the last message, before the next step opens. */
  patience: number;
}
