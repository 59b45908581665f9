import { StyleSheet, View } from 'react-native';

import { appBrandIcon } from '@/core/brand';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertTitleCase, Mask, memberName } from '@/core/utils';
import {
  Alert,
  Button,
  CopyPaste,
  CrvDivider,
  CustomCard,
  CustomHeader,
  FeedbackRequestError,
  IconBox,
  Layout,
  Loading,
  Text,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { stepOf } from '../request/RequestStep';
import type { AuthorizationRequest } from '../request/store';
import { useRequestWays } from '../request/useRequestWays';
import type { AuthorizationRequestDetailsRecord } from '../service/records';
import { FileRow } from './AttachedFiles';
import { useDetails } from './useDetails';

/** A request that was sent, with all that it was made of. */
export const SolicitationConfirmation = stepOf(function Confirmation({ request }) {
  const { toListInProgress } = useRequestWays();
  const { data, isFetching, refetch } = useDetails(request.draft?.nuControle);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader
          title={t('AUTHORIZATION_AND_SOLICITATIONS.SOLICITATION_SENDED')}
          leftButtonAction={goBack}
          rightButtonAction={toListInProgress}
        />
      }
      footer={
        <Button mode="contained" onPress={toListInProgress}>
          {t('AUTHORIZATION_AND_SOLICITATIONS.SEE_MY_SOLICITATIONS')}
        </Button>
      }
    >
      {isFetching ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : data ? (
        <View style={styles.cards}>
          <Alert
            type="success"
            removeMarginTop
            bold
            text={t('AUTHORIZATION_AND_SOLICITATIONS.REQUEST_COMPLETED_SUCCESSFULLY')}
          />
          <SolicitationStatusSection {...data} />
          <BeneficiaryAndPlanSection {...request} />
          <AttachmentListSection {...data} />
        </View>
      ) : (
        <FeedbackRequestError onRetry={() => void refetch()} />
      )}
    </Layout>
  );
});

function SolicitationStatusSection({ dtAutorizacao, nuProtocolo, nuControle }: AuthorizationRequestDetailsRecord) {
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text role="heading" bold weight={600} color="GRAY_DARK">
        {t('AUTHORIZATION_AND_SOLICITATIONS.UNDER_ANALYSIS')}
      </Text>
      <IconBox
        iconName="event-filled"
        capitalizeTitle={false}
        title={`${t('AUTHORIZATION_AND_SOLICITATIONS.REQUESTED_IN')} ${dtAutorizacao ?? ''}`}
      />
      <CrvDivider />
      <IconBox
        iconName="assignment-filled"
        capitalizeTitle={false}
        title={t('AUTHORIZATION_AND_SOLICITATIONS.PROTOCOL_N')}
        titleSize={14}
        titleColor="GRAY_TEXT"
      />
      <CopyPaste content={nuProtocolo} message={t('AUTHORIZATION_AND_SOLICITATIONS.PROTOCOL_NUMBER_COPIED')} />
      <IconBox
        inverted
        iconName="tag-filled"
        capitalizeTitle={false}
        title={String(nuControle)}
        subtitle={t('AUTHORIZATION_AND_SOLICITATIONS.SOLICITATION_N')}
      />
    </CustomCard>
  );
}

function BeneficiaryAndPlanSection({ place, contacts }: AuthorizationRequest) {
  const { selectedBeneficiary, selectedPlan } = useAuth();
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text role="heading" bold weight={600} color="GRAY_PLACEHOLDER">
        {t('COMMON.BENEFICIARY_PLAN')}
      </Text>
      <IconBox iconName="account-circle-filled" title={memberName(selectedBeneficiary)} />
      <IconBox
        iconName={appBrandIcon}
        capitalizeTitle={false}
        title={selectedPlan?.nmPlano}
        subtitle={`${t('COMMON.PLAN_NUMBER')}: ${selectedPlan?.nuContrato ?? ''}`}
      />
      <CrvDivider />
      <Text role="heading" bold weight={600} color="GRAY_PLACEHOLDER">
        {t('COMMON.SERVICE_CITY')}
      </Text>
      <IconBox
        iconName="my-location-filled"
        title={place?.city.name}
        rawSubtitle
        subtitle={ConvertTitleCase(place?.state.name)}
      />
      <CrvDivider />
      <Text role="heading" bold weight={600} color="GRAY_PLACEHOLDER">
        {t('AUTHORIZATION_AND_SOLICITATIONS.CONTACT_INFO')}
      </Text>
      <IconBox iconName="smartphone-filled" title={Mask.phone(contacts.phone)} />
      <IconBox iconName="mail-filled" capitalizeTitle={false} title={contacts.email} />
    </CustomCard>
  );
}

function AttachmentListSection({ nuControle, listaArquivos }: AuthorizationRequestDetailsRecord) {
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text role="heading" bold weight={600} color="GRAY_PLACEHOLDER">
        {t('AUTHORIZATION_AND_SOLICITATIONS.ATTACHMENTS')}
      </Text>
      {listaArquivos.map((file) => (
        <FileRow key={file.nuArquivo} request={nuControle} {...file} />
      ))}
    </CustomCard>
  );
}

const styles = StyleSheet.create({ cards: { gap: 16, padding: 16 }, card: { gap: 12 } });
