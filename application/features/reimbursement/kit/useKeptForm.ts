import { useEffect } from 'react';
import { useForm, type DefaultValues, type FieldValues } from 'react-hook-form';

/** A form that hands on its values with every change. What was wrong with a field is forgotten as the field changes. */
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
