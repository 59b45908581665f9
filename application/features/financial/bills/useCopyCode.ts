import { copyText } from '@/core/platform/clipboard';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import type { Obligation } from '@/features/home-data';

/** Copies a bill's payment code and says so. */
export function useCopyCode() {
  const { createToast } = useToast();
  return async ({ linhaDigitavel }: Obligation) => {
    await copyText(linhaDigitavel?.cdBarra ?? '');
    createToast({ title: t('MY_FINANCIAL.CODE_SUCCESSFULLY_COPIED') });
  };
}
