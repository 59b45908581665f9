import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Beneficiary, Plan } from '@/core/database';
import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase, ConvertTitleCase, memberName } from '@/core/utils';
import {
  Button,
  CrvDivider,
  PlanChip,
  Text,
  Together,
  useLargeLetters,
  useTheme,
  type ThemeColor,
} from '@/design-system';

import type { ListedPlan } from '../types';
import { SelectionCard } from './SelectionCard';

export interface PlanCardProps {
  plan: ListedPlan;
  /** On a list of plans the plan itself. */
  beneficiary?: Beneficiary | Plan;
  /** The plan that counts as chosen. */
  lastPlan?: ListedPlan;
  onPressChangePlan?: () => void;
  /** Shows a choice that was made, with a button to change it. */
  changingPlan?: boolean;
  active?: boolean;
  alterText?: string;
  hidePlanInfo?: boolean;
  showContractWithHidePlan?: boolean;
  showBeneficiaryNameOnTop?: boolean;
  customSubtitle?: string;
  /** Stands under the texts. */
  customInfo?: ReactElement | null;
  variant?: 'primary' | (string & {});
  /** Leaves only the button to press. */
  disabled?: boolean;
}

export function isSamePlan(one: ListedPlan, other?: ListedPlan): boolean {
  return (
    other !== undefined &&
    one.nmPlano === other.nmPlano &&
    one.nuContrato === other.nuContrato &&
    one.statusBeneficiarioLogado === other.statusBeneficiarioLogado
  );
}

function subtitleOf({ plan, beneficiary, customSubtitle, ...props }: PlanCardProps): string {
  const member = memberName({ nmSocialUsuarioC: plan.nmSocialUsuario, nmUsuarioC: plan.nmUsuario });
  if (!props.hidePlanInfo) return ConvertTitleCase(customSubtitle) || member;
  if (props.showContractWithHidePlan) {
    const hiring = (beneficiary as Beneficiary | undefined)?.tipoContratacao;
    const contract = `${t('COMMON.CONTRACT')} ${plan.nuContrato ?? ''}`;
    return hiring ? `${contract} | ${convertFirstLetterToUpperCase(hiring)}` : contract;
  }
  return props.showBeneficiaryNameOnTop && beneficiary ? (beneficiary.nmPlano ?? '') : member;
}

/** One plan, or the chosen plan and beneficiary, with the button that chooses or changes it. */
export function PlanCard(props: PlanCardProps) {
  const { plan, beneficiary, lastPlan, onPressChangePlan, changingPlan, active, alterText, hidePlanInfo } = props;
  const { colors } = useTheme();
  const isStacked = useLargeLetters();
  const isChosen = isSamePlan(plan, lastPlan);
  const isSelected = isChosen || (changingPlan === true && active === true);
  const color: ThemeColor | undefined =
    hidePlanInfo && props.variant && props.variant !== 'primary' ? 'GRAY_PLACEHOLDER' : undefined;
  const title = props.showBeneficiaryNameOnTop && beneficiary ? memberName(beneficiary) : (beneficiary?.nmPlano ?? '');
  const action = changingPlan
    ? alterText || t('COMMON.ALTER_BENEFICIARY')
    : t(isChosen ? 'COMMON.SELECTED' : 'COMMON.SELECT');

  return (
    // Screen readers and the keyboard reach the button; the card around it is a larger place to touch.
    <SelectionCard
      active={isSelected}
      role={undefined}
      accessible={false}
      tabIndex={-1}
      onPress={props.disabled ? undefined : onPressChangePlan}
    >
      <Text size={18} lineHeight={24} weight={600} color={color ?? 'GRAY_DARK'}>
        {title}
      </Text>
      <Text size={14} lineHeight={20} color={color ?? 'GRAY_TEXT'}>
        {subtitleOf(props)}
      </Text>
      {!hidePlanInfo && (
        <>
          <CrvDivider spacing={12} />
          <View style={[styles.facts, isStacked && styles.stacked]}>
            <Fact label={t('COMMON.CONTACT_NUMBER')} value={plan.nuContrato ?? ''} />
            <Fact label={t('COMMON.BENEFICIARIES')} value={String(plan.beneficiariesCount ?? 0)} />
          </View>
        </>
      )}
      {props.customInfo && <View style={styles.info}>{props.customInfo}</View>}
      <View style={styles.actions}>
        <View>
          <PlanChip planType={plan.tipoPlanoC} />
        </View>
        <Button
          compact
          // The chosen one stands on a ground of its own, which ends at the edge.
          edge={isSelected ? undefined : 'right'}
          mode="text"
          aria-label={[action, title].filter(Boolean).join(', ')}
          color={isSelected ? colors.GREEN_MAIN : colors.primary}
          icon={!changingPlan && isChosen ? 'success' : undefined}
          iconColor={colors.GREEN_MAIN}
          style={[styles.action, isSelected && { backgroundColor: colors.GREEN_BACKGROUND }]}
          onPress={onPressChangePlan}
        >
          {action}
        </Button>
      </View>
    </SelectionCard>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <Together style={styles.fact}>
      <Text size={14} lineHeight={20} color="GRAY_PLACEHOLDER">
        {label}
      </Text>
      <Text size={16} lineHeight={24} color="GRAY_DARK">
        {value}
      </Text>
    </Together>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: 16 },
  stacked: { flexDirection: 'column' },
  fact: { flexGrow: 1, flexBasis: 'auto', minWidth: '40%' },
  info: { marginTop: 12 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
  },
  // At the end of its line, also where that is below the chip.
  action: { marginLeft: 'auto' },
});
