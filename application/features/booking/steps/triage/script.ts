import type { ScheduleSpecialty } from '@/features/booking-core';

/** What a press on an answer does: it is said to the script, or it is about the conversation itself. `leave` goes back at once. */
type Act = 'say' | 'retry' | 'restart' | 'leave';

export interface Answer {
  label: string;
  act: Act;
  look?: 'contained' | 'outlined' | 'text';
  /** What the script needs to know it again. */
  id?: unknown;
}

export interface BotLine {
  from: 'bot';
  text: string;
  /** Smaller, under the text; "**" marks bold words. */
  more?: string;
  answers?: Answer[];
  /** Sets the first answer apart from the others. */
  hasDivider?: boolean;
}
export type Line = BotLine | { from: 'member'; text: string };

/** Where a conversation leads. */
export type End =
  | { type: 'book'; specialty: ScheduleSpecialty; isRemote: boolean; closing?: string }
  | { type: 'support'; closing?: string }
  | { type: 'leave' };

export interface Turn {
  says: BotLine[];
  end?: End;
}

/** Who asks the questions of a triage. Its requests fail with `BookingRequestError`. */
export interface Script {
  /** Stands there from the start. */
  greeting: BotLine[];
  begin: () => Promise<Turn>;
  reply: (answer: Answer) => Promise<Turn>;
  failure: BotLine;
  /** Told of each press, with the conversation before it. */
  log: (answer: Answer, before: Line[]) => void;
  /** Milliseconds for the last message before the next step opens. */
  patience: number;
}
