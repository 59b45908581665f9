import { useMutation } from '@tanstack/react-query';

import { FailedAnswer } from '@/core/http';
import { goTo } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { Screens } from '@/navigation/names';

import { contactKinds, type ContactKind } from './contactKinds';

/** What the code screen is handed. It stays in memory: neither address nor history may hold a contact. */
export interface ContactToConfirm {
  type: ContactKind;
  /** The new phone or e-mail, to which a code went. */
  data: string;
  onChanged: (contact: string) => void;
  /** The member left without a code, by the arrow of the code screen. */
  onAbandoned: () => void;
}

/** Asks for a code for the new contact, and leads to where it is typed. */
export function useChangeContact({ type, ...ways }: Omit<ContactToConfirm, 'data'>) {
  const { mutate, isPending, error, reset } = useMutation({
    mutationFn: async (data: string) => {
      const { statusCode, body } = await contactKinds[type].askForCode(data);
      if (body?.sucess !== true) throw new FailedAnswer('code', statusCode);
    },
  });
  return {
    change: (data: string) => {
      const isHere = holdPlace();
      const contact: ContactToConfirm = { type, data, ...ways };
      mutate(data, {
        onSuccess: () => {
          if (isHere()) goTo(Screens.CHANGE_DATA_VERIFICATION_OTP_CODE, undefined, undefined, contact);
        },
      });
    },
    isAsking: isPending,
    isRefused: error !== null,
    forgetRefusal: reset,
  };
}
