import { useMemo } from 'react';

import { getRealm, type Input, type Stored, type TypeName } from '@/core/database';
import { useRequestState } from '@/core/query';
import { SendError } from '@/core/reporting';
import { convertRealmToObject } from '@/core/storage';

interface Operations {
  /** Plain copies of what is stored; nothing when nothing is. */
  getCachedValues<T extends TypeName>(type: T, options: { collection: 'first' }): Promise<Stored<T> | undefined>;
  getCachedValues<T extends TypeName>(type: T, options?: { collection?: 'all' }): Promise<Stored<T>[] | undefined>;
  /** Adds an object. Those already stored stay as they are, and readers of the first go on seeing the older one. */
  saveCachedValues<T extends TypeName>(type: T, fields: Input<T>): Promise<void>;
  removeObject(type: TypeName): Promise<true | undefined>;
  /** Removes what it can: a type that fails does not stop the others. */
  removeMultiObject(types: TypeName[]): Promise<true>;
}

/** Small records of the device's database: flags, seen screens, settings. */
export function useCachedValues() {
  const [requestState, follow] = useRequestState();

  const operations = useMemo(() => {
    const remove = async (type: TypeName) => (await getRealm()).write((writer) => writer.deleteAll(type));

    return {
      getCachedValues: (type: TypeName, { collection = 'all' } = {}) =>
        follow(async () => {
          const stored = (await getRealm()).objects(type);
          if (stored.length === 0) return undefined;
          return convertRealmToObject(collection === 'first' ? stored[0] : stored);
        }),
      saveCachedValues: (type, fields) =>
        follow(async () => void (await (await getRealm()).write((writer) => writer.create(type, fields)))),
      removeObject: (type) =>
        follow(() => remove(type)).then(
          () => true as const,
          (error) => void SendError(error),
        ),
      removeMultiObject: async (types) => {
        await getRealm();
        for (const type of types) await remove(type).catch(SendError);
        return true as const;
      },
    } as Operations;
  }, [follow]);

  return { requestState, ...operations };
}
