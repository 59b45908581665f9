/** One stored object. Ids rise, so their order is the order of storing. */
export interface Row {
  id: number;
  type: string;
  json: string;
}

export interface Driver {
  /** Gives the stored schema version, 0 for a new file, and every row in the order of the ids. Changes nothing stored. */
  open(): Promise<{ version: number; rows: Row[] }>;
  /** All of it, or nothing. */
  commit(change: { put: Row[]; remove: number[] }, version: number): Promise<void>;
  close(): Promise<void>;
}
