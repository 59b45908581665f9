import { integer, list, withDefault, type Field } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import type { Page } from '@/core/query';

/** A page of a list, which stands in `content` under a name of its own. */
export function readPage<Item>({ body }: HttpResponse, name: string, item: Field<Item>): Page<Item> {
  const content = (body as { content?: Record<string, unknown> } | undefined)?.content;
  if (!content) throw new Error(`The answer has no ${name}.`);
  return { items: list(item).read(content[name], name), total: withDefault(integer, 0).read(content.total, 'total') };
}
