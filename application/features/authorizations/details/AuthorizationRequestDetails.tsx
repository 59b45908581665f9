import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import {
  Alert,
  Button,
  CustomHeader,
  FeedbackRequestError,
  Layout,
  Loading,
  Text,
  useOwnRecord,
  useTheme,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { startRequest } from '../request/start';
import { useRequestWays, type OpenedRequest } from '../request/useRequestWays';
import type { AuthorizationRequestDetailsRecord } from '../service/records';
import { AttachedFiles } from './AttachedFiles';
import { NewRequestConfirmationModal } from './Completed';
import { BeneficiaryAndWalletCard, MessageList, RequestTopCard } from './RequestCards';
import { useDetails } from './useDetails';
import { authorizedLines } from './wording';

/** One request: its status, its password, what was written about it and what came with it. */
export function AuthorizationRequestDetails({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const { nuControle, isNewRequest = false } = useOwnRecord<OpenedRequest>(params) ?? {};
  const { toListInProgress } = useRequestWays();
  const { data, isFetching, refetch } = useDetails(nuControle);
  const seeRequests = () => {
    void RegisterEvent(events.REQUESTS_IN_PROGRESS);
    toListInProgress();
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader
          title={t('AUTHORIZATION_AND_SOLICITATIONS.REQUEST_DETAILS')}
          leftButtonAction={isNewRequest ? undefined : goBack}
          rightButtonAction={isNewRequest ? seeRequests : undefined}
        />
      }
      footer={isNewRequest && data && !isFetching ? <NewRequestFooter onSeeRequests={seeRequests} /> : null}
    >
      {isFetching ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : data ? (
        <Details details={data} isNewRequest={isNewRequest} />
      ) : (
        <FeedbackRequestError
          title={t(
            isNewRequest
              ? 'AUTHORIZATION_AND_SOLICITATIONS.YOUR_REQUEST_WAS_SUCCESSFULLY_COMPLETED'
              : 'AUTHORIZATION_AND_SOLICITATIONS.DETAILS.FAILED_TO_LOAD_DETAILS',
          )}
          subtitle={t(
            isNewRequest
              ? 'AUTHORIZATION_AND_SOLICITATIONS.DETAILS.SENT_WITHOUT_DETAILS'
              : 'AUTHORIZATION_AND_SOLICITATIONS.DETAILS.PLEASE_TRY_AGAIN',
          )}
          onRetry={() => void refetch()}
        />
      )}
    </Layout>
  );
}

interface DetailsProps {
  details: AuthorizationRequestDetailsRecord;
  isNewRequest: boolean;
}

function Details({ details, isNewRequest }: DetailsProps) {
  const { data: hasTrail } = useFeatureFlagQuery(FeatureNameEnum.RN_623_AUTOSOL_TRAIL);
  return (
    <View style={styles.cards}>
      {hasTrail && (
        <Alert type="info" removeMarginTop text={t('AUTHORIZATION_AND_SOLICITATIONS.AUTOSOL_TRAIL_ALERT')} />
      )}
      <RequestTopCard {...details} />
      {details.dsSituacao === 'CONCLUIDO' && details.cdSenha !== '' && <AuthorizedBox {...details} />}
      <MessageList {...details} />
      <AttachedFiles {...details} />
      <BeneficiaryAndWalletCard />
      {isNewRequest && <NewRequestConfirmationModal protocol={details.nuProtocolo} />}
    </View>
  );
}

/** Below a request that has just been sent. */
function NewRequestFooter({ onSeeRequests }: { onSeeRequests: () => void }) {
  const askAgain = () => {
    void RegisterEvent(events.MAKE_NEW_REQUEST);
    void startRequest('details');
  };
  return (
    <View style={styles.footer}>
      <Button mode="outlined" onPress={askAgain}>
        {t('COMMON.MAKE_NEW_REQUEST')}
      </Button>
      <Button mode="contained" onPress={onSeeRequests}>
        {t('AUTHORIZATION_AND_SOLICITATIONS.SEE_REQUESTS')}
      </Button>
    </View>
  );
}

function AuthorizedBox(details: AuthorizationRequestDetailsRecord) {
  const { colors } = useTheme();
  return (
    <View style={[styles.box, { backgroundColor: colors.SHADES_LIGHT_10 }]}>
      <Text bold weight={600} color="ALERT_TEXT">{`${t('COMMON.PASSWORD')}: ${details.cdSenha}`}</Text>
      {authorizedLines(details).map((line) => (
        <Text key={line} color="ALERT_TEXT">
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, padding: 16 },
  footer: { gap: 8 },
  box: { gap: 8, padding: 16, borderRadius: 8 },
});
