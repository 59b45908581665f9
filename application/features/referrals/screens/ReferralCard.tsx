import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { Button, Chip, CrvDivider, CustomCard, IconBox, Text, type ChipTheme, type ThemeColor } from '@/design-system';

import { formatProcedureDate, formatProcedureName, getReferralProcedureTypeName } from '../rules/wording';
import type { ReferralRecord } from '../services/records';

const looks = {
  pending: { border: 'ORANGE_40', chip: 'warning', label: 'COMMON.PENDING' },
  released: { border: 'GREEN_MAIN', chip: 'success', label: 'COMMON.RELEASED' },
  denied: { border: 'RED_DARK', chip: 'error', label: 'MY_REFERRALS.DENIED' },
  concluded: { border: 'GREEN_MAIN', chip: 'success', label: 'COMMON.CONCLUDE' },
} satisfies Record<string, { border: ThemeColor; chip: ChipTheme; label: TextKey }>;

interface ReferralCardProps {
  referral: ReferralRecord;
  look: keyof typeof looks;
  onSeeDetails?: () => void;
  /** What the member can do about it. */
  children?: ReactNode;
}

export function ReferralCard({ referral, look, onSeeDetails, children }: ReferralCardProps) {
  const { border, chip, label } = looks[look];
  const { tipoProcedimento, nomeProcedimento, nomePrestador, dtSolicitacao, protocolo } = referral;
  const name = formatProcedureName(nomeProcedimento) || t('COMMON.PROCEDURE');
  return (
    <CustomCard about={name} hasTopBorder borderColor={border} restrictAllAreaClick style={styles.card}>
      <Text role="heading" size={20} weight={600} color="GRAY_DARK">
        {name}
      </Text>
      <View style={styles.status}>
        <Chip chipTheme={chip}>{t(label)}</Chip>
        {onSeeDetails && (
          <Button compact edge="right" icon="chevron-right-outlined" onPress={onSeeDetails}>
            {t('COMMON.SEE_DETAILS')}
          </Button>
        )}
      </View>
      <CrvDivider />
      <IconBox
        inverted
        iconName="stethoscope"
        title={getReferralProcedureTypeName(tipoProcedimento)}
        subtitle={t('COMMON.PROCEDURE')}
      />
      {nomePrestador ? (
        <IconBox
          inverted
          iconName="assignment-lnd-filled"
          title={capitalizeFirstLetters(nomePrestador)}
          subtitle={t('COMMON.PROVIDER_NAME')}
        />
      ) : null}
      <IconBox
        inverted
        iconName="event-filled"
        title={formatProcedureDate(dtSolicitacao)}
        subtitle={t('COMMON.SOLICITATION_DATE')}
      />
      {look !== 'denied' && (
        <IconBox inverted iconName="assignment-filled" title={String(protocolo)} subtitle={t('COMMON.PROTOCOL')} />
      )}
      {children}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
