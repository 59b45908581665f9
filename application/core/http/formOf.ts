import type { PickedFile } from '@/core/platform/pickers';

/** The parts in their order. A file of the pickers goes as it is, under its own name. */
export function formOf(parts: Record<string, string | number | PickedFile>): FormData {
  const form = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    form.append(name, typeof part === 'object' ? (part as unknown as Blob) : String(part));
  }
  return form;
}
