import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Beneficiary as BeneficiaryRecord } from '@/core/database';
import { cancellationDateOf } from '@/core/session';
import { t } from '@/core/translations';
import { memberName } from '@/core/utils';
import { CanceledWarning, Icon, Text, useTheme } from '@/design-system';

import { hasOwnCancellations, splitBeneficiaries } from '../rules';
import { SelectionCard } from './SelectionCard';

interface BeneficiaryProps {
  beneficiaries: BeneficiaryRecord[];
  onClickBeneficiaryCard: (beneficiary: BeneficiaryRecord) => void;
  beneficiaryCardDisabled?: boolean;
}

/** Everybody on a plan, to choose one: the holder first, then the dependants. */
export function Beneficiary({ beneficiaries, onClickBeneficiaryCard, beneficiaryCardDisabled }: BeneficiaryProps) {
  const [tapped, setTapped] = useState<BeneficiaryRecord>();
  const { holder, dependents } = splitBeneficiaries(beneficiaries);
  const tellsCancellations = hasOwnCancellations(beneficiaries);

  const card = (beneficiary: BeneficiaryRecord) => (
    <BeneficiaryCard
      key={`${beneficiary.cdUsuarioC}-${beneficiary.nmUsuarioC}`}
      beneficiary={beneficiary}
      // Once the choice has begun the session tells who is chosen: whoever takes it back must not read another name.
      isTapped={beneficiary === tapped && beneficiaryCardDisabled !== false}
      isDisabled={beneficiaryCardDisabled}
      cancellationDate={tellsCancellations ? cancellationDateOf(beneficiary) : undefined}
      onPress={() => {
        setTapped(beneficiary);
        onClickBeneficiaryCard(beneficiary);
      }}
    />
  );

  return (
    <>
      {holder && (
        <>
          <Title>{t('PLAN_BENEFICIARY.HOLDER')}</Title>
          {holder.flTitularSemDireito && (
            <Text size={14} lineHeight={20} weight={600} color="GRAY_PLACEHOLDER" style={styles.note}>
              {t('PLAN_BENEFICIARY.NO_RIGHT')}
            </Text>
          )}
          {card(holder)}
        </>
      )}
      {dependents.length > 0 && (
        <>
          <Title>{t(dependents.length > 1 ? 'PLAN_BENEFICIARY.DEPENDENTS' : 'PLAN_BENEFICIARY.DEPENDENT')}</Title>
          {dependents.map(card)}
        </>
      )}
    </>
  );
}

function Title({ children }: { children: string }) {
  return (
    <Text role="heading" size={16} lineHeight={24} weight={600} color="GRAY_DARK" style={styles.title}>
      {children}
    </Text>
  );
}

interface CardProps {
  beneficiary: BeneficiaryRecord;
  isTapped: boolean;
  isDisabled?: boolean;
  cancellationDate?: string;
  onPress: () => void;
}

function BeneficiaryCard({ beneficiary, isTapped, isDisabled, cancellationDate, onPress }: CardProps) {
  const { colors } = useTheme();
  // Wide enough for a long word of the name. Where that leaves no room for "Selecionar", it moves below the name.
  const minWidth = 60 + 70 * Math.min(useWindowDimensions().fontScale, 2);
  return (
    <SelectionCard active={isTapped} disabled={isDisabled} onPress={onPress} style={styles.card}>
      {cancellationDate ? <CanceledWarning cancellationDate={cancellationDate} /> : null}
      <View style={styles.row}>
        <Icon name="person-filled" size={20} color={colors.PRIMARY} />
        <Text size={16} lineHeight={24} color="GRAY_DARK" style={[styles.name, { minWidth }]}>
          {memberName(beneficiary)}
        </Text>
        {isTapped ? (
          <Icon name="success" size={24} color={colors.GREEN_MAIN} />
        ) : (
          <Text size={14} weight={600} color="PRIMARY">
            {t('COMMON.SELECT')}
          </Text>
        )}
      </View>
    </SelectionCard>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  note: { marginTop: -4, marginBottom: 8 },
  card: { marginBottom: 12, gap: 12 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: 24,
  },
  name: { flex: 1 },
});
