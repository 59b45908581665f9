import { SendError } from '@/core/reporting';

import type { Data, DocumentRecord, WriteResult } from './types';

/** The collections of bug reports. */
export const DocFirestore = { REPORTED_BUGS: 'reportedBugs', REPORTED_BUGS_HOMOLOG: 'reportedBugs-homolog' } as const;

const client = () => import('./client');

async function reported<Result>(work: Promise<Result>): Promise<Result> {
  try {
    return await work;
  } catch (error) {
    SendError(error);
    throw error;
  }
}
const orNothing = <Result>(work: Promise<Result>) => reported(work).catch(() => undefined);

const operations = {
  /** All documents of a collection. Undefined if they can't be loaded. */
  getCollectionDocuments: (collection: string): Promise<DocumentRecord[] | undefined> =>
    orNothing(client().then(({ list }) => list(collection))),

  /** A document. Undefined if there is none, or if it can't be loaded. */
  getDocument: (collection: string, id: string): Promise<DocumentRecord | undefined> =>
    orNothing(client().then(({ read }) => read(collection, id))),

  /** Stores a new document; the database chooses its identifier. Throws if that fails. */
  createDocument: (collection: string, data: Data): Promise<void> =>
    reported(client().then(({ add }) => add(collection, data))),

  /**
   * Stores a document under an identifier, and replaces one that has it already. Never throws: the result tells whether
   * it was stored.
   */
  createDocumentWithId: (collection: string, id: string, data: Data): Promise<WriteResult> =>
    reported(client().then(({ write }) => write(collection, id, data))).then(
      () => ({ success: true }),
      (error: unknown) => ({ success: false, error }),
    ),

  /** Changes only the given fields of a document. Throws if that fails. */
  updateDocument: async (collection: string, id: string, data: Data): Promise<WriteResult> => {
    await reported(client().then(({ change }) => change(collection, id, data)));
    return { success: true };
  },

  deleteDocument: (collection: string, id: string): Promise<void> =>
    orNothing(client().then(({ remove }) => remove(collection, id))),
};

/** The document database, which stands beside the back end and keeps ratings and bug reports. */
export const useFirestore = () => operations;
