import type { Driver, Row } from './objectDatabase.types';

// A database for tests. Its "files" are still there after they have been closed, as on a disk.
const files = new Map<string, Map<number, Row>>();

export const replaceLostKey = async (): Promise<void> => undefined;

export function createDriver(name: string): Driver {
  const file = files.get(name) ?? new Map<number, Row>();
  files.set(name, file);
  return {
    async open() {
      return [...file.values()].sort((one, other) => one.id - other.id);
    },
    async commit({ put, remove }) {
      for (const row of put) file.set(row.id, row);
      for (const id of remove) file.delete(id);
    },
    async close() {},
  };
}
