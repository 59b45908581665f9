import { useEffect, useState } from 'react';

import { getRealm } from '@/core/database';
import { SendError } from '@/core/reporting';

/** Whether to show the hints in the protocols and in the paid invoices. Closing one of them hides both for good. */
export function useWalkthrough() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    getRealm().then((realm) => setIsShown(!realm.first('Walkthrough')), SendError);
  }, []);

  const close = () => {
    setIsShown(false);
    getRealm()
      .then((realm) =>
        realm.write((writer) => writer.save('Walkthrough', { consultingProtocols: true, invoicesPaid: true })),
      )
      .catch(SendError);
  };
  return { isShown, close };
}
