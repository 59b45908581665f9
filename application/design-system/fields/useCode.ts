import { useState } from 'react';

import { VerificationCodeStates } from './CodeInput';

/** A code being typed; an edit takes back what was said about it. */
export function useCode() {
  const [token, setToken] = useState('');
  const [codeStatus, setCodeStatus] = useState<VerificationCodeStates>(VerificationCodeStates.PENDING);
  return {
    token,
    codeStatus,
    setToken: (code: string) => {
      setToken(code);
      setCodeStatus(VerificationCodeStates.PENDING);
    },
    refuse: () => setCodeStatus(VerificationCodeStates.INCORRECT),
  };
}
