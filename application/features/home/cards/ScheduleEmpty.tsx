import { View } from 'react-native';

import { appBrand, BrandsTypeEnum, ENABLE_DENTAL_BOOKING } from '@/core/brand';
import { useAuth, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { Button, createStyles, Text } from '@/design-system';

/** Stands where there is no appointment to come; `onClick` starts a booking. */
export function ScheduleEmpty({ onClick }: { onClick?: () => void }) {
  const styles = useStyles();
  const { selectedPlan } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const canBook =
    appBrand === BrandsTypeEnum.CORVANE || selectedPlan?.tipoPlanoC !== PlanTypes.ODONTO || ENABLE_DENTAL_BOOKING;
  return (
    <View style={styles.card}>
      <Text size={16} color="GRAY_TEXT" wrap>
        {t('START.NO_UPCOMING_APPOINTMENTS')}
      </Text>
      {onClick && canBook && !isSuspended && (
        <Button mode="contained" compact labelStyle={styles.label} onPress={onClick}>
          {t('COMMON.TO_SCHEDULE')}
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.GRAY_BORDER,
    borderRadius: 8,
  },
  label: { fontSize: 14, letterSpacing: 0.46 },
}));
