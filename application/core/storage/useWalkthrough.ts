import { useEffect, useState } from 'react';

import { getRealm } from '@/core/database';
import { SendError } from '@/core/reporting';

/** The hints of the protocols and of the paid invoices: closing either one keeps both away for good. */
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
