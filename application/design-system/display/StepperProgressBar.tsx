/*
 * Draws a progress track with a translated caption beside it, both computed from the same two
 * numbers. It keeps no step of its own, so the caller moves it on.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Text } from '../foundation/Text';
import { useTheme } from '../theme';

export interface StepperProgressBarProps {
  /**
   * Printed as given, so it counts from one: 2 of 5 fills 40%.
   */
  activeStep: number;
  /**
   * Must be above zero, as it divides activeStep.
   */
  totalSteps: number;
  pdTop?: number;
  pdBottom?: number;
  removeBg?: boolean;
}

/** Where in a flow the member is. */
export function StepperProgressBar({
  activeStep,
  totalSteps,
  pdTop,
  pdBottom,
  removeBg = false,
}: StepperProgressBarProps) {
  const { colors } = useTheme();
  const caption = `${t('SCHEDULE.STAGE')} ${activeStep} ${t('COMMON.IN')} ${totalSteps}`;
  const backgroundColor = removeBg ? 'transparent' : (colors.COMPANY_COLOR ?? colors.PRIMARY);
  return (
    <View style={[styles.row, { paddingTop: pdTop, paddingBottom: pdBottom, backgroundColor }]}>
      <View style={[styles.track, { backgroundColor: colors.GRAY_TRANSPARENT }]}>
        <View
          style={[styles.fill, { width: `${(activeStep / totalSteps) * 100}%`, backgroundColor: colors.PRIMARY_MAIN }]}
        />
      </View>
      <Text size={14} color="WHITE">
        {caption}
      </Text>
    </View>
  );
}

/**
 * The track takes the width left by the caption and clips a fill wider than itself.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  track: { flex: 1, height: 4, marginRight: 16, overflow: 'hidden' },
  fill: { height: '100%' },
});
