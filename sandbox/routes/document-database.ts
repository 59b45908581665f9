// The remote document database, as far as its official client asks for it.
import type { Call } from '../frame/route';
import { answer, area, kept, text } from '../frame/route';
import type { State } from '../frame/state';

/**
 * `fields` keeps the database's own notation, in which a value is wrapped in its type, as in `{
 * url: { stringValue: '...' } }`.
 */
interface Stored {
  name: string;
  fields: Record<string, unknown>;
  createTime: string;
  updateTime: string;
}

/**
 * One step of a commit, with either `update` or `delete`. `currentDocument.exists` is a condition
 * on the document before the commit.
 */
interface Write {
  update?: { name: string; fields?: Record<string, unknown> };
  updateMask?: { fieldPaths?: string[] };
  currentDocument?: { exists?: boolean };
  delete?: string;
}

/** What the operator has written there. */
function link(id: string, page: string): [name: string, stored: Stored] {
  // The full path serves as the document's name and as its key in the map, so lookups need the
  // whole path and not just the id.
  const name = `projects/sandbox/databases/(default)/documents/links/${id}`;
  const time = new Date().toISOString();
  return [name, { name, fields: { url: { stringValue: page } }, createTime: time, updateTime: time }];
}

/**
 * Starts with the two links; commits then change this same map.
 */
const documents = kept(
  (_: State) =>
    new Map([
      link('reimbursement', 'https://selvan.example/perguntas-frequentes'),
      link('online-chat', 'https://selvan.example/atendimento-online'),
    ]),
);

/**
 * The collection is the last part but one of the path: `.../documents/links/online-chat` belongs
 * to `links`.
 */
const inCollection = (state: State, name: string) =>
  [...documents(state).values()].filter((stored) => stored.name.split('/').at(-2) === name);

function failure(code: number, status: string, message: string) {
  return answer(code, { error: { code, status, message } });
}

/**
 * Goes through the writes twice, first for their conditions and then to apply them. Merging the
 * loops would leave earlier writes in place when a later condition fails.
 */
function commit({ state, body }: Call) {
  const all = documents(state);
  const writes = (body.writes ?? []) as Write[];
  const now = new Date().toISOString();
  // All of them or none.
  for (const { update, delete: removed, currentDocument } of writes) {
    const name = update?.name ?? removed ?? '';
    // Passes a write that sets no condition or whose condition holds. What remains is a document
    // expected but absent, or present but expected not to be. Conditions see the state before the
    // commit, not the effect of earlier writes in it.
    if (currentDocument?.exists === undefined || currentDocument.exists === all.has(name)) continue;
    return currentDocument.exists
      ? failure(404, 'NOT_FOUND', `No document to update: ${name}`)
      : failure(409, 'ALREADY_EXISTS', `Document already exists: ${name}`);
  }
  for (const { update, updateMask, delete: removed } of writes) {
    if (removed) all.delete(removed);
    if (!update) continue;
    const former = all.get(update.name);
    // With a mask the former fields are the base and just the named ones change; without one the
    // new fields replace the document.
    const fields = updateMask ? { ...former?.fields } : {};
    // A field that the mask names but the update lacks is removed: former `a` and `b`, mask `a, b`
    // and an update with `a` alone leave just `a`.
    for (const field of updateMask?.fieldPaths ?? Object.keys(update.fields ?? {})) {
      const value = update.fields?.[field];
      if (value === undefined) delete fields[field];
      else fields[field] = value;
    }
    // A rewritten document keeps its first `createTime`.
    all.set(update.name, { name: update.name, fields, createTime: former?.createTime ?? now, updateTime: now });
  }
  return { writeResults: writes.map(() => ({ updateTime: now })), commitTime: now };
}

/** The value inside the database's own notation, as tests like to read it. */
function plain(value: unknown): unknown {
  // A value has one key, its type, with the content under it. The defaults let an empty object
  // come out as undefined instead of throwing.
  const [[kind = '', inner] = []] = Object.entries(value as Record<string, unknown>);
  // Whole numbers travel as text in this notation, so '5' has to become 5.
  if (kind === 'integerValue') return Number(inner);
  if (kind === 'mapValue') return plainFields((inner as { fields?: Record<string, unknown> }).fields);
  if (kind === 'arrayValue') return ((inner as { values?: unknown[] }).values ?? []).map(plain);
  return inner;
}
/**
 * Calls `plain` for each field, and `plain` calls back for maps, so nesting of any depth is
 * unwrapped.
 */
const plainFields = (fields: Record<string, unknown> = {}) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, plain(value)]));

const root = '/v1/projects/:project/databases/:database/documents' as const;

export default area({
  open: {
    [`POST ${root}:batchGet`]: ({ state, body }: Call) =>
      ((body.documents ?? []) as string[]).map((name) => {
        // Answers keep the order of the names asked for, and an absent document is reported as
        // `missing` instead of failing the whole call.
        const found = documents(state).get(name);
        return { ...(found ? { found } : { missing: name }), readTime: new Date().toISOString() };
      }),
    [`POST ${root}:commit`]: commit,
    [`POST ${root}:runQuery`]: ({ state, body }: Call) => {
      const { from = [] } = (body.structuredQuery ?? {}) as { from?: { collectionId?: string }[] };
      const found = inCollection(state, text(from[0]?.collectionId));
      const readTime = new Date().toISOString();
      // A query without matches still answers with one entry, which carries the read time and no
      // document.
      return found.length > 0 ? found.map((document) => ({ document, readTime })) : [{ readTime }];
    },
    'GET /sandbox/documents/:collection': ({ state, params }) =>
      inCollection(state, params.collection ?? '').map(({ name, fields }) => ({
        id: name.split('/').at(-1),
        ...plainFields(fields),
      })),
  },
});
