import { useEffect, useRef, useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import type { BottomDrawerHandle } from '@/design-system';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { startRequest } from '../request/start';
import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { authorizationPage, type AuthorizationHistoryRecord } from '../service/records';
import { AuthorizationHistoryItem } from './AuthorizationHistoryItem';
import { AuthorizationList } from './AuthorizationList';
import { historyStatuses } from './statuses';
import { HealthTrail } from './Trails';
import { useAuthorizationPages } from './useAuthorizationPages';
import { useStatusFilter } from './useStatusFilter';

const service = new AuthorizationAndSolicitationsService();
const source = {
  path: service.routes.getAuthorizationsHistory,
  ask: service.getAuthorizationsHistory,
  record: authorizationPage,
  name: 'past authorizations',
};

/** What was authorized, refused, or waits for papers. */
export function AuthorizationsHistory() {
  const filter = useStatusFilter(historyStatuses);
  const authorizations = useAuthorizationPages(source, filter.applied);
  const { data: hasTrail } = useFeatureFlagQuery(FeatureNameEnum.RN_623_AUTOSOL_TRAIL);
  const drawer = useRef<BottomDrawerHandle>(null);
  const [chosen, setChosen] = useState<AuthorizationHistoryRecord>();
  useEffect(() => void RegisterEvent(events.HISTORY_TAB), []);

  const openTrail = (authorization: AuthorizationHistoryRecord) => {
    void RegisterEvent(events.SEE_TRAIL);
    setChosen(authorization);
    drawer.current?.open();
  };
  return (
    <AuthorizationList
      {...authorizations}
      filter={filter}
      onNewRequest={() => void startRequest('history')}
      failure="AUTHORIZATION_AND_SOLICITATIONS.FAILED_TO_LOAD_HISTORY.TITLE"
      keyOf={({ nuProtocolo }) => nuProtocolo}
      renderCard={(authorization) => (
        <AuthorizationHistoryItem
          authorization={authorization}
          onSeeMorePress={hasTrail && authorization.trilhaStatus.length > 0 ? openTrail : undefined}
        />
      )}
    >
      <HealthTrail modalRef={drawer} authorization={chosen} />
    </AuthorizationList>
  );
}
