import type { ReactNode } from 'react';
import { View } from 'react-native';

import { appBrandIcon } from '@/core/brand';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { formatPersonName, memberName } from '@/core/utils';
import { createStyles, HeaderCard, InfoCard } from '@/design-system';

export interface PlanBeneficiaryCardProps {
  /** Shown as it is. */
  beneficiaryName?: string;
  planName?: string;
  planNumber?: string;
  /** Shows the number of the member card in place of the plan's. */
  userCardFlag?: boolean;
  /** Stands in place of name and plan. */
  customContent?: ReactNode;
}

/** For whom and on which plan something is done; what is not given comes from the selected beneficiary. */
export function PlanBeneficiaryCard({ userCardFlag, customContent, ...props }: PlanBeneficiaryCardProps) {
  const styles = useStyles();
  const { selectedBeneficiary: member } = useAuth();
  const number = userCardFlag
    ? `${t('COMMON.USER_CARD_CODE')}: ${member?.cdUsuarioC ?? ''}`
    : `${t('COMMON.PLAN_NUMBER')}: ${props.planNumber || (member?.nuContrato ?? '')}`;
  return (
    <View style={styles.card}>
      <HeaderCard title={t('COMMON.BENEFICIARY_PLAN')} />
      {customContent ?? (
        <>
          <InfoCard icon="account-circle-filled" text={props.beneficiaryName || memberName(member, formatPersonName)} />
          <InfoCard
            mgTop={8}
            icon={appBrandIcon}
            text={props.planName || (member?.nmPlano ?? '')}
            secondText={number}
          />
        </>
      )}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: { backgroundColor: colors.WHITE, padding: 16, gap: 8 },
}));
