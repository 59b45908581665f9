import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomCard, CustomChip, Icon, useTheme } from '@/design-system';

import type { StatusLook } from './consultation';

/** A card in the colour of its status. Only what stands inside can be pressed. */
export function ConsultCard({
  status,
  about,
  title,
  children,
}: {
  status: StatusLook;
  /** Tells it from the others. */
  about: string;
  title: ReactNode;
  children: ReactNode;
}) {
  const { colors } = useTheme();
  return (
    <CustomCard about={about} hasTopBorder borderColor={status.border} style={styles.card}>
      <View style={styles.title}>
        <View style={styles.text}>{title}</View>
        <Icon name={status.icon} size={28} color={colors[status.color]} />
      </View>
      {children}
    </CustomCard>
  );
}

export function StatusChip({ status: { chip, text } }: { status: StatusLook }) {
  const { colors } = useTheme();
  return text ? (
    <View style={styles.chip}>
      <CustomChip text={t(text)} backgroundColor={colors[chip]} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1 },
  chip: { alignItems: 'flex-start' },
});
