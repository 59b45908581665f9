/** The fields of a document. Dates stay dates. The database refuses a field without a value. */
export type Data = Record<string, unknown>;

/** A stored document with its identifier. If it has a field named `id` itself, that one counts. */
export type DocumentRecord = Data & { id: string };

export interface WriteResult {
  success: boolean;
  error?: unknown;
}
