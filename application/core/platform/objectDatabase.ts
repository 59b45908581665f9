import * as SecureStore from 'expo-secure-store';
import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

import type { Driver, Row } from './objectDatabase.types';

// The database file contains tokens. So it is encrypted, and only this phone's secure store knows the key.
const KEY_NAME = 'DATABASE_KEY';
// The key must also be readable while the phone is locked, because the app may be started in the background.
const keyOptions = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
// On some phones a part of the secure store breaks for good, and takes nothing new either. Their next key stands here.
const spareOptions = { ...keyOptions, keychainService: 'spare' };

/** Milliseconds to wait before each new attempt. */
const PATIENCE = [200, 400, 800];

const readKey = async () =>
  (await SecureStore.getItemAsync(KEY_NAME, spareOptions)) ?? (await SecureStore.getItemAsync(KEY_NAME, keyOptions));

/**
 * Reads the key. Some phones refuse access to their secure store for a moment, mostly right after they were started, so
 * this is tried several times.
 */
async function storedKey(): Promise<string | null> {
  for (const wait of PATIENCE) {
    try {
      return await readKey();
    } catch {
      await new Promise((done) => setTimeout(done, wait));
    }
  }
  return readKey();
}

async function keepNewKey(options: SecureStore.SecureStoreOptions): Promise<string> {
  const source = await openDatabaseAsync(':memory:');
  const random = await source.getFirstAsync<{ key: string }>('SELECT lower(hex(randomblob(32))) AS key');
  await source.closeAsync();
  if (!random) throw new Error('No key for the database could be made.');
  await SecureStore.setItemAsync(KEY_NAME, random.key, options);
  return random.key;
}

/**
 * For a phone that can't open its database although somebody has just signed in. If the secure store takes something new
 * and still has no key to give, it never will: another key takes its place, and the database begins anew. A store that is
 * only busy refuses both, and nothing is lost.
 */
export async function replaceLostKey(): Promise<void> {
  await SecureStore.setItemAsync('DATABASE_KEY_TRIAL', 'works', spareOptions);
  if (!(await readKey().catch(() => null))) await keepNewKey(spareOptions);
}

async function openFile(file: string, key: string): Promise<{ database: SQLiteDatabase; rows: Row[] }> {
  const database = await openDatabaseAsync(file);
  try {
    await database.execAsync(`PRAGMA key = "x'${key}'"`);
    await database.execAsync(
      'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS rows (id INTEGER PRIMARY KEY, type TEXT NOT NULL, json TEXT NOT NULL)',
    );
    return { database, rows: await database.getAllAsync<Row>('SELECT id, type, json FROM rows ORDER BY id') };
  } catch (error) {
    await database.closeAsync();
    throw error;
  }
}

async function openReadable(file: string) {
  const key = (await storedKey()) ?? (await keepNewKey(keyOptions));
  try {
    return await openFile(file, key);
  } catch (error) {
    // The file is damaged, or its key is gone, as after a move to another phone. Nobody will ever read it, so a new one
    // is made.
    if (!/file is not a database|malformed/.test(String(error))) throw error;
    await deleteDatabaseAsync(file);
    return openFile(file, key);
  }
}

export function createDriver(name: string): Driver {
  let database: SQLiteDatabase;
  return {
    async open() {
      const opened = await openReadable(`${name}.db`);
      database = opened.database;
      return opened.rows;
    },
    async commit({ put, remove }, version) {
      await database.withTransactionAsync(async () => {
        const rows = JSON.stringify(put.map(({ id, type, json }) => [id, type, json]));
        await database.runAsync(
          `INSERT OR REPLACE INTO rows
           SELECT json_extract(value, '$[0]'), json_extract(value, '$[1]'), json_extract(value, '$[2]') FROM json_each(?)`,
          rows,
        );
        await database.runAsync(
          'DELETE FROM rows WHERE id IN (SELECT value FROM json_each(?))',
          JSON.stringify(remove),
        );
        await database.execAsync(`PRAGMA user_version = ${version}`);
      });
    },
    async close() {
      await database.closeAsync();
    },
  };
}
