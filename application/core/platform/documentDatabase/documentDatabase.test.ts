/** @jest-environment node */
import { createServer, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { settings } from '@/core/settings';

import { createSandbox } from '../../../../sandbox/server';
import * as access from '.';

const documents = access.useFirestore();
let server: Server;

/** The test runner's own fetch answers nothing. */
const fetchByNode = (url: string, { method, headers, body }: { method: string; headers: object; body: string }) =>
  new Promise((resolve, reject) => {
    const sent = request(url, { method, headers: { ...headers }, agent: false }, async (answer) => {
      const text = (await answer.toArray()).join('');
      const status = answer.statusCode ?? 0;
      resolve({ ok: status < 400, status, json: async () => JSON.parse(text) });
    });
    sent.on('error', reject);
    sent.end(body);
  });

beforeAll(async () => {
  globalThis.fetch = fetchByNode as unknown as typeof fetch;
  server = createServer(createSandbox());
  await new Promise<void>((done) => void server.listen(0, '127.0.0.1', done));
  settings.FIRESTORE_DEBUG_ON = '1';
  settings.FIRESTORE_EMULATOR = `127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => new Promise((done) => void server.close(done)));
beforeEach(() => (globalThis.__recorded = []));

test('a document is written, read, changed and removed', async () => {
  expect(await documents.getCollectionDocuments('reviews')).toEqual([]);
  expect(await documents.getDocument('reviews', 'a')).toBeUndefined();

  const timestamp = new Date('2026-03-10T12:00:00Z');
  await documents.createDocumentWithId('reviews', 'a', { status: 'Not started', old: true });
  expect(await documents.createDocumentWithId('reviews', 'a', { status: 'Not started', timestamp })).toEqual({
    success: true,
  });
  await documents.updateDocument('reviews', 'a', { status: 'Partial', reviewScore: 4 });
  expect(await documents.getDocument('reviews', 'a')).toEqual({
    id: 'a',
    status: 'Partial',
    reviewScore: 4,
    timestamp: expect.objectContaining({ seconds: timestamp.getTime() / 1000 }),
  });

  expect(await documents.updateDocument('reviews', 'b', { id: 'own' })).toEqual({ success: true });
  await documents.createDocument('reviews', { message: 'oi' });
  const all = await documents.getCollectionDocuments('reviews');
  expect(all?.map(({ id }) => id)).toEqual(['a', 'own', expect.stringMatching(/^\w{20}$/)]);
  await documents.deleteDocument('reviews', 'a');
  expect(await documents.getDocument('reviews', 'a')).toBeUndefined();
  expect(globalThis.__recorded).toEqual([]);
});

test('each failure is reported, and told as its caller expects', async () => {
  const refused = { message: undefined };
  await expect(documents.createDocument('reviews', refused)).rejects.toThrow('Unsupported field value');
  await expect(documents.updateDocument('reviews', 'a', refused)).rejects.toThrow('Unsupported field value');
  expect(await documents.createDocumentWithId('reviews', 'a', refused)).toEqual({
    success: false,
    error: expect.any(Error),
  });
  expect(await documents.getDocument('', '')).toBeUndefined();
  expect(globalThis.__recorded).toHaveLength(4);
});
