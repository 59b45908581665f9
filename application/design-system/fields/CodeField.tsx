import { t } from '@/core/translations';

import { Text } from '../foundation/Text';

import { CodeInput, VerificationCodeStates } from './CodeInput';
import { Labelled } from './Labelled';
import type { useCode } from './useCode';

/** The digits of every code that the back end sends. */
export const CELL_COUNT = 7;

/** The cells of a security code, and what is wrong with it. */
export function CodeField({ code }: { code: ReturnType<typeof useCode> }) {
  const { token, setToken, codeStatus } = code;
  const message = {
    [VerificationCodeStates.PENDING]: undefined,
    [VerificationCodeStates.INCORRECT]: t('VERIFICATION_CODE.CODE_INCORRECT'),
    [VerificationCodeStates.EXPIRED]: t('VERIFICATION_CODE.CODE_EXPIRED'),
  }[codeStatus];
  return (
    <Labelled label={t('VERIFICATION_CODE.SECURITY_CODE')}>
      <CodeInput cellCount={CELL_COUNT} inputValue={token} setInputValue={setToken} codeStatus={codeStatus} />
      {message && (
        <Text color="RED_ICON" aria-live="polite">
          {message}
        </Text>
      )}
    </Labelled>
  );
}
