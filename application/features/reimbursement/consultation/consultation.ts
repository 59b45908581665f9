import type { Field } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import type { TextKey } from '@/core/translations';
import { createFlow, type IconName, type ThemeColor } from '@/design-system';
import type { MemberDocument } from '@/features/documents';

/** What the member searches for. Days are written as "yyyy-MM-dd". */
export interface ConsultSearchParams {
  protocolNumber: string;
  startDate?: string;
  endDate?: string;
}

interface Question extends ConsultSearchParams {
  /** The holder's card, and also the dependant's if a dependant searches. */
  userCode: string;
  patientCode?: string;
  limit: number;
  page: number;
}

/** The differences between the search for refunds and the search for estimates. */
export interface Consultation<Item> {
  title: TextKey;
  description: TextKey;
  /**
   * Whether the member can also search by a number. Then the form is emptied after each search; otherwise the period
   * stays.
   */
  hasNumber: boolean;
  resultStep: string;
  searchEvent: string;
  onBack: () => void;
  /** Called by the other button of the header. */
  onClose: () => void;

  ask: (question: Question) => Promise<HttpResponse>;
  /** The name of the list in the answer. */
  list: string;
  item: Field<Item>;
  /** Whether a failure also opens the error dialog of reimbursement. */
  hasDialog: boolean;
  /** The texts behind the number of results, for one and for several. */
  count: [one: TextKey, several: TextKey];
  empty: {
    title: TextKey;
    text: TextKey;
  };
}

/** The look of a card for each status. */
export interface StatusLook {
  icon: IconName;
  color: ThemeColor;
  border: ThemeColor;
  chip: ThemeColor;
  text?: TextKey;
}

interface Known {
  search?: ConsultSearchParams;
  /** The document that is shown on the screen for papers. */
  paper?: MemberDocument;
}

/** The flow of both searches. */
export const consultationFlow = createFlow<Known>();
