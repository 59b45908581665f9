// The official client in its small form, which every platform speaks alike. Loaded when a document is first needed.
import { initializeApp } from 'firebase/app';
import {
  addDoc,
  collection,
  deleteDoc,
  doc,
  getDoc,
  getDocs,
  initializeFirestore,
  setDoc,
  setLogLevel,
  updateDoc,
  type DocumentSnapshot,
  type Firestore,
} from 'firebase/firestore/lite';

import { settings } from '@/core/settings';

import type { Data, DocumentRecord } from './types';

// It would write each failed request to the console, with all that the member typed.
setLogLevel('silent');

let opened: Firestore | undefined;

/** Where the database is, when it is not the real one. */
function standIn(): { host: string; ssl: boolean } | undefined {
  if (settings.FIRESTORE_DEBUG_ON === '1') return { host: settings.FIRESTORE_EMULATOR, ssl: false };
  // A browser build without an address of its back end finds both at the page's own.
  const page = settings.API_URL_V2 ? undefined : globalThis.location;
  return page && { host: page.host, ssl: page.protocol === 'https:' };
}

function database(): Firestore {
  if (opened) return opened;
  const place = standIn();
  const projectId = settings.FIRESTORE_PROJECT_ID || (place && 'sandbox');
  // Any other name would be a stranger's database.
  if (!projectId) throw new Error('This build was given no document database.');
  opened = initializeFirestore(initializeApp({ projectId, apiKey: settings.FIRESTORE_API_KEY }), { ...place });
  return opened;
}

// The client itself waits for an answer as long as it takes.
function inTime<Result>(work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('The document database did not answer.')), settings.HTTP_TIMEOUT);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

const toRecord = (found: DocumentSnapshot): DocumentRecord => ({ id: found.id, ...found.data() });

export async function list(name: string): Promise<DocumentRecord[]> {
  return (await inTime(getDocs(collection(database(), name)))).docs.map(toRecord);
}

export async function read(name: string, id: string): Promise<DocumentRecord | undefined> {
  const found = await inTime(getDoc(doc(database(), name, id)));
  return found.exists() ? toRecord(found) : undefined;
}

export async function add(name: string, data: Data): Promise<void> {
  await inTime(addDoc(collection(database(), name), data));
}

export async function write(name: string, id: string, data: Data): Promise<void> {
  await inTime(setDoc(doc(database(), name, id), data));
}

/** Changes the given fields; makes the document when there is none. */
export async function change(name: string, id: string, data: Data): Promise<void> {
  const place = doc(database(), name, id);
  if ((await inTime(getDoc(place))).exists()) await inTime(updateDoc(place, data));
  else await inTime(setDoc(place, data, { merge: true }));
}

export async function remove(name: string, id: string): Promise<void> {
  await inTime(deleteDoc(doc(database(), name, id)));
}
