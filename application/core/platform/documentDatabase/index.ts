import { SendError } from '@/core/reporting';

import type { Data, DocumentRecord, WriteResult } from './types';

export type { DocumentRecord, WriteResult } from './types';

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
  /** All documents of a collection; nothing after a failure. */
  getCollectionDocuments: (collection: string): Promise<DocumentRecord[] | undefined> =>
    orNothing(client().then(({ list }) => list(collection))),

  /** Nothing when the document is missing, and after a failure. */
  getDocument: (collection: string, id: string): Promise<DocumentRecord | undefined> =>
    orNothing(client().then(({ read }) => read(collection, id))),

  /** Under an identifier that the database chooses. Raises a failure. */
  createDocument: (collection: string, data: Data): Promise<void> =>
    reported(client().then(({ add }) => add(collection, data))),

  /** In the place of a document that has this identifier already. Never raises. */
  createDocumentWithId: (collection: string, id: string, data: Data): Promise<WriteResult> =>
    reported(client().then(({ write }) => write(collection, id, data))).then(
      () => ({ success: true }),
      (error: unknown) => ({ success: false, error }),
    ),

  /** Keeps the fields that are not given. Raises a failure. */
  updateDocument: async (collection: string, id: string, data: Data): Promise<WriteResult> => {
    await reported(client().then(({ change }) => change(collection, id, data)));
    return { success: true };
  },

  deleteDocument: (collection: string, id: string): Promise<void> =>
    orNothing(client().then(({ remove }) => remove(collection, id))),
};

/** The remote document database, beside the back end. */
export const useFirestore = () => operations;
