import { string } from 'yup';

import type { TextKey } from '@/core/translations';

/** The first thing wrong with a field, or nothing. `form` holds the other fields, cleaned. */
export type Judge = (text: string, form: Record<string, string>) => TextKey | undefined | false;

/** A field that is cleaned before it is judged; the form hands the cleaned text on. */
export const field = (judge: Judge, clean: (text: string) => string = (text) => text) =>
  string()
    .defined()
    .transform((text: string | null) => clean(text ?? ''))
    .test({
      test(text = '', { parent, createError }) {
        const fault = text ? judge(text, parent as Record<string, string>) : 'COMMON.FIELD_REQUIRED';
        return fault ? createError({ message: fault }) : true;
      },
    });

/** For what is typed twice. */
export const sameAs =
  (name: string, fault: TextKey): Judge =>
  (text, form) =>
    text !== form[name] && fault;
