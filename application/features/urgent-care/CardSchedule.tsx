import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomCard, IconBox, Skeleton, Text, ThemedIcon, type IconName } from '@/design-system';
import { writtenMoment, type ScheduleItem } from '@/features/schedules';

interface CardScheduleProps {
  data: ScheduleItem;
  viewDetailsAction: () => void;
}

/** One of today's teleconsultations. */
export function CardSchedule({ data, viewDetailsAction }: CardScheduleProps) {
  const when = writtenMoment(data);
  const facts: [icon: IconName, text?: string][] = [
    ['medical-services-filled', data.dsEspecialidade],
    ['doctor-filled', data.nmPrestadorFisico],
    ['remember-me-filled', data.nmPrestadorJuridico],
  ];
  return (
    <CustomCard about={when} borderColor="GRAY_BORDER">
      <View style={styles.head}>
        <Text size={16} bold color="GRAY_DARK" style={styles.when}>
          {when}
        </Text>
        <ThemedIcon name="remember-me-filled" size={14} />
      </View>
      {facts.map(([icon, text]) => text && <IconBox key={icon} iconName={icon} iconSize={20} title={text} />)}
      <Button compact edge="right" onPress={viewDetailsAction} style={styles.details}>
        {t('COMMON.SEE_DETAILS')}
      </Button>
    </CustomCard>
  );
}

/** Holds the place of such a card. */
export function CardScheduleSkeleton() {
  return (
    <CustomCard borderColor="GRAY_BORDER" style={styles.skeleton}>
      <View style={styles.head}>
        <Skeleton rounded infinite width="60%" height={20} />
        <Skeleton rounded infinite radius={18} width={36} height={36} />
      </View>
      {(['80%', '70%', '65%'] as const).map((width) => (
        <View key={width} style={styles.row}>
          <Skeleton rounded infinite radius={10} width={20} height={20} />
          <Skeleton rounded infinite width={width} height={16} />
        </View>
      ))}
      <View style={styles.head}>
        <Skeleton rounded infinite radius={20} width="40%" height={40} />
        <Skeleton rounded infinite width="30%" height={16} />
      </View>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  when: { flex: 1 },
  details: { alignSelf: 'flex-end' },
  skeleton: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
