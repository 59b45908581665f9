// Describes the form of data from outside: the back end's records, and those that the phone has stored. `object({ name:
// text })` reads such a record, and fails if it has another form.
import { readAmount } from '@/core/utils/amounts';
import { normalizeString, withoutSpareBlanks } from '@/core/utils/strings';

/**
 * What happens if a value is missing or can't be read: the whole record is refused, the field is left out, or it takes
 * its default.
 */
type Missing = 'refused' | 'absent' | 'default';

export interface Field<Value, M extends Missing = Missing> {
  missing: M;
  /**
   * Returns the value in its proper form, or fails. The error message names the field but never contains the value,
   * which may be personal.
   */
  read(value: unknown, name: string): Value;
}

export type Fields = Record<string, Field<unknown>>;

type KeysWhere<F extends Fields, M extends Missing> = {
  [K in keyof F]: F[K]['missing'] extends M ? K : never;
}[keyof F];
/** The type of what a field returns. */
export type ValueOf<F> = F extends Field<infer Value> ? Value : never;
type Merge<T> = { [K in keyof T]: T[K] };

/** The type of what `object` returns. */
export type ObjectOf<F extends Fields> = Merge<
  { [K in KeysWhere<F, 'refused' | 'default'>]: ValueOf<F[K]> } & { [K in KeysWhere<F, 'absent'>]?: ValueOf<F[K]> }
>;

/** The type of what creates such an object: fields with a default may be missing. */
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

/** Some systems of the operator write the word "null" where they have nothing, others blanks. */
const saysNothing = (written: string) => /^\s*(null|undefined)?\s*$/i.test(written);

// Depending on the record, the back end sends the same value as a text or as a number.
/** A text exactly as it came, so that it can be sent back. If it says nothing, it is empty. */
export const text = plain('a text', (value) => {
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'string') return undefined;
  return saysNothing(value) ? '' : value;
});
/** A text without the blanks at its ends, for kinds and states that the app compares but never sends back. */
export const word = plain('a word', (value) => {
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'string') return undefined;
  return saysNothing(value) ? '' : value.trim();
});
/**
 * A word that the app knows, in the form in which it is compared: some systems of the operator write "VENCIDO" for
 * "Vencido", or leave out accents. An unknown word stays as it is.
 */
export function oneOf(known: Readonly<Record<string, string>>): Field<string, 'refused'> {
  const plainly = (written: string) => normalizeString(withoutSpareBlanks(written));
  return {
    missing: 'refused',
    read(value, name) {
      const given = word.read(value, name);
      return Object.values(known).find((one) => plainly(one) === plainly(given)) ?? given;
    },
  };
}
/**
 * A text or a number exactly as it came, for codes that go back to the back end. Another answer may write the same code
 * otherwise: `isSameCode` of `core/storage` compares them.
 */
export const code = plain('a code', (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined,
);
/** A number, also in the Brazilian form "1.234,5". */
export const number = plain('a number', (value) => {
  if (typeof value !== 'string') return Number.isFinite(value) ? (value as number) : undefined;
  const result = Number(value.includes(',') ? value.replaceAll('.', '').replace(',', '.') : value);
  return value.trim() && Number.isFinite(result) ? result : undefined;
});
/** An amount of money in reais. "1.234" means thousands. */
export const amount = plain('an amount', (value) => {
  const cents = readAmount(value);
  return cents === undefined ? undefined : cents / 100;
});
export const integer = plain('a whole number', (value) => {
  const result = typeof value === 'string' && /^\s*\d+\s*$/.test(value) ? Number(value) : value;
  return Number.isSafeInteger(result) ? (result as number) : undefined;
});
/**
 * Where a record must have a day and there is none, the back end sends "00/00/0000", "0001-01-01", "01/01/1900" or an
 * empty mask.
 */
const orNone = (written: string) =>
  saysNothing(written) || /^(\d\d\/\d\d\/(0|1[0-8]|1900)|[\s/:.-]*$)/.test(written) ? '' : written;
/** A day as "dd/MM/yyyy", also if it came as "yyyy-MM-dd" or with a time. Any other text stays as it is. */
export const day = plain('a day', (value) => {
  if (typeof value !== 'string') return undefined;
  const written = value.trim().replace(/^(\d{4})-(\d{2})-(\d{2}).*$/, '$3/$2/$1');
  return orNone(written.replace(/^(\d{2}\/\d{2}\/\d{4})[T\s].*$/, '$1'));
});
/**
 * A day and a time as "dd/MM/yyyy HH:mm:ss", also if it came as "yyyy-MM-dd HH:mm:ss". Any other text stays as it is.
 */
export const dayAndTime = plain('a day and a time', (value) =>
  typeof value === 'string'
    ? orNone(
        value
          .trim()
          .replace(/^(\d{4})-(\d{2})-(\d{2})(?:[T ]([\d:]+).*)?$/, (_text, year, month, date, time) =>
            [`${date}/${month}/${year}`, time].filter(Boolean).join(' '),
          )
          .replace(/^(\d{2}\/\d{2}\/\d{4})\s+/, '$1 '),
      )
    : undefined,
);
const yes: unknown[] = [true, 'true', 's', 'sim', 1, '1'];
const no: unknown[] = [false, 'false', 'n', 'nao', 0, '0'];
/** A yes or no, which the back end also sends as "S" and "N", as "Sim" and "Não", or as 1 and 0. */
export const flag = plain('true or false', (given) => {
  const value = typeof given === 'string' ? normalizeString(given) : given;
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

/**
 * A list. Items that can't be read are left out. If none can be read, or there is no list at all, reading fails,
 * because an empty list would be a lie. Only `null` means an empty list.
 */
export function list<Value>(of: Field<Value>): Field<Value[], 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      if (value === null) return [];
      if (!Array.isArray(value)) throw new Error(`${name} needs a list, not ${typeof value}.`);
      const items = value.map((item) => tryToRead(of, item, name)).filter((item) => item !== undefined);
      if (items.length === 0 && value.length > 0) throw new Error(`${name} holds nothing that can be read.`);
      return items;
    },
  };
}

/**
 * A list with each item once: some of the operator's systems repeat them. Only what is the same in everything is a
 * repetition: two appointments or bills may share a number.
 */
export function listOfEach<Value>(of: Field<Value>): Field<Value[], 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      const all = list(of).read(value, name);
      const written = all.map((one) => JSON.stringify(one));
      return all.filter((_, at) => written.indexOf(written[at]!) === at);
    },
  };
}

/** A list that the back end leaves out when it is empty. */
export function listOrNone<Value>(of: Field<Value>): Field<Value[], 'default'> {
  return { missing: 'default', read: (value, name) => list(of).read(value ?? null, name) };
}

function recordIn(value: unknown, name: string): Record<string, unknown> {
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw new Error(`${name} needs a record, not ${typeof value}.`);
  return value as Record<string, unknown>;
}

/**
 * Several lists of a record that a screen shows as one. If one of them can't be read, the others are still shown, and
 * `isWhole` is false.
 */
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
        // A field that came as null is kept as undefined: it replaces a value that was known before.
        if (read !== undefined || given[key] === null) result[key] = read;
      }
      return result as ObjectOf<F>;
    },
  };
}

/** A text, or a list with one text for each line. */
export const textOrLines: Field<string | string[], 'refused'> = {
  missing: 'refused',
  read: (value, name) => (Array.isArray(value) ? list(text) : text).read(value, name),
};
