import 'fake-indexeddb/auto';

import type { Database } from 'node-sqlite3-wasm';

import { createDriver as createMemoryDriver } from '@/core/platform/objectDatabase.memory';
import type { Driver } from '@/core/platform/objectDatabase.types';
import { createDriver as createBrowserDriver } from '@/core/platform/objectDatabase.web';

import { openRealm } from './openRealm';
import type { TypeName } from './schema';

// The phone's driver runs its own SQL, over a SQLite made for Node.
const mockSecrets = new Map<string, string>();
const mockRefusals: string[] = [];
const mockBroken = new Set<string>();
const mockPlace = (key: string, { keychainService = 'app' }) => {
  const refusal = mockBroken.has(keychainService) ? 'broken' : mockRefusals.pop();
  if (refusal) throw new Error(refusal);
  return `${keychainService} ${key}`;
};
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string, options: object) => mockSecrets.get(mockPlace(key, options)) ?? null,
  setItemAsync: async (key: string, value: string, options: object) =>
    void mockSecrets.set(mockPlace(key, options), value),
}));
const mockFiles = new Map<string, Database>();
const mockKeys = new Map<string, string>();
const mockDamaged = new Set<string>();
jest.mock('expo-sqlite', () => {
  const { Database: Sqlite } = jest.requireActual<typeof import('node-sqlite3-wasm')>('node-sqlite3-wasm');
  return {
    deleteDatabaseAsync: async (name: string) =>
      [mockFiles, mockKeys, mockDamaged].forEach((about) => about.delete(name)),
    openDatabaseAsync: async (name: string) => {
      const file = mockFiles.get(name) ?? new Sqlite(':memory:');
      mockFiles.set(name, file);
      const database = {
        execAsync: async (sql: string) => {
          if (!sql.includes('key')) return void file.exec(sql);
          // A file can only be read with the key that it was made with.
          if ((mockKeys.get(name) ?? sql) !== sql) throw new Error('Error code 26: file is not a database');
          mockKeys.set(name, sql);
        },
        getFirstAsync: async (sql: string) => file.get(sql),
        getAllAsync: async (sql: string) => {
          if (mockDamaged.has(name)) throw new Error('Error code 11: database disk image is malformed');
          return file.all(sql);
        },
        runAsync: async (sql: string, ...values: string[]) => file.run(sql, values),
        withTransactionAsync: async (work: () => Promise<void>) => {
          file.exec('BEGIN');
          try {
            await work();
            file.exec('COMMIT');
          } catch (error) {
            file.exec('ROLLBACK');
            throw error;
          }
        },
        closeAsync: async () => undefined,
      };
      return database;
    },
  };
});
const { createDriver: createPhoneDriver, replaceLostKey } = jest.requireActual<
  typeof import('@/core/platform/objectDatabase')
>('@/core/platform/objectDatabase');

describe.each<[string, (name: string) => Driver]>([
  ['memory', createMemoryDriver],
  ['browser', createBrowserDriver],
  ['phone', createPhoneDriver],
])('the database on %s', (_, createDriver) => {
  test('keeps objects and their order over a restart', async () => {
    const first = await openRealm(createDriver('order'));
    await first.write((writer) => {
      for (const nuContrato of ['10', '9', "8' OR '1'='1", '7']) writer.create('Plan', { nuContrato });
    });
    await first.write((writer) => {
      const [ten, nine] = writer.objects('Plan');
      writer.delete('Plan', nine!);
      writer.update('Plan', ten!, { nmPlano: 'Ouro', selected: true });
      writer.create('Plan', { nuContrato: '9' });
    });
    await first.close();

    const second = await openRealm(createDriver('order'));
    expect(second.objects('Plan').map(({ nuContrato }) => nuContrato)).toEqual(['10', "8' OR '1'='1", '7', '9']);
    expect(second.first('Plan')).toEqual({ nuContrato: '10', nmPlano: 'Ouro', beneficiariesCount: 0, selected: true });
    await second.close();
  });

  test('keeps all that can be read of what another version or a fault has left, and deletes the rest', async () => {
    globalThis.__recorded = [];
    const driver = createDriver('versions');
    await driver.open();
    const put = [
      { id: 1, type: 'Token', json: '{"token":"kept","fieldOfANewerVersion":1}' },
      { id: 2, type: 'TypeMenu', json: '{"formerField":1}' },
      { id: 3, type: 'Plan', json: '{"nuContrato":"1","dtCancelamento":"null","selected":true}' },
      { id: 4, type: 'AccountData', json: '{"id":1,"cdPessoa":"without the user code"}' },
      { id: 5, type: 'FormerType', json: '{}' },
      { id: 6, type: 'Location', json: '{"city":"Forta' },
    ];
    await driver.commit({ put, remove: [] }, 35);
    await driver.close();

    const realm = await openRealm(createDriver('versions'));
    expect(realm.objects('Token')).toEqual([{ token: 'kept' }]);
    expect(realm.objects('TypeMenu')).toEqual([{ typeMenu: 8 }]);
    expect(realm.first('Plan')).toMatchObject({ nuContrato: '1', dtCancelamento: '', selected: true });
    expect([...realm.objects('AccountData'), ...realm.objects('Location')]).toEqual([]);
    expect(globalThis.__recorded).toMatchObject([
      { details: 'AccountData.cdUsuario needs a text, not undefined.' },
      { details: 'A stored Location is broken.' },
    ]);
    await realm.write((writer) => writer.save('AccountData', { id: 1, cdPessoa: '7', cdUsuario: 'U7' }));
    await realm.close();
    const types = (await createDriver('versions').open()).map(({ type }) => type);
    expect(types).toEqual(['Token', 'TypeMenu', 'Plan', 'AccountData']);
  });
});

describe('a write', () => {
  const open = (name: string) => openRealm(createMemoryDriver(name));

  test('over several types happens whole or not at all, in memory too', async () => {
    const driver = createMemoryDriver('whole');
    const realm = await openRealm(driver);
    await realm.write((writer) => {
      writer.create('AccessToken', { accessToken: 'former' });
      writer.create('RefreshToken', { refreshToken: 'former' });
    });
    const heard = jest.fn();
    realm.addListener('AccessToken', heard);
    const replace = () =>
      realm.write((writer) => {
        writer.save('AccessToken', { accessToken: 'new' });
        writer.save('RefreshToken', { refreshToken: undefined as unknown as string });
      });
    await expect(replace()).rejects.toThrow('RefreshToken.refreshToken needs a text');

    jest.spyOn(driver, 'commit').mockRejectedValueOnce(new Error('disk full'));
    await expect(realm.write((writer) => writer.deleteAll('AccessToken', 'RefreshToken'))).rejects.toThrow('disk full');

    expect(realm.first('AccessToken')).toEqual({ accessToken: 'former' });
    expect(realm.first('RefreshToken')).toEqual({ refreshToken: 'former' });
    expect(heard).not.toHaveBeenCalled();
    await realm.write((writer) => writer.deleteAll('AccessToken'));
    expect(realm.objects('AccessToken')).toEqual([]);
  });

  test('tells listeners of deletions and changes apart, before it is over', async () => {
    const realm = await open('notices');
    const heard: unknown[] = [];
    realm.addListener('Token', (changes) => heard.push(changes));
    const stop = realm.addListener('Token', () => heard.push('stopped'));
    stop();
    const write = (change: Parameters<typeof realm.write>[0]) => realm.write(change).then(() => heard.push('over'));
    await write((writer) => writer.save('Token', { token: 'one' }));
    await write((writer) => writer.save('Token', { token: 'two' }));
    await write((writer) => (writer.deleteAll('Token'), writer.create('Token', { token: 'three' })));
    await write((writer) => writer.save('TypeMenu', {}));
    expect(heard).toEqual([
      { insertions: 1, modifications: 0, deletions: 0 },
      'over',
      { insertions: 0, modifications: 1, deletions: 0 },
      'over',
      { insertions: 1, modifications: 0, deletions: 1 },
      'over',
      'over',
    ]);
  });

  test('never changes what was read before, and nobody else can change what is stored', async () => {
    const realm = await open('frozen');
    await realm.write((writer) => writer.create('BeneficiaryDetail', { id: 1, flPad: true }));
    const before = realm.first('BeneficiaryDetail')!;
    expect(before.accesses).toMatchObject({ odonto: false, ppoProduct: false });
    expect(Object.keys(before.accesses)).toHaveLength(9);
    expect(Object.isFrozen(before.accesses)).toBe(true);
    await realm.write((writer) => writer.update('BeneficiaryDetail', before, { flPad: undefined, flAlbenira: true }));
    expect(before.flPad).toBe(true);
    expect(realm.first('BeneficiaryDetail')).toEqual({ id: 1, flAlbenira: true, accesses: before.accesses });
  });

  test('refuses a second object with the same primary key', async () => {
    const realm = await open('keys');
    await realm.write((writer) => writer.create('Plan', { nuContrato: '1' }));
    await expect(realm.write((writer) => writer.create('Plan', { nuContrato: '1' }))).rejects.toThrow('already');
  });
});

test('what the first version has stored of a member is still read', async () => {
  // If this fails, a field was added that those rows lack: it has to be optional or get a default.
  const stored = {
    Token: { token: 'login' },
    AccessToken: { accessToken: 'access' },
    RefreshToken: { refreshToken: 'refresh' },
    AccountData: { id: 1, cdPessoa: '7', cdUsuario: 'U7' },
    Beneficiary: { id: 1, selected: true },
    Plan: { beneficiariesCount: 1, selected: true },
    BeneficiaryDetail: { id: 1, accesses: {} },
    userCardOffline: { id: 1, beneficiaries: [{ cards: [{}] }] },
    Location: { state: 'Ceará', uf: 'CE', city: 'Fortaleza' },
    Onboarding: { onboarding: 1 },
    FirstAccess: { firstAccess: 1 },
    FingerPrint: { FingerPrint: true },
    TypeMenu: { typeMenu: 8 },
  };
  const put = Object.entries(stored).map(([type, fields], id) => ({ id, type, json: JSON.stringify(fields) }));
  await createMemoryDriver('first').commit({ put, remove: [] }, 34);
  const realm = await openRealm(createMemoryDriver('first'));
  for (const [type, fields] of Object.entries(stored)) expect(realm.first(type as TypeName)).toMatchObject(fields);
});

describe('the key of a phone', () => {
  beforeEach(() => {
    jest.spyOn(globalThis, 'setTimeout').mockImplementation((done) => (done(), 0 as never));
  });
  const signIn = async (name: string, token: string) => {
    const realm = await openRealm(createPhoneDriver(name));
    await realm.write((writer) => writer.save('Token', { token }));
    await realm.close();
  };
  const storedToken = async (name: string) => (await openRealm(createPhoneDriver(name))).first('Token')?.token;

  test('is waited for while the secure store is busy', async () => {
    await signIn('busy', 'kept');
    mockRefusals.push('busy', 'busy', 'busy');
    expect(await storedToken('busy')).toBe('kept');
  });

  test('that is lost leaves an empty database, and so does a damaged file', async () => {
    await signIn('lost', 'unreadable');
    mockSecrets.clear();
    expect(await storedToken('lost')).toBeUndefined();
    await signIn('lost', 'damaged');
    mockDamaged.add('lost.db');
    expect(await storedToken('lost')).toBeUndefined();
    await signIn('lost', 'new');
    expect(await storedToken('lost')).toBe('new');
  });

  test('is replaced once somebody has signed in, and only if the secure store works without it', async () => {
    await signIn('broken', 'former');
    mockBroken.add('app').add('spare');
    await expect(storedToken('broken')).rejects.toThrow('broken');
    await expect(replaceLostKey()).rejects.toThrow('broken');
    mockBroken.clear();
    await replaceLostKey();
    expect(await storedToken('broken')).toBe('former');

    mockBroken.add('app');
    await expect(storedToken('broken')).rejects.toThrow('broken');
    await replaceLostKey();
    await signIn('broken', 'new');
    expect(await storedToken('broken')).toBe('new');
    mockBroken.clear();
    expect(await storedToken('broken')).toBe('new');

    mockSecrets.clear();
    mockBroken.add('app');
    await expect(storedToken('broken')).rejects.toThrow('broken');
    await replaceLostKey();
    await signIn('broken', 'first');
    expect(await storedToken('broken')).toBe('first');
  });
});
