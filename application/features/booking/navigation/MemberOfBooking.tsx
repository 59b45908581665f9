import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';

import { useBookingOperations } from '../flow';

/** Keeps the booking with the member: their contacts go into it, and for somebody else it begins anew. */
export function MemberOfBooking() {
  const { selectedBeneficiary } = useAuth();
  const { setContacts, startOver } = useBookingOperations();
  const code = selectedBeneficiary?.cdUsuarioC;
  const { data } = useQuery({ ...contactsQuery(code), enabled: code !== undefined });
  const booked = useRef(code);

  useEffect(() => {
    if (booked.current && booked.current !== code) startOver();
    booked.current = code;
  }, [code, startOver]);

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
