// Loads the official client in its small form, which works on every platform, once a document is needed.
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

// Otherwise the client would write each failed request to the console, with everything that the member has typed.
setLogLevel('silent');

let opened: Firestore | undefined;

/** The address of a stand-in for the database. Undefined if the real one is used. */
function standIn(): { host: string; ssl: boolean } | undefined {
  if (settings.FIRESTORE_DEBUG_ON === '1') return { host: settings.FIRESTORE_EMULATOR, ssl: false };
  // Without an address of the back end, a browser finds both the back end and the database at the page's own address.
  const page = settings.API_URL_V2 ? undefined : globalThis.location;
  return page && { host: page.host, ssl: page.protocol === 'https:' };
}

function database(): Firestore {
  if (opened) return opened;
  const place = standIn();
  const projectId = settings.FIRESTORE_PROJECT_ID || (place && 'sandbox');
  // With a made-up name, the documents would go to a stranger's database.
  if (!projectId) throw new Error('This build was given no document database.');
  opened = initializeFirestore(initializeApp({ projectId, apiKey: settings.FIRESTORE_API_KEY }), { ...place });
  return opened;
}

// Fails if no answer comes in time. The client itself would wait for any length of time.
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

/** Changes the given fields of a document. If there is no such document, it is created. */
export async function change(name: string, id: string, data: Data): Promise<void> {
  const place = doc(database(), name, id);
  if ((await inTime(getDoc(place))).exists()) await inTime(updateDoc(place, data));
  else await inTime(setDoc(place, data, { merge: true }));
}

export async function remove(name: string, id: string): Promise<void> {
  await inTime(deleteDoc(doc(database(), name, id)));
}
