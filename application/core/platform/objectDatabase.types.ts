/** A stored object. Ids rise, so they also give the order in which the objects were stored. */
export interface Row {
  id: number;
  type: string;
  json: string;
}

export interface Driver {
  /** Returns all rows in the order of their ids. Changes nothing. */
  open(): Promise<Row[]>;
  /** Stores all of the change, or nothing. */
  commit(change: { put: Row[]; remove: number[] }, version: number): Promise<void>;
  close(): Promise<void>;
}
