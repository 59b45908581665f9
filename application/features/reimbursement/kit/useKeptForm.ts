import { useEffect } from 'react';
import { useForm, type DefaultValues, type FieldValues } from 'react-hook-form';

/** A form that reports its values with every change. When a field changes, what was wrong with it is forgotten. */
export function useKeptForm<Values extends FieldValues>(
  defaultValues: DefaultValues<Values>,
  keep: (values: Values) => void,
) {
  const form = useForm<Values>({ defaultValues });
  useEffect(
    () =>
      form.subscribe({
        formState: { values: true },
        callback: ({ name, values }) => {
          if (name) form.clearErrors(name as Parameters<typeof form.clearErrors>[0]);
          keep(values);
        },
      }),
    [form, keep],
  );
  return form;
}
