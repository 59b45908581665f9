import { useState } from 'react';

import { DocFirestore, useFirestore } from '@/core/platform/documentDatabase';
import { useAuth } from '@/core/session';
import { settings } from '@/core/settings';
import { getFirstName, memberName } from '@/core/utils';
import { loadingStatesEnum } from '@/core/vocabulary';
import { goBack } from '@/navigation/moves';

import { reportedBug, type ReportBugParams } from './reportedBug';
import { ReportBugLayout } from './ReportBugLayout';

/** The member tells what went wrong; the operator reads it. */
export function ReportBugScreen({ route }: { route: { params?: ReportBugParams } }) {
  const { token, selectedBeneficiary } = useAuth();
  const { createDocument } = useFirestore();
  const [loading, setLoading] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [timestamp] = useState(() => new Date());
  const name = memberName(selectedBeneficiary);

  const sendBugToFirestore = async (message: string) => {
    setLoading(loadingStatesEnum.PENDING);
    const isForMembers = settings.APP_MODE === 'PRODUCTION';
    try {
      await createDocument(
        isForMembers ? DocFirestore.REPORTED_BUGS : DocFirestore.REPORTED_BUGS_HOMOLOG,
        reportedBug(message, route.params ?? {}, { token, timestamp }),
      );
      setLoading(loadingStatesEnum.DONE);
    } catch {
      // The database's own accessor has reported it.
      setLoading(loadingStatesEnum.ERROR);
    }
  };

  return (
    <ReportBugLayout
      firstName={getFirstName(name)}
      loading={loading}
      fireBaseBugReport={sendBugToFirestore}
      goBack={goBack}
    />
  );
}
