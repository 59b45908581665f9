import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useRef } from 'react';

import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { memberKey } from '@/core/storage';

import { useBooking, useBookingOperations, type Step } from '../flow';

/** These steps are about a specialty or exam: without one they stand empty. */
const aboutChoice: readonly Step[] = [
  'programme',
  'neighborhoods',
  'district',
  'units',
  'hours',
  'review',
  'confirmation',
  'replace',
  'examPassword',
  'questions',
  'chat',
  'request',
  'procedure',
];

/** Closes the steps behind the choice, wherever the member is: the booking may lie beneath other screens. */
function useWayToChoice() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { routes } = useBooking(({ flow }) => flow);
  return useCallback(() => {
    const steps = navigation.getState()?.routes.find((route) => route.key === key)?.state;
    const first = steps?.routes.findIndex(({ name }) => aboutChoice.some((step) => routes[step] === name)) ?? -1;
    if (!steps || first < 0) return;
    const left: { name: string; key?: string }[] = first > 0 ? steps.routes.slice(0, first) : [];
    if (left.length === 0) left.push({ name: routes.choice ?? '' });
    navigation.dispatch({ ...CommonActions.reset({ index: left.length - 1, routes: left }), target: steps.key });
  }, [navigation, key, routes]);
}

/** Keeps the booking with the member: their contacts go into it, and for somebody else it begins anew. */
export function MemberOfBooking() {
  const { selectedBeneficiary } = useAuth();
  const { setContacts, startOver } = useBookingOperations();
  const goToChoice = useWayToChoice();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data } = useQuery({ ...contactsQuery(code), enabled: code !== undefined });
  const member = memberKey(selectedBeneficiary);
  const booked = useRef(member);

  useEffect(() => {
    if (booked.current && booked.current !== member) {
      startOver();
      goToChoice();
    }
    booked.current = member;
  }, [member, startOver, goToChoice]);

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
