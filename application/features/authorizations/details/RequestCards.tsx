import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { appBrandIcon } from '@/core/brand';
import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { formatPersonName, memberName } from '@/core/utils';
import { Button, Chip, CopyPaste, CrvDivider, CustomCard, IconBox, Text } from '@/design-system';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { inProgressStatuses } from '../lists/statuses';
import type { AuthorizationRequestDetailsRecord } from '../service/records';
import { messageTime } from './wording';

/** Which request it is, and how far it has come. */
export function RequestTopCard({
  nuControle,
  nuProtocolo,
  dsSituacao,
  dtAutorizacao,
}: AuthorizationRequestDetailsRecord) {
  const status = inProgressStatuses[dsSituacao ?? 'PENDENTE'];
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text role="heading" size={20} color="GRAY_DARK">
        {t('AUTHORIZATION_AND_SOLICITATIONS.SOLICITATION')}{' '}
        <Text bold size={20} color="GRAY_DARK">
          {nuControle}
        </Text>
      </Text>
      <View style={styles.row}>
        <View style={styles.date}>
          <IconBox
            widthAuto
            iconName="event-filled"
            capitalizeTitle={false}
            title={`${t('AUTHORIZATION_AND_SOLICITATIONS.REQUESTED_IN')} ${dtAutorizacao ?? ''}`}
          />
        </View>
        {status && <Chip chipTheme={status.chip}>{t(status.label)}</Chip>}
      </View>
      <CrvDivider />
      <Text color="GRAY_DARK">{t('AUTHORIZATION_AND_SOLICITATIONS.PROTOCOL')}</Text>
      <CopyPaste
        content={nuProtocolo}
        message={t('AUTHORIZATION_AND_SOLICITATIONS.COPIED_PROTOCOL')}
        onPressCopy={() => void RegisterEvent(events.COPY_PROTOCOL)}
      />
    </CustomCard>
  );
}

/** What the operator wrote about a request: the first message, and the others on demand. */
export function MessageList({ mensagens }: AuthorizationRequestDetailsRecord) {
  const [isExpanded, setIsExpanded] = useState(false);
  const others = mensagens.length - 1;
  const toggle = () => {
    if (!isExpanded) void RegisterEvent(events.SEE_MORE);
    setIsExpanded(!isExpanded);
  };
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text role="heading" size={16} weight={600} color="GRAY_DARK">
        {t('AUTHORIZATION_AND_SOLICITATIONS.MESSAGES')}
      </Text>
      {mensagens.length === 0 && (
        <IconBox
          iconName="dialog-filled"
          capitalizeTitle={false}
          title={t('AUTHORIZATION_AND_SOLICITATIONS.DO_NOT_HAVE_MESSAGES')}
        />
      )}
      {mensagens.slice(0, 1).map(Message)}
      {others > 0 && (
        <Button
          compact
          edge="right"
          icon={isExpanded ? 'expand-less-filled' : 'expand-more-filled'}
          aria-expanded={isExpanded}
          onPress={toggle}
        >
          {`${t(isExpanded ? 'COMMON.SEE_LESS' : 'COMMON.SEE_MORE')} (${others})`}
        </Button>
      )}
      {isExpanded && mensagens.slice(1).map(Message)}
    </CustomCard>
  );
}

const Message = ({ dsMensagem, dtMensagem }: AuthorizationRequestDetailsRecord['mensagens'][number], place: number) => (
  <View key={place} style={styles.message}>
    <Text color="GRAY_DARK">{dsMensagem}</Text>
    <CrvDivider />
    <Text size={12} color="GRAY_TEXT">
      {messageTime(dtMensagem)}
    </Text>
  </View>
);

export function BeneficiaryAndWalletCard() {
  const { selectedBeneficiary, selectedPlan } = useAuth();
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text color="GRAY_DARK">{t('COMMON.BENEFICIARY_PLAN')}</Text>
      <IconBox
        iconName="account-circle-filled"
        capitalizeTitle={false}
        title={memberName(selectedBeneficiary, formatPersonName)}
      />
      <IconBox
        iconName={appBrandIcon}
        capitalizeTitle={false}
        title={selectedPlan?.nmPlano}
        rawSubtitle
        subtitle={`${t('COMMON.USER_CARD_CODE')}: ${selectedBeneficiary?.cdUsuarioC ?? ''}`}
      />
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  date: { maxWidth: '100%', paddingRight: 8 },
  // A date belongs to the message above it.
  message: { gap: 8, paddingBottom: 8 },
});
