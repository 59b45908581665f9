import { integer, list, object, withDefault, type Field } from '@/core/fields';
import { readAnswer, type HttpResponse } from '@/core/http';
import type { Page } from '@/core/query';

/** A page of a list, which stands in `content` under a name of its own; an empty one for the statuses that say so. */
export function readPage<Item>(answer: HttpResponse, name: string, item: Field<Item>, none?: number[]): Page<Item> {
  const page: Field<Page<Item>, 'refused'> = {
    missing: 'refused',
    read(content) {
      const { [name]: items, total } = (content ?? {}) as Record<string, unknown>;
      return { items: list(item).read(items, name), total: withDefault(integer, 0).read(total, 'total') };
    },
  };
  return readAnswer(answer, object({ content: page }), name, none)?.content ?? { items: [], total: 0 };
}
