import type { Driver, Row } from './objectDatabase.types';

function result<Value>(request: IDBRequest<Value>): Promise<Value> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function end(transaction: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
}

/**
 * Lets only the page that was opened last write to the database. Each open page holds all stored data in memory, so two
 * pages that write could mix the data of two members. An earlier page shows a notice instead of the app, and neither
 * asks for anything nor stores anything any more. Returns the function that lets other pages write.
 */
function becomeOnlyWriter(name: string, onLost: () => void): () => void {
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  globalThis.navigator?.locks?.request(name, { steal: true }, () => held).catch(onLost);
  return release;
}

/** Browsers encrypt nothing, so there is no key to lose. */
export const replaceLostKey = async (): Promise<void> => undefined;

export function createDriver(name: string): Driver {
  let database: IDBDatabase;
  let release = () => {};
  return {
    async open() {
      const opening = indexedDB.open(name, 1);
      opening.onupgradeneeded = () => {
        opening.result.createObjectStore('rows', { keyPath: 'id' });
        opening.result.createObjectStore('meta');
      };
      database = await result(opening);
      release = becomeOnlyWriter(name, () => {
        database.close();
        document.body.hidden = true;
        location.replace('/open-elsewhere.html');
      });
      return result<Row[]>(database.transaction('rows').objectStore('rows').getAll());
    },
    async commit({ put, remove }, version) {
      const transaction = database.transaction(['rows', 'meta'], 'readwrite');
      const rows = transaction.objectStore('rows');
      for (const row of put) rows.put(row);
      for (const id of remove) rows.delete(id);
      transaction.objectStore('meta').put(version, 'version');
      await end(transaction);
    },
    async close() {
      release();
      database.close();
    },
  };
}
