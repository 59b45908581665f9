import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Link, PlanChip, Text } from '@/design-system';

import type { ListedPlan } from '../types';

/** The plan in use, with the way to another. */
export function PlanPicker({
  selectedPlan,
  onClickChangePlan,
}: {
  selectedPlan?: ListedPlan;
  onClickChangePlan: () => void;
}) {
  const themed = useStyles();
  return (
    <View style={themed.box}>
      <Text size={14} lineHeight={20} weight={600} color="GRAY_PLACEHOLDER">
        {t('COMPONENTS.USER_CHIP.PLAN')}
      </Text>
      <Text size={18} lineHeight={24} color="GRAY_DARK">
        {selectedPlan?.nmPlano}
      </Text>
      <View style={styles.row}>
        <PlanChip planType={selectedPlan?.tipoPlanoC} />
        <Link size={16} weight={600} color="PRIMARY" onPress={onClickChangePlan}>
          {t('SCHEDULE.CHANGE_PLAN')}
        </Link>
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  box: { backgroundColor: colors.WHITE, padding: 16, gap: 4 },
}));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 8,
  },
});
