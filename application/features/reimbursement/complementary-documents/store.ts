import { createFlow } from '@/design-system';
import type { Attachment } from '@/features/attachments';

/** The request that brings the documents, as the back end has made it. Nothing of it can be changed any more. */
interface CreatedSupplement {
  request: string | number;
  requestCode: string | number;
  protocolCode: string | number;
  observations: string;
  /** The refund that the documents are for. */
  supplementOf: string;
}

interface SupplementState {
  contacts?: { email: string; phoneNumber: string };
  created?: CreatedSupplement;
  files: Attachment[];
  /** The member's word on the terms of sending files counts for the whole flow. */
  hasAcceptedTerms: boolean;
  isSent?: boolean;
}

export const newSupplement = (): SupplementState => ({ files: [], hasAcceptedTerms: false });

export const { Flow, useFlowStore, useKnown, useKeep, useNeeded } = createFlow<SupplementState>(
  ({ created, files, isSent }) => !isSent && (created !== undefined || files.length > 0),
);
