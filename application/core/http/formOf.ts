import type { PickedFile } from '@/core/platform/pickers';

/**
 * Makes the body of a form with these parts, in this order. A file from a picker goes in as it is, with its own name.
 */
export function formOf(parts: Record<string, string | number | PickedFile>): FormData {
  const form = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    form.append(name, typeof part === 'object' ? (part as unknown as Blob) : String(part));
  }
  return form;
}
