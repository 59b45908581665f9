import * as SecureStore from 'expo-secure-store';
import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

import type { Driver, Row } from './objectDatabase.types';

// The database file contains tokens. So it is encrypted, and only this phone's secure store knows the key.
const KEY_NAME = 'DATABASE_KEY';
// The key must also be readable while the phone is locked, because the app may be started in the background.
const keyOptions = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
// On some phones a part of the secure store breaks for good and takes nothing new either. Their next key stands here.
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

async function databaseKey(isSignIn: boolean): Promise<string> {
  let options = keyOptions;
  try {
    const stored = await storedKey();
    if (stored) return stored;
  } catch (error) {
    if (!isSignIn) throw error;
    options = spareOptions;
  }
  const source = await openDatabaseAsync(':memory:');
  const random = await source.getFirstAsync<{ key: string }>('SELECT lower(hex(randomblob(32))) AS key');
  await source.closeAsync();
  if (!random) throw new Error('No key for the database could be made.');
  await SecureStore.setItemAsync(KEY_NAME, random.key, options);
  return random.key;
}

async function openFile(file: string, key: string): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync(file);
  try {
    await database.execAsync(`PRAGMA key = "x'${key}'"`);
    await database.execAsync(
      'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS rows (id INTEGER PRIMARY KEY, type TEXT NOT NULL, json TEXT NOT NULL)',
    );
    return database;
  } catch (error) {
    await database.closeAsync();
    throw error;
  }
}

async function openReadable(file: string, isSignIn: boolean): Promise<SQLiteDatabase> {
  const key = await databaseKey(isSignIn);
  try {
    return await openFile(file, key);
  } catch (error) {
    // The former key is gone, for example because the phone's secure store was reset. Nobody can read the file any
    // more, so a new one is made.
    if (!String(error).includes('file is not a database')) throw error;
    await deleteDatabaseAsync(file);
    return openFile(file, key);
  }
}

/**
 * `isSignIn`: the member has just signed in, and loses nothing if the key can't be read: the database begins anew. At all
 * other times it may still be readable later.
 */
export function createDriver(name: string, isSignIn = false): Driver {
  let database: SQLiteDatabase;
  return {
    async open() {
      database = await openReadable(`${name}.db`, isSignIn);
      return database.getAllAsync<Row>('SELECT id, type, json FROM rows ORDER BY id');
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
