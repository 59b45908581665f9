/** The fields of a document. Dates are kept as such; a field without a value is refused. */
export type Data = Record<string, unknown>;

/** A stored document; a field of its own named `id` stands before its identifier. */
export type DocumentRecord = Data & { id: string };

export interface WriteResult {
  success: boolean;
  error?: unknown;
}
