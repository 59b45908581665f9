/** What a missing value means: it is refused, the field stays away, or the field takes its default. */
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
type ValueOf<F> = F extends Field<infer Value> ? Value : never;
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

// The back end sends some codes now as text and now as a number.
export const text = plain('a text', (value) => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
});
export const integer = plain('a whole number', (value) =>
  Number.isSafeInteger(value) ? (value as number) : undefined,
);
export const flag = plain('true or false', (value) => (typeof value === 'boolean' ? value : undefined));

export function optional<Value>(field: Field<Value>): Field<Value, 'absent'> {
  return { ...field, missing: 'absent' };
}

export function withDefault<Value>(field: Field<Value>, value: Value): Field<Value, 'default'> {
  return {
    missing: 'default',
    read: (given, name) => field.read(given ?? value, name),
  };
}

export function list<Value>(of: Field<Value>): Field<Value[], 'default'> {
  return withDefault(
    plain('a list', (value) =>
      Array.isArray(value) ? value.map((item, at) => of.read(item, `item ${at}`)) : undefined,
    ),
    [],
  );
}

export function object<F extends Fields>(fields: F): Field<ObjectOf<F>, 'refused'> {
  return {
    missing: 'refused',
    read(value, name) {
      if (typeof value !== 'object' || value === null) throw new Error(`${name} needs a record, not ${typeof value}.`);
      const given = value as Record<string, unknown>;
      const result: Record<string, unknown> = {};
      for (const [key, field] of Object.entries(fields)) {
        const isMissing = given[key] === undefined || given[key] === null;
        if (!isMissing || field.missing !== 'absent') result[key] = field.read(given[key], `${name}.${key}`);
      }
      return result as ObjectOf<F>;
    },
  };
}
