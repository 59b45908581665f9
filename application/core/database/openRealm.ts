import type { Driver, Row } from '@/core/platform/objectDatabase.types';
import { SendError } from '@/core/reporting';

import { object } from '../fields';
import { newId, startIdsAfter } from './newId';
import { primaryKeys, schema, SCHEMA_VERSION, type Stored, type TypeName } from './schema';
import type { Changes, Realm, Writer } from './types';

type Table = Map<number, object>;
type Tables = Map<TypeName, Table>;

/**
 * Keeps all stored objects in memory, frozen. A write works on copies of the tables that it touches, and these take the
 * place of the former tables only once they are on the disk. So nobody reads a write that is half done or has failed.
 *
 * Each row is read by the fields that its type has now, whichever version of the app wrote it. One that can't be read
 * counts as missing, so the app asks anew for what it held, and the next write deletes it.
 */
export async function openRealm(driver: Driver): Promise<Realm> {
  const unread: number[] = [];
  const rowIds = new WeakMap<object, number>();
  const listeners = new Map<TypeName, Set<(changes: Changes) => void>>();
  let tables: Tables = new Map();
  let lastWrite: Promise<unknown> = Promise.resolve();
  let isClosed = false;

  const remember = (table: Table, id: number, stored: object) => {
    rowIds.set(stored, id);
    table.set(id, freeze(stored));
  };

  for (const row of await driver.open()) {
    const type = row.type as TypeName;
    startIdsAfter(row.id);
    try {
      const stored = read(type, JSON.parse(row.json));
      if (!tables.has(type)) tables.set(type, new Map());
      remember(tables.get(type)!, row.id, stored);
    } catch (error) {
      // Types come and go with the app's versions. What is wrong with a text is told with a piece of it, maybe of a token.
      if (schema[type]) SendError(error instanceof SyntaxError ? `A stored ${type} is broken.` : error);
      unread.push(row.id);
    }
  }

  async function run<Result>(change: (writer: Writer) => Result): Promise<Result> {
    if (isClosed) throw new Error('The database is closed.');
    const draft = new Map(tables);
    const touched = new Map<number, TypeName>();
    const writable = (type: TypeName): Table => {
      if (draft.get(type) === tables.get(type)) draft.set(type, new Map(tables.get(type)));
      return draft.get(type)!;
    };
    const put = (type: TypeName, id: number, stored: object) => {
      remember(writable(type), id, stored);
      touched.set(id, type);
    };

    const writer: Writer = {
      ...readerOf(() => draft),
      create(type, fields) {
        const stored = read(type, fields);
        const key = primaryKeys[type] as keyof typeof stored | undefined;
        if (key && writer.objects(type).some((other) => other[key] === stored[key])) {
          throw new Error(`There is a ${type} with this ${String(key)} already.`);
        }
        put(type, newId(), stored);
        return stored;
      },
      update(type, former, fields) {
        const id = rowIds.get(former);
        const current = id === undefined ? undefined : draft.get(type)?.get(id);
        if (id === undefined || !current) throw new Error(`This ${type} is not stored.`);
        const stored = read(type, { ...current, ...fields });
        // The driver gave the same data as before: listeners must not hear of a change.
        if (JSON.stringify(stored) === JSON.stringify(current)) return current as typeof stored;
        put(type, id, stored);
        return stored;
      },
      save(type, fields) {
        const first = writer.first(type);
        return first ? writer.update(type, first, fields as never) : writer.create(type, fields);
      },
      delete(type, stored) {
        const id = rowIds.get(stored);
        if (id !== undefined && writable(type).delete(id)) touched.set(id, type);
      },
      deleteAll(...types) {
        for (const type of types) for (const stored of writer.objects(type)) writer.delete(type, stored);
      },
    };

    const result = change(writer);
    if (result instanceof Promise) throw new Error('A write cannot wait for anything.');
    const rows: Row[] = [];
    const remove = [...unread];
    const notices = new Map<TypeName, Changes>();
    for (const [id, type] of touched) {
      const before = tables.get(type)?.get(id);
      const after = draft.get(type)?.get(id);
      if (!before && !after) continue;
      if (after) rows.push(toRow(id, type, after));
      else remove.push(id);
      const notice = notices.get(type) ?? { insertions: 0, modifications: 0, deletions: 0 };
      notice[!before ? 'insertions' : after ? 'modifications' : 'deletions'] += 1;
      notices.set(type, notice);
    }
    if (notices.size === 0) return result;
    await driver.commit({ put: rows, remove }, SCHEMA_VERSION);
    tables = draft;
    for (const [type, notice] of notices) for (const listener of listeners.get(type) ?? []) tell(listener, notice);
    return result;
  }

  return {
    ...readerOf(() => tables),
    write(change) {
      const writing = lastWrite.then(() => run(change));
      lastWrite = writing.catch(() => undefined);
      return writing;
    },
    addListener(type, listener) {
      const all = listeners.get(type) ?? new Set();
      listeners.set(type, all.add(listener));
      return () => void all.delete(listener);
    },
    isClosed: () => isClosed,
    async close() {
      isClosed = true;
      await lastWrite;
      await driver.close();
    },
  };
}

/** A listener that fails must not undo the write. */
function tell(listener: (changes: Changes) => void, changes: Changes): void {
  try {
    listener(changes);
  } catch (error) {
    SendError(error);
  }
}

function readerOf(tables: () => Tables): Pick<Realm, 'objects' | 'first'> {
  const table = <T extends TypeName>(type: T) => (tables().get(type) ?? new Map()) as Map<number, Stored<T>>;
  return {
    objects: (type) => [...table(type).values()],
    first: (type) => table(type).values().next().value,
  };
}

const readers = new Map<TypeName, ReturnType<typeof object>>();

/** Reads an object by the fields of its type, and fills in defaults for those that are missing. */
function read<T extends TypeName>(type: T, fields: object): Stored<T> {
  if (!readers.has(type)) readers.set(type, object(schema[type]));
  return readers.get(type)!.read(fields, type) as Stored<T>;
}

const toRow = (id: number, type: TypeName, stored: object): Row => ({ id, type, json: JSON.stringify(stored) });

function freeze<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  Object.values(value).forEach(freeze);
  return Object.freeze(value);
}
