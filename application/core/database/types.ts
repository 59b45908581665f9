import type { Input, Stored, TypeName } from './schema';

export interface Reader {
  /** All objects of a type, in the order in which they were stored. They are frozen. */
  objects<T extends TypeName>(type: T): Stored<T>[];
  /** The first object of a type, for types that have only one, such as tokens. */
  first<T extends TypeName>(type: T): Stored<T> | undefined;
}

/** Can be used only while `write` runs. */
export interface Writer extends Reader {
  create<T extends TypeName>(type: T, fields: Input<T>): Stored<T>;
  /** Changes a stored object. A field that is given as null or undefined is emptied. */
  update<T extends TypeName>(type: T, object: Stored<T>, fields: Partial<Input<T>>): Stored<T>;
  /** Changes the first object of a type, or creates one if there is none. */
  save<T extends TypeName>(type: T, fields: Input<T>): Stored<T>;
  delete<T extends TypeName>(type: T, object: Stored<T>): void;
  deleteAll(...types: TypeName[]): void;
}

/** How many objects of a type a write has created, changed and deleted. */
export interface Changes {
  insertions: number;
  modifications: number;
  deletions: number;
}

export interface Realm extends Reader {
  /**
   * Runs `change`, which must not be asynchronous. All that it does is stored in one step, or nothing if it fails. When
   * the promise resolves, the write is on the disk and the listeners have been called.
   */
  write<Result>(change: (writer: Writer) => Result): Promise<Result>;
  /** Returns the function that removes the listener. */
  addListener(type: TypeName, listener: (changes: Changes) => void): () => void;
  isClosed(): boolean;
  close(): Promise<void>;
}
