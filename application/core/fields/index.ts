// The form of what comes from outside: the records of the back end, and those that the phone has stored.
import { readAmount } from '@/core/utils/amounts';

/** What a missing or unreadable value means: the record is refused, the field stays away, or it takes its default. */
type Missing = 'refused' | 'absent' | 'default';

export interface Field<Value, M extends Missing = Missing> {
  missing: M;
  /** Gives the value in the field's form, or fails. The message names the field and never holds the value. */
  read(value: unknown, name: string): Value;
}

export type Fields = Record<string, Field<unknown>>;

type KeysWhere<F extends Fields, M extends Missing> = {
  [K in keyof F]: F[K]['missing'] extends M ? K : never;
}[keyof F];
/** What a field gives. */
export type ValueOf<F> = F extends Field<infer Value> ? Value : never;
type Merge<T> = { [K in keyof T]: T[K] };

/** An object as it is read. */
export type ObjectOf<F extends Fields> = Merge<
  { [K in KeysWhere<F, 'refused' | 'default'>]: ValueOf<F[K]> } & { [K in KeysWhere<F, 'absent'>]?: ValueOf<F[K]> }
>;

/** What it takes to create one. */
export type InputOf<F extends Fields> = Merge<
  { [K in KeysWhere<F, 'refused'>]: ValueOf<F[K]> } & {
    [K in KeysWhere<F, 'absent' | 'default'>]?: ValueOf<F[K]> | null;
  }
>;

function plain<Value>(type: string, read: (value: unknown) => Value | undefined): Field<Value, 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      const result = read(value);
      if (result === undefined)
        throw new Error(`${name} needs ${type}, not ${value === null ? 'null' : typeof value}.`);
      return result;
    },
  };
}

// The back end sends some values now as text and now as a number.
/** As it came: it may go back. One of blanks alone is empty: a name of one blank is no name. */
export const text = plain('a text', (value) => {
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'string') return undefined;
  return value.trim() && value;
});
/** For what the app compares and never sends back, such as kinds and states: some columns are filled up with blanks. */
export const word = plain('a word', (value) => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value.trim() : undefined;
});
/** For what goes back to the back end just as it came. */
export const code = plain('a code', (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined,
);
/** Also as Brazilians write it: "1.234,5". */
export const number = plain('a number', (value) => {
  if (typeof value !== 'string') return Number.isFinite(value) ? (value as number) : undefined;
  const result = Number(value.includes(',') ? value.replaceAll('.', '').replace(',', '.') : value);
  return value.trim() && Number.isFinite(result) ? result : undefined;
});
/** Money, in reais. "1.234" are thousands. */
export const amount = plain('an amount', (value) => {
  const cents = readAmount(value);
  return cents === undefined ? undefined : cents / 100;
});
export const integer = plain('a whole number', (value) => {
  const result = typeof value === 'string' && /^\s*\d+\s*$/.test(value) ? Number(value) : value;
  return Number.isSafeInteger(result) ? (result as number) : undefined;
});
/** For no day, records that must have one hold "00/00/0000", "0001-01-01" or "01/01/1900". */
const orNone = (written: string) => (/^\d\d\/\d\d\/(0|1[0-8]|1900)/.test(written) ? '' : written);
/** "dd/MM/yyyy", where the back end now and then has "yyyy-MM-dd" and a time; other texts are for whoever shows them. */
export const day = plain('a day', (value) =>
  typeof value === 'string' ? orNone(value.trim().replace(/^(\d{4})-(\d{2})-(\d{2}).*$/, '$3/$2/$1')) : undefined,
);
/** The same with the time behind it: "dd/MM/yyyy HH:mm:ss". */
export const dayAndTime = plain('a day and a time', (value) =>
  typeof value === 'string'
    ? orNone(
        value
          .trim()
          .replace(/^(\d{4})-(\d{2})-(\d{2})(?:[T ]([\d:]+).*)?$/, (_text, year, month, date, time) =>
            [`${date}/${month}/${year}`, time].filter(Boolean).join(' '),
          ),
      )
    : undefined,
);
const yes: unknown[] = [true, 'true', 'S', 1, '1'];
const no: unknown[] = [false, 'false', 'N', 0, '0'];
/** Some come as a letter or a number. */
export const flag = plain('true or false', (given) => {
  const value = typeof given === 'string' ? given.trim() : given;
  return yes.includes(value) || (no.includes(value) ? false : undefined);
});

function tryToRead<Value>(field: Field<Value>, value: unknown, name: string): Value | undefined {
  if (value === undefined || value === null) return undefined;
  try {
    return field.read(value, name);
  } catch {
    return undefined;
  }
}

export function optional<Value>(field: Field<Value>): Field<Value | undefined, 'absent'> {
  return { missing: 'absent', read: (value, name) => tryToRead(field, value, name) };
}

export function withDefault<Value>(field: Field<Value>, value: Value): Field<Value, 'default'> {
  return { missing: 'default', read: (given, name) => tryToRead(field, given, name) ?? value };
}

const shortened = new WeakSet<readonly unknown[]>();
/** Whether all that came could be read: who is missing in a list that is not whole may still be there. */
export const isWholeList = (read: readonly unknown[]): boolean => !shortened.has(read);

/** Items that cannot be read are left out. When that leaves none, or there is no list, it fails: nobody may take it for an empty one. `null` is. */
export function list<Value>(of: Field<Value>): Field<Value[], 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      if (value === null) return [];
      if (!Array.isArray(value)) throw new Error(`${name} needs a list, not ${typeof value}.`);
      const items = value.map((item) => tryToRead(of, item, name)).filter((item) => item !== undefined);
      if (items.length === 0 && value.length > 0) throw new Error(`${name} holds nothing that can be read.`);
      if (items.length < value.length) shortened.add(items);
      return items;
    },
  };
}

/** The same where the back end leaves out a list that is empty. */
export function listOrNone<Value>(of: Field<Value>): Field<Value[], 'default'> {
  return { missing: 'default', read: (value, name) => list(of).read(value ?? null, name) };
}

function recordIn(value: unknown, name: string): Record<string, unknown> {
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw new Error(`${name} needs a record, not ${typeof value}.`);
  return value as Record<string, unknown>;
}

/** Lists that are shown as one: one that cannot be read takes no other down, but then they are not `isWhole`. */
export function shownAsOne<F extends Record<string, Field<unknown[]>>>(
  fields: F,
): Field<{ [K in keyof F]: ValueOf<F[K]> } & { isWhole: boolean }, 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      const given = recordIn(value, name);
      let isWhole = true;
      const read = Object.entries(fields).map(([key, field]) => {
        try {
          return [key, field.read(given[key], `${name}.${key}`)];
        } catch {
          isWhole = false;
          return [key, []];
        }
      });
      return { ...Object.fromEntries(read), isWhole };
    },
  };
}

export function object<F extends Fields>(fields: F): Field<ObjectOf<F>, 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      const given = recordIn(value, name);
      const result: Record<string, unknown> = {};
      for (const [key, field] of Object.entries(fields)) {
        const read = field.read(given[key], `${name}.${key}`);
        // A field that is told to be empty takes the place of what was known before.
        if (read !== undefined || given[key] === null) result[key] = read;
      }
      return result as ObjectOf<F>;
    },
  };
}

/** One text, or one line each. */
export const textOrLines: Field<string | string[], 'refused'> = {
  missing: 'refused',
  read: (value, name) => (Array.isArray(value) ? list(text) : text).read(value, name),
};
