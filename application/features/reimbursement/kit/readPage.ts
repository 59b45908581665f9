import { integer, list, object, withDefault, type Field } from '@/core/fields';
import { readAnswer, type HttpResponse } from '@/core/http';
import type { Page } from '@/core/query';

/**
 * Reads a page of a list. The answer has it in `content`, under a name that depends on the list. For the statuses in
 * `none`, the page is empty.
 */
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
