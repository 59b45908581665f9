import type { Field } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import type { TextKey } from '@/core/translations';
import { createFlow, type IconName, type ThemeColor } from '@/design-system';
import type { MemberDocument } from '@/features/documents';

/** What is looked for; days are "yyyy-MM-dd". */
export interface ConsultSearchParams {
  protocolNumber: string;
  startDate?: string;
  endDate?: string;
}

interface Question extends ConsultSearchParams {
  /** The holder's card, and that of the dependant who asks. */
  userCode: string;
  patientCode?: string;
  limit: number;
  page: number;
}

/** What sets the consultation of refunds apart from that of estimates. */
export interface Consultation<Item> {
  title: TextKey;
  description: TextKey;
  /** Looks for a number too, and forgets what was looked for; elsewhere the period stays for the next search. */
  hasNumber: boolean;
  resultStep: string;
  searchEvent: string;
  onBack: () => void;
  /** By the header's other button. */
  onClose: () => void;

  ask: (question: Question) => Promise<HttpResponse>;
  /** What the answer calls the list. */
  list: string;
  item: Field<Item>;
  /** A failure opens the dialog of reimbursement, too. */
  hasDialog: boolean;
  /** After the number of results: for one, for several. */
  count: [one: TextKey, several: TextKey];
  empty: {
    title: TextKey;
    text: TextKey;
    /** What there is none of: in a period, or with a number. */
    things: [inPeriod: TextKey, withNumber: TextKey];
    /** For whoever looked for a number in one person's list. */
    numberHint?: TextKey;
  };
}

/** How a status looks on a card. */
export interface StatusLook {
  icon: IconName;
  color: ThemeColor;
  border: ThemeColor;
  chip: ThemeColor;
  text?: TextKey;
}

interface Known {
  search?: ConsultSearchParams;
  /** On the screen that shows it. */
  paper?: MemberDocument;
}

/** Both consultations, each with what it knows itself. */
export const consultationFlow = createFlow<Known>(() => false);
