import type { Input, Stored, TypeName } from './schema';

export interface Reader {
  /** Everything of a type in the order in which it was stored. What is read never changes afterwards. */
  objects<T extends TypeName>(type: T): Stored<T>[];
  /** The first object of a type: how tokens, flags and other single objects are read. */
  first<T extends TypeName>(type: T): Stored<T> | undefined;
}

/** Lives as long as one write. */
export interface Writer extends Reader {
  create<T extends TypeName>(type: T, fields: Input<T>): Stored<T>;
  /** Changes an object that was read from the database. A field given as null or undefined is emptied. */
  update<T extends TypeName>(type: T, object: Stored<T>, fields: Partial<Input<T>>): Stored<T>;
  /** Changes the first object of a type, or creates it when there is none. */
  save<T extends TypeName>(type: T, fields: Input<T>): Stored<T>;
  delete<T extends TypeName>(type: T, object: Stored<T>): void;
  deleteAll(...types: TypeName[]): void;
}

/** How many objects of the type a write created, changed and deleted. */
export interface Changes {
  insertions: number;
  modifications: number;
  deletions: number;
}

export interface Realm extends Reader {
  /**
   * Applies everything that `change` does, over several types, or nothing at all. `change` is not asynchronous.
   * Listeners have heard of the write, and it is on the disk, before the promise resolves.
   */
  write<Result>(change: (writer: Writer) => Result): Promise<Result>;
  /** Gives the function that takes the listener away. */
  addListener(type: TypeName, listener: (changes: Changes) => void): () => void;
  isClosed(): boolean;
  close(): Promise<void>;
}
