import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useRef } from 'react';

import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { memberKey } from '@/core/storage';

import { parts, stepAt, useBooking, useBookingOperations } from '../flow';

type Place = Readonly<{ name: string; key?: string }>;

/**
 * Returns a function that closes steps of the booking, even if other screens are open above it. `left` returns the
 * steps that stay open.
 */
function useClosing() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    (left: (open: readonly Place[]) => Place[] | undefined) => {
      const steps = navigation.getState()?.routes.find((route) => route.key === key)?.state;
      const routes = steps && left(steps.routes);
      if (routes)
        navigation.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: steps.key });
    },
    [navigation, key],
  );
}

/** Opens the confirmation once there is an appointment. From there nobody can go back to an earlier step. */
export function EndOfBooking() {
  const isBooked = useBooking(({ booked }) => booked !== undefined);
  const { confirmation = '' } = useBooking(({ flow }) => flow.routes);
  const close = useClosing();
  useEffect(() => {
    if (isBooked) close((open) => (open.at(-1)?.name === confirmation ? undefined : [{ name: confirmation }]));
  }, [isBooked, confirmation, close]);
  return null;
}

/** Puts the chosen person's contacts into the booking. If another person is chosen, the booking begins anew. */
export function MemberOfBooking() {
  const { selectedBeneficiary } = useAuth();
  const { setContacts, startOver } = useBookingOperations();
  const { routes } = useBooking(({ flow }) => flow);
  const close = useClosing();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data } = useQuery({ ...contactsQuery(code), enabled: code !== undefined });
  const member = memberKey(selectedBeneficiary);
  const booked = useRef(member);

  useEffect(() => {
    if (booked.current && booked.current !== member) {
      startOver();
      close((open) => {
        const first = open.findIndex(({ name }) => ['choice', 'hour'].includes(parts[stepAt(routes, name)]));
        if (first < 0) return undefined;
        return first > 0 ? open.slice(0, first) : [{ name: routes.choice ?? '' }];
      });
    }
    booked.current = member;
  }, [member, startOver, close, routes]);

  useEffect(() => {
    const { email, phone } = judgeContacts(data);
    if (phone === 'unreadable' || phone === 'malformed') return;
    const contacts = data?.body?.contato;
    setContacts({
      phone: phone === 'good' ? contacts?.telefone : undefined,
      email: email === 'good' ? contacts?.email : undefined,
    });
  }, [data, setContacts]);
  return null;
}
