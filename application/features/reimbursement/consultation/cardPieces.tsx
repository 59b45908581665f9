import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, CustomCard, CustomChip, Icon, Spinner, Text, useTheme, useWholeName } from '@/design-system';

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

/** Opens or saves the paper that tells what was decided. */
export function PaperBox({ text, loading, onPress }: { text: string; loading: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const box = useBox();
  return (
    <Pressable
      role="button"
      aria-label={useWholeName(text)}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={({ pressed }) => [box.box, pressed && box.pressed]}
    >
      <Text size={16} lineHeight={24} color="PRIMARY_TEXT" wrap>
        {text}
      </Text>
      {loading ? <Spinner size={24} /> : <Icon name="download" size={24} color={colors.PRIMARY} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1 },
  chip: { alignItems: 'flex-start' },
});

const useBox = createStyles((colors) => ({
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.GRAY_DISABLED,
    backgroundColor: colors.GRAY_10,
  },
  pressed: { opacity: 0.6 },
}));
