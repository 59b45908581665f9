import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import {
  Button,
  Chip,
  CrvDivider,
  formatDateTimeline,
  Icon,
  IconBox,
  Text,
  useTheme,
  WarningAlert,
} from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators, SolicitationAuthorizationScreens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { startRequest } from '../request/start';
import type { OpenedRequest } from '../request/useRequestWays';
import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { requestPage, type RequestRecord } from '../service/records';
import { AuthorizationList } from './AuthorizationList';
import { AuthorizationCard } from './CardPieces';
import { inProgressStatuses } from './statuses';
import { useAuthorizationPages } from './useAuthorizationPages';
import { useStatusFilter } from './useStatusFilter';

const service = new AuthorizationAndSolicitationsService();
const source = {
  path: service.routes.getAuthorizationsInProgress,
  ask: service.getAuthorizationsInProgress,
  record: requestPage,
  name: 'authorizations in progress',
};

/** The requests that are still being handled. */
export function AuthorizationsInProgress() {
  const filter = useStatusFilter(inProgressStatuses);
  const requests = useAuthorizationPages(source, filter.applied);
  useEffect(() => void RegisterEvent(events.IN_PROGRESS_TAB), []);
  return (
    <AuthorizationList
      {...requests}
      filter={filter}
      onNewRequest={() => void startRequest('inProgress')}
      failure="AUTHORIZATION_AND_SOLICITATIONS.FAILED_TO_LOAD_IN_PROGRESS.TITLE"
      notice={
        <WarningAlert
          type="info"
          noMarginTop
          description={t('AUTHORIZATION_AND_SOLICITATIONS.REQUESTS_ONLY_PORTAL_APP')}
        />
      }
      keyOf={({ nuControle }) => nuControle}
      renderCard={(request) => <AuthorizationInProgressItem request={request} />}
    />
  );
}

function openDetails({ nuControle }: RequestRecord) {
  void RegisterEvent(events.SEE_DETAILS);
  const opened: OpenedRequest = { nuControle };
  const { AUTHORIZATIONS_DETAILS } = SolicitationAuthorizationScreens;
  goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, AUTHORIZATIONS_DETAILS, undefined, opened);
}

function AuthorizationInProgressItem({ request }: { request: RequestRecord }) {
  const status = inProgressStatuses[request.dsSituacao ?? ''];
  if (!status) return null;
  return (
    <AuthorizationCard status={status} about={String(request.nuControle)}>
      <View style={styles.row}>
        <Text role="heading" size={20} color="GRAY_DARK">
          {t('AUTHORIZATION_AND_SOLICITATIONS.SOLICITATION')}{' '}
          <Text bold size={20} color="GRAY_DARK">
            {request.nuControle}
          </Text>
        </Text>
        <NewMessages count={request.qtdNovasMsgs} />
      </View>
      <CrvDivider />
      <IconBox
        iconName="event-filled"
        capitalizeTitle={false}
        title={t('COMMON.SOLICITATION_DATE')}
        subtitle={formatDateTimeline(request.dtAutorizacao) || '-'}
      />
      <IconBox
        iconName="assignment-filled"
        capitalizeTitle={false}
        title={`${t('COMMON.PROTOCOL')}:`}
        subtitle={request.nuProtocolo}
      />
      <View style={styles.row}>
        <Chip chipTheme={status.chip}>{t(status.label)}</Chip>
        <Button compact edge="right" icon="arrow-right-filled" onPress={() => openDetails(request)}>
          {t('COMMON.SEE_DETAILS')}
        </Button>
      </View>
    </AuthorizationCard>
  );
}

function NewMessages({ count }: { count: number }) {
  const { colors } = useTheme();
  return (
    <View
      accessible
      aria-label={`${t('AUTHORIZATION_AND_SOLICITATIONS.MESSAGES')}: ${count}`}
      style={[styles.messages, { backgroundColor: colors.ICON_PRIMARY_BG }]}
    >
      <Icon name="dialog-filled" size={20} color={colors.PRIMARY} />
      <View style={[styles.count, { backgroundColor: count > 0 ? colors.ORANGE_40 : colors.GRAY_DISABLED }]}>
        <Text size={11} color={count > 0 ? 'GRAY_DARK' : 'GRAY_PLACEHOLDER'} maxFontSizeMultiplier={1.2}>
          {count}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  messages: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 4, borderRadius: 8 },
  count: { minWidth: 17, minHeight: 17, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
});
