import { useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { useRef } from 'react';

/**
 * A mutation that ignores a second call while it runs. The HTTP client sends a change only once by itself, but without
 * this hook what follows the answer would happen twice.
 */
export function useSingleMutation<Data, Variables = void>(options: UseMutationOptions<Data, Error, Variables>) {
  const { mutate, ...mutation } = useMutation(options);
  const isRunning = useRef(false);
  return {
    ...mutation,
    mutate: (variables: Variables) => {
      if (isRunning.current) return;
      isRunning.current = true;
      const onSettled = () => {
        isRunning.current = false;
      };
      mutate(variables, { onSettled });
    },
  };
}
