import { createFlow } from '@/design-system';
import type { Attachment } from '@/features/attachments';

/** The request that takes the additional documents, after the back end has made it. It can't be changed any more. */
interface CreatedSupplement {
  request: string | number;
  requestCode: string | number;
  protocolCode: string | number;
  observations: string;
  /** The number of the refund for which the documents are. */
  supplementOf: string;
}

interface SupplementState {
  contacts?: { email: string; phoneNumber: string };
  created?: CreatedSupplement;
  files: Attachment[];
  /** The member accepts the terms of sending files once, for the whole flow. */
  hasAcceptedTerms: boolean;
}

export const newSupplement = (): SupplementState => ({ files: [], hasAcceptedTerms: false });

export const { Flow, useFlowStore, useKnown, useKeep, useNeeded } = createFlow<SupplementState>();
