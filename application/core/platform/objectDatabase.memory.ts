import type { Driver, Row } from './objectDatabase.types';

// A database for tests. Its "files" are still there after they have been closed, as on a disk.
const files = new Map<string, { version: number; rows: Map<number, Row> }>();

export function createDriver(name: string): Driver {
  const file = files.get(name) ?? { version: 0, rows: new Map<number, Row>() };
  files.set(name, file);
  return {
    async open() {
      return { version: file.version, rows: [...file.rows.values()].sort((one, other) => one.id - other.id) };
    },
    async commit({ put, remove }, version) {
      for (const row of put) file.rows.set(row.id, row);
      for (const id of remove) file.rows.delete(id);
      file.version = version;
    },
    async close() {},
  };
}
